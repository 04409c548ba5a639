import { useState } from 'react';
import { Button, ModalLayer, type ModalLayerProps, Screen, Text, View } from '~/platform/kit';
import { Example, Page } from '../Page';

type LayerExampleProps = Omit<ModalLayerProps, 'isVisible' | 'onBackButtonPress'>;

function LayerExample(props: LayerExampleProps) {
  const [isVisible, setIsVisible] = useState(false);
  const close = () => setIsVisible(false);
  return (
    <>
      <Button styleName="secondary" onPress={() => setIsVisible(true)}>
        <Text>Open</Text>
      </Button>
      <ModalLayer {...props} isVisible={isVisible} onBackButtonPress={close}>
        {props.children}
        <View styleName="paper content">
          <Button onPress={close}>
            <Text>Close</Text>
          </Button>
        </View>
      </ModalLayer>
    </>
  );
}

export const ModalLayerPage = () => (
  <Page title="ModalLayer" about="A layer over the whole screen, with a backdrop.">
    <Example name="slideInUp, slideOutDown" says="As it comes: from the bottom and back there.">
      <LayerExample>
        <Screen styleName="content">
          <Text>A page of its own.</Text>
        </Screen>
      </LayerExample>
    </Example>
    <Example name="fadeIn, fadeOut" says="For small content in the middle.">
      <LayerExample animationIn="fadeIn" animationOut="fadeOut" backdropOpacity={0.6}>
        <View styleName="paper content">
          <Text>The screen shows through around it.</Text>
        </View>
      </LayerExample>
    </Example>
  </Page>
);
