/*
 * Shows GenericFilter twice, once reporting changes by itself and once through its button. Each
 * Panel keeps the last text that its filter reported and prints it below, so the result can be
 * read on the page.
 */
import { useState } from 'react';
import { GenericFilter } from '~/extensions/marivo.pelnova/app/components/GenericFilter';
import type { FilterDefinition } from '~/extensions/marivo.pelnova/app/components/genericFilter/types';
import { Text } from '~/platform/kit';
import { Example, Page } from '../Page';

/**
 * Makes the value from the name in lower case: "Bread" gives { value: 'bread', name: 'Bread' }.
 */
const toOptions = (...names: string[]) =>
  names.map((name) => ({ value: name.toLowerCase(), name }));

/**
 * One definition for each of five types. Only the multi-select and the radio carry options, and
 * only the boolean has a name beside its label.
 */
const filters: FilterDefinition[] = [
  {
    attribute: 'category',
    type: 'multi-select',
    label: 'What you like',
    options: toOptions('Bread', 'Cakes', 'Coffee', 'Breakfast', 'Gifts'),
  },
  { attribute: 'is_new', type: 'boolean', label: 'News', name: 'Only new ones' },
  { attribute: 'title', type: 'text', label: 'Name' },
  { attribute: 'points', type: 'range', label: 'Points' },
  { attribute: 'place', type: 'radio', label: 'Where', options: toOptions('Shop', 'Online') },
];

/**
 * The automatic panel gets all five filters, the other only the first two, "category" and
 * "is_new". The text is empty until the first report.
 */
function Panel({ autoChangeTrigger }: { autoChangeTrigger: boolean }) {
  const [filter, setFilter] = useState('');
  return (
    <>
      <GenericFilter
        filters={autoChangeTrigger ? filters : filters.slice(0, 2)}
        autoChangeTrigger={autoChangeTrigger}
        onFilterChange={setFilter}
      />
      <Text testID="filter">{filter}</Text>
    </>
  );
}

export const GenericFilterPage = () => (
  <Page title="GenericFilter" about="The filters of a list, and the text that a request carries.">
    <Example name="autoChangeTrigger" says="Tells of changes after a second without another one.">
      <Panel autoChangeTrigger />
    </Example>
    <Example name="autoChangeTrigger={false}" says="Waits for the button.">
      <Panel autoChangeTrigger={false} />
    </Example>
  </Page>
);
