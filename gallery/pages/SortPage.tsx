/*
 * Shows the sort control with its value held by the page and printed below, so that each change
 * can be read as the string a list would get.
 */
import { useState } from 'react';
import { Sort } from '~/extensions/marivo.core-ui/app/components/Sort';
import type { SortSettings } from '~/extensions/marivo.core-ui/app/services/sortValue';
import { Caption } from '~/platform/kit';
import { Example, Page } from '../Page';

/**
 * Only fields with showOrderFields offer a direction; the newest first has its direction in its
 * label.
 */
const settings: SortSettings = {
  sortFieldsTitle: 'Sort rewards by',
  sortFields: [
    { key: 'name', label: 'Name', showOrderFields: true },
    { key: 'points', label: 'Points', showOrderFields: true },
    { key: 'new', label: 'Newest first' },
  ],
};

export function SortPage() {
  // The start value names the key 'points' with a minus before it, so field and direction travel
  // in one string.
  const [value, setValue] = useState('-points');
  return (
    <Page title="Sort" about="The fields that a list can be sorted by, and the direction.">
      <Example name="plain" says="A field with directions shows them below.">
        <Sort value={value} settings={settings} onChange={setValue} />
        <Caption>{`Value: ${value}`}</Caption>
      </Example>
    </Page>
  );
}
