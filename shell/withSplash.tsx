import { type ComponentType, useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { client } from '~/config/client';
import { splashEnd } from '~/platform/device/splash';
import { wasReloaded } from '~/platform/device/updates';
import picture from '~/public/splash-icon.png';

/**
 * Phones show their splash screen once in a process. After the app's own restarts the same picture
 * stands below the content until the first screen is there. At any other start nothing may be drawn
 * before the app itself: a new script counts as good from then on.
 */
function Splash() {
  const [isShown, setShown] = useState(false);

  useEffect(() => {
    let isOpen = true;
    const end = () => {
      isOpen = false;
      setShown(false);
    };
    splashEnd.then(end);
    wasReloaded().then((isRestart) => setShown(isRestart && isOpen));
    return end;
  }, []);

  return isShown ? (
    <View style={styles.screen} testID="splash" aria-hidden>
      <Image source={picture} style={styles.picture} resizeMode="contain" />
    </View>
  ) : null;
}

export const withSplash = <Props extends object>(App: ComponentType<Props>) =>
  function AppWithSplash(props: Props) {
    return (
      <>
        <Splash />
        <App {...props} />
      </>
    );
  };

const styles = StyleSheet.create({
  screen: {
    alignItems: 'center',
    backgroundColor: client.colors.splash,
    inset: 0,
    justifyContent: 'center',
    position: 'absolute',
  },
  picture: { height: 180, width: 180 },
});
