/*
 * Puts the sorting form and its companion button on one gallery page. The form works from a fixed
 * set of fields, and of what it reports on a change just the ordering string is kept and printed
 * below it, so the outcome of a choice can be read on the page.
 */
import { useState } from 'react';
import { GenericSort } from '~/extensions/marivo.pelnova/app/components/GenericSort';
import { SortButton } from '~/extensions/marivo.pelnova/app/components/SortButton';
import type { SortSettings } from '~/extensions/marivo.pelnova/app/services/sortOptions';
import { Text, View } from '~/platform/kit';
import { Example, Page } from '../Page';

/**
 * Built once outside the component, so the form receives the same object on every render. Distance
 * sets showOrderFields to false, while the other two fields leave the flag out.
 */
const settings: SortSettings = {
  sortFieldsTitle: 'Sort by',
  orderFieldsTitle: 'Order',
  sortFields: [
    { key: 'title', label: 'Name' },
    { key: 'points', label: 'Points' },
    { key: 'distance', label: 'Distance', showOrderFields: false },
  ],
};

export const GenericSortPage = () => {
  const [ordering, setOrdering] = useState('');
  return (
    <Page title="GenericSort" about="What a list is sorted by, and which way.">
      <Example name="GenericSort" says="The order is offered once a field is picked.">
        <View style={{ height: 480 }}>
          <GenericSort settings={settings} onChange={(sorting) => setOrdering(sorting.ordering)} />
        </View>
        <Text testID="ordering">{ordering}</Text>
      </Example>
      <Example name="SortButton" says="Opens the sorting of a list.">
        <SortButton text="Sort" />
      </Example>
    </Page>
  );
};
