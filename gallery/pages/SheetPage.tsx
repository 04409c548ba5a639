/*
 * Shows a bottom sheet with a list of shops that scrolls under a fixed title. The sheet is steered
 * through its ref and not through state: the button expands it, and a press on a shop closes it.
 * It stands beside the page inside the screen, so it isn't bound to the example that opens it.
 */
import { useRef } from 'react';
import {
  Button,
  Divider,
  Row,
  Screen,
  Sheet,
  SheetBackdrop,
  SheetHandle,
  type SheetRef,
  SheetScrollView,
  SheetTouchable,
  Subtitle,
  Text,
  Title,
  View,
} from '~/platform/kit';
import { Example, Page } from '../Page';

/**
 * The names are also the keys of the rows, so they must stay distinct.
 */
const SHOPS = Array.from({ length: 20 }, (_, index) => `Shop ${index + 1}`);

export function SheetPage() {
  const sheet = useRef<SheetRef>(null);
  // Also runs when the sheet reports index 0. The optional call does nothing while no sheet is
  // mounted. A chosen shop isn't kept: the press only closes.
  const close = () => sheet.current?.close();
  return (
    <Screen>
      <Page
        title="Sheet"
        about="Comes up from the bottom, for a choice that belongs to the screen."
      >
        <Example
          name="SheetBackdrop, SheetHandle, SheetScrollView, SheetTouchable"
          says="Drag it down, press beside it, or choose a shop."
        >
          <Button styleName="secondary" onPress={() => sheet.current?.expand()}>
            <Text>Choose a shop</Text>
          </Button>
        </Example>
      </Page>
      <Sheet
        ref={sheet}
        onChange={(index) => index === 0 && close()}
        handleComponent={() => <SheetHandle />}
        backdropComponent={(props) => <SheetBackdrop {...props} opacity={0.3} />}
      >
        <SheetScrollView stickyHeaderIndices={[0]}>
          <View styleName="solid content">
            <Title styleName="h-center">Shops</Title>
          </View>
          {SHOPS.map((shop) => (
            <SheetTouchable key={shop} onPress={close}>
              <Row>
                <Subtitle>{shop}</Subtitle>
              </Row>
              <Divider styleName="line" />
            </SheetTouchable>
          ))}
        </SheetScrollView>
      </Sheet>
    </Screen>
  );
}
