import { useEffect } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { getDeviceLanguageTag } from '~/platform/device/locale';
import { hideSplash } from '~/platform/device/splash';
import { checkForUpdate, downloadUpdate } from '~/platform/device/updates';
import { keepLastLine } from '~/platform/kit/texts/keepLastLine';
import { purgeStore, restartApp } from '~/platform/persistence';

const TEXTS = {
  de: {
    message: 'Die App kann gerade nicht angezeigt werden.',
    retry: 'Erneut versuchen',
    hint: 'Hilft das nicht, dann lassen sich die gespeicherten Inhalte neu laden. Die Anmeldung bleibt erhalten.',
    reset: 'Inhalte neu laden',
  },
  en: {
    message: "The app can't be shown right now.",
    retry: 'Try again',
    hint: "If that doesn't help, the stored contents can be loaded anew. You stay logged in.",
    reset: 'Load contents anew',
  },
};

/** The stored state may be what the app fails at, so it isn't saved again either. */
async function restartWithoutState() {
  await purgeStore().catch((error) => console.warn('The stored state could not be removed', error));
  await restartApp();
}

/** A newer script may be the cure, and nothing else looks for it now; the next start takes it. */
async function loadCure() {
  if (await checkForUpdate()) await downloadUpdate();
}

/** In place of the whole app. Needs no theme and no translations: there may be none yet. */
export function FailureScreen() {
  useEffect(() => {
    hideSplash();
    loadCure().catch((error) => console.warn('No update of the app could be loaded', error));
  }, []);

  const text = getDeviceLanguageTag().startsWith('en') ? TEXTS.en : TEXTS.de;
  const textStyle = keepLastLine(styles.text);
  return (
    <View style={styles.screen}>
      <Text accessibilityRole="alert" style={textStyle}>
        {text.message}
      </Text>
      <Pressable accessibilityRole="button" style={styles.button} onPress={restartApp}>
        <Text style={textStyle}>{text.retry}</Text>
      </Pressable>
      <Text style={textStyle}>{text.hint}</Text>
      <Pressable accessibilityRole="button" style={styles.button} onPress={restartWithoutState}>
        <Text style={textStyle}>{text.reset}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    alignItems: 'center',
    backgroundColor: '#ffffff',
    flex: 1,
    gap: 24,
    justifyContent: 'center',
    padding: 32,
  },
  text: { color: '#222222', fontSize: 17, lineHeight: 24, textAlign: 'center' },
  button: {
    borderColor: '#222222',
    borderRadius: 8,
    borderWidth: 1,
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: 24,
  },
});
