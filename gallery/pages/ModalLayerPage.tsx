/*
 * Opens two layers over the page, one a full screen with its own bar, the other a small box. A
 * helper keeps the open state and draws the button and the layer; each example supplies the
 * content through a render function, which receives the way to close it.
 */
import { type ReactNode, useState } from 'react';
import {
  Button,
  Icon,
  ModalLayer,
  type ModalLayerProps,
  NavigationBar,
  Screen,
  Text,
  View,
} from '~/platform/kit';
import { Example, Page } from '../Page';

/**
 * Visibility and children are taken out because the helper sets both itself. The content comes as
 * a function instead, since it needs the close callback for its own button.
 */
interface LayerExampleProps extends Omit<ModalLayerProps, 'isVisible' | 'children'> {
  render(close: () => void): ReactNode;
}

/**
 * The caller's props are spread first, so the helper's visibility and back button handler win over
 * anything passed in.
 */
function LayerExample({ render, ...props }: LayerExampleProps) {
  // Each example has its own flag, so opening one layer leaves the other shut.
  const [isVisible, setIsVisible] = useState(false);
  const close = () => setIsVisible(false);
  return (
    <>
      <Button styleName="secondary" onPress={() => setIsVisible(true)}>
        <Text>Open</Text>
      </Button>
      <ModalLayer {...props} isVisible={isVisible} onBackButtonPress={close}>
        {render(close)}
      </ModalLayer>
    </>
  );
}

/**
 * The first example passes no animation and shows the layer's defaults. The second names its
 * animations and sets the backdrop's opacity.
 */
export const ModalLayerPage = () => (
  <Page title="ModalLayer" about="A layer over the whole screen, with a backdrop.">
    <Example name="slideInUp, slideOutDown" says="As it comes: from the bottom and back there.">
      <LayerExample
        render={(close) => (
          <Screen>
            <NavigationBar
              styleName="inline"
              title="Your account"
              leftComponent={
                <Button styleName="clear" accessibilityLabel="Close" onPress={close}>
                  <Icon name="close" />
                </Button>
              }
            />
            <View styleName="content">
              <Text>A page of its own, under a bar of its own.</Text>
            </View>
          </Screen>
        )}
      />
    </Example>
    <Example name="fadeIn, fadeOut" says="For small content; the screen shows around it.">
      <LayerExample
        avoidKeyboard
        animationIn="fadeIn"
        animationOut="fadeOut"
        backdropOpacity={0.6}
        render={(close) => (
          <View styleName="paper content">
            <Text>Your points were sent.</Text>
            <Button styleName="md-gutter-top" onPress={close}>
              <Text>Close</Text>
            </Button>
          </View>
        )}
      />
    </Example>
  </Page>
);
