/*
 * Shows the radio group below each other and in a line. Both groups are controlled by one state,
 * so a choice in either moves the mark in both.
 */
import { useState } from 'react';
import { Radio } from '~/extensions/marivo.core-ui/app/components/Radio';
import { Text } from '~/platform/kit';
import { Example, Page } from '../Page';

export function RadioPage() {
  const [size, setSize] = useState<string | boolean>('small');
  // The same elements go into both groups. Each value serves as key, value and label, so the
  // values must differ from one another.
  const sizes = ['small', 'large', 'huge'].map((value) => (
    <Radio key={value} value={value} onPress={setSize}>
      <Text>{value}</Text>
    </Radio>
  ));
  return (
    <Page title="Radio" about="One choice of several.">
      <Example name="Radio.Group" says="Keeps exactly one button selected.">
        <Radio.Group value={size} onChange={setSize}>
          {sizes}
        </Radio.Group>
      </Example>
      <Example name="horizontal" says="For short labels.">
        <Radio.Group horizontal value={size} onChange={setSize}>
          {sizes}
        </Radio.Group>
      </Example>
    </Page>
  );
}
