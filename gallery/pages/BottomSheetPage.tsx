/*
 * Shows two sheets that buttons on the page open: one to choose the order of a list, one with long
 * terms. Both are driven through refs, expand() to open and close() to close, and stand beside
 * Page, outside its ScrollView. The chosen order lives in BottomSheetPage and goes back down to
 * the sort sheet as its value.
 */
import { useRef, useState } from 'react';
import { BottomSheet } from '~/extensions/marivo.core-ui/app/components/BottomSheet';
import { BottomSheetButton } from '~/extensions/marivo.core-ui/app/components/BottomSheetButton';
import { BottomSheetSort } from '~/extensions/marivo.core-ui/app/components/BottomSheetSort';
import { Button, type SheetRef, Text, View } from '~/platform/kit';
import { Example, Page } from '../Page';

/**
 * The label serves as the key too: "Name" gives { key: 'Name', label: 'Name', showOrderFields:
 * true }.
 */
const settings = {
  sortFields: ['Name', 'Points'].map((label) => ({ key: label, label, showOrderFields: true })),
};
const paragraphs = Array.from({ length: 30 }, (_, i) => `Line ${i + 1} of the terms`);

export function BottomSheetPage() {
  const sort = useRef<SheetRef>(null);
  const terms = useRef<SheetRef>(null);
  // Empty text means that no order is chosen: the confirm button is disabled then, and a reset
  // comes back to it. Confirming only closes the sheet, since the value was already stored when
  // the choice changed.
  const [value, setValue] = useState('');
  // Looks the ref up at the press, not while rendering, when it is still null the first time.
  const closeTerms = () => terms.current?.close();
  return (
    <View styleName="flexible">
      <Page title="BottomSheet" about="Comes up from the bottom; its header and footer stay.">
        <Example name="BottomSheetSort" says="Chooses the order of a list.">
          <Button onPress={() => sort.current?.expand()}>
            <Text>Sort</Text>
          </Button>
        </Example>
        <Example name="BottomSheet" says="Long content fades out above the footer.">
          <Button onPress={() => terms.current?.expand()}>
            <Text>Read the terms</Text>
          </Button>
        </Example>
        <Example name="BottomSheetButton" says="Plain, textual, and with nothing to confirm.">
          <BottomSheetButton label="Confirm" iconName="checkbox-on" />
          <BottomSheetButton styleName="textual" label="Reset" iconName="replay" />
          <BottomSheetButton disabled label="Confirm" />
        </Example>
      </Page>
      <BottomSheetSort
        ref={sort}
        value={value}
        settings={settings}
        disableConfirmButton={!value}
        onSortChange={setValue}
        onResetPress={() => setValue('')}
        onConfirmPress={() => sort.current?.close()}
      />
      <BottomSheet
        ref={terms}
        headerText="Terms"
        FooterComponent={
          <View styleName="md-gutter-horizontal">
            <BottomSheetButton label="Understood" onPress={closeTerms} />
          </View>
        }
      >
        <View styleName="md-gutter">
          {paragraphs.map((line) => (
            <Text key={line} styleName="md-gutter-bottom">
              {line}
            </Text>
          ))}
        </View>
      </BottomSheet>
    </View>
  );
}
