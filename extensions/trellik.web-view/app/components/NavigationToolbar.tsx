/*
 * Draws back, forward and reload buttons under a web page and fades them in on mounting. It keeps
 * no history of its own: the parent passes in the navigation state and the three handlers.
 */
import { useEffect, useRef } from 'react';
import { Animated } from 'react-native';
import { Button, connectStyle, Icon, type Style, View } from '~/platform/kit';
import { ext } from '../const';

interface Props {
  /**
   * Missing flags count as false. They only dim the icon through its style name; the button still
   * calls its handler.
   */
  webNavigationState: { canGoBack?: boolean; canGoForward?: boolean };
  goBack(): void;
  goForward(): void;
  reload(): void;
  style: Style;
}

/**
 * In milliseconds.
 */
const FADE_IN = 450;

function NavigationToolbarView({ webNavigationState, goBack, goForward, reload, style }: Props) {
  // The ref keeps one animated value across renders; a new one each time would put the opacity
  // back to 0.
  const opacity = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    // The value never changes identity, so the fade runs once per mount and not at each
    // navigation.
    Animated.timing(opacity, { toValue: 1, duration: FADE_IN, useNativeDriver: false }).start();
  }, [opacity]);

  return (
    <View style={{ opacity }}>
      <View style={style.container}>
        <View style={style.navigationButtons}>
          <Button styleName="clear" onPress={goBack}>
            <Icon
              name="left-arrow"
              style={style.icon}
              styleName={webNavigationState.canGoBack ? '' : 'disabled'}
            />
          </Button>
          <Button styleName="clear" onPress={goForward}>
            <Icon
              name="right-arrow"
              style={style.icon}
              styleName={webNavigationState.canGoForward ? '' : 'disabled'}
            />
          </Button>
        </View>
        <Button styleName="clear" onPress={reload}>
          <Icon name="refresh" style={style.icon} />
        </Button>
      </View>
    </View>
  );
}

export const NavigationToolbar = connectStyle(ext('NavigationToolbar'))(NavigationToolbarView);
