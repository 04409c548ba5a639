/*
 * Shows AmountPicker for whole numbers and for money, and a button that opens a BottomSheet
 * through a ref. The sheet stands beside Page, not among its children, because Page puts those
 * into a ScrollView.
 */
import { type ComponentProps, useRef, useState } from 'react';
import { AmountPicker } from '~/extensions/marivo.pelnova/app/components/AmountPicker';
import { BottomSheet } from '~/extensions/marivo.pelnova/app/components/BottomSheet';
import { Button, type SheetRef, Text, View } from '~/platform/kit';
import { Example, Page } from '../Page';

/**
 * Keeps the amount for a picker that gets it as a prop, starting with empty text. The two props
 * after the spread win, so an example can't replace them, and each picker on the page has an
 * amount of its own.
 */
function Amount(props: Partial<ComponentProps<typeof AmountPicker>>) {
  const [amount, setAmount] = useState('');
  return <AmountPicker {...props} amount={amount} onChangeAmount={setAmount} />;
}

export const AmountPickerPage = () => {
  // Null until the sheet is mounted, hence the optional call when the button is pressed.
  const sheet = useRef<SheetRef>(null);
  return (
    <View style={{ flex: 1 }}>
      <Page title="AmountPicker" about="A large input for points or money.">
        <Example name="integer" says="Digits only; a lone zero is no amount.">
          <Amount testID="points" suffixComponent={<Text>of 480 points</Text>} />
        </Example>
        <Example name="currency" says="With two decimals and the sign of the currency.">
          <Amount testID="money" mode="currency" currencySymbol="€" />
        </Example>
        <Example name="BottomSheet" says="A plain sheet for any content.">
          <Button styleName="secondary" onPress={() => sheet.current?.expand()}>
            <Text>Open</Text>
          </Button>
        </Example>
      </Page>
      <BottomSheet ref={sheet}>
        <View styleName="content">
          <Text>Drag me down to close.</Text>
        </View>
      </BottomSheet>
    </View>
  );
};
