/*
 * Plays the camera in a browser, with a photo and codes from the simulated device. The controls
 * don't change the view or call the screen themselves: they hand a photo or a text to the device,
 * and the subscriptions here take up what it reports. The permission is asked for as on phones,
 * and nothing is drawn until it is granted.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, TextInput, View, type ViewStyle } from 'react-native';
import { useCameraStatus } from '../device/camera-status';
import { launchImageLibrary } from '../device/pictures';
import { device, listen } from '../device/simulated-device';
import { getPhoto } from '../device/simulated-photo';
import type { CameraViewProps } from './camera';

export { DETECTOR_TYPES } from '../device/barcode-types';

const toUri = ({ base64 }: { base64: string }) => `data:image/jpeg;base64,${base64}`;

/**
 * Without assets in the answer the old photo stays. The view reads the new one through getPhoto
 * when a "state" event comes.
 */
async function choosePhoto() {
  const { assets } = await launchImageLibrary({ maxWidth: 1080 });
  if (assets) device.set({ photo: assets[0] });
}

/** Shows what the camera "sees", with a field for the code and a button for the picture. */
export function CameraView(props: CameraViewProps) {
  const { ref, style, onBarcodeScanned } = props;
  const status = useCameraStatus(props.rationale, props.onStatusChange);
  const [text, setText] = useState('');
  // getPhoto is handed over uncalled, so React runs it for the first render only.
  const [photo, setPhoto] = useState(getPhoto);

  useEffect(() => {
    const subscription = listen('state', () => setPhoto(getPhoto()));
    return () => subscription.remove();
  }, []);

  // Holds the handler of the latest render. The subscription below is renewed only when the status
  // changes, and would otherwise go on calling the handler from the render in which it began.
  const onRead = useRef(onBarcodeScanned);
  onRead.current = onBarcodeScanned;
  useEffect(() => {
    // Codes count only while the camera is allowed; when the status changes, the cleanup ends the
    // old subscription first.
    if (status !== 'READY') return undefined;
    const subscription = listen('scan', (data) => onRead.current?.({ data }));
    return () => subscription.remove();
  }, [status]);

  // Without a list of dependencies the handle is made anew after each render, so takePicture gives
  // the photo now shown. It takes no notice of the asked width and quality. Orientation 1 tells
  // readers of the EXIF data that nothing needs turning.
  useImperativeHandle(ref, () => ({
    takePicture: async () => ({ ...photo, uri: toUri(photo), exif: { Orientation: 1 } }),
  }));

  // Has to stand below all hooks, since React needs the same ones in every render.
  if (status !== 'READY') return null;
  return (
    <View style={[style, styles.preview]}>
      <Image source={{ uri: toUri(photo) }} resizeMode="contain" style={styles.photo} />
      <View style={styles.controls}>
        {onBarcodeScanned && (
          <>
            <TextInput
              testID="camera.text"
              value={text}
              onChangeText={setText}
              placeholder="Text of the code"
              placeholderTextColor="#999"
              style={styles.input}
            />
            <Pressable
              testID="camera.scan"
              role="button"
              onPress={() => device.scan(text)}
              style={styles.button}
            >
              <Text style={styles.label}>Scan</Text>
            </Pressable>
          </>
        )}
        <Pressable testID="camera.photo" role="button" onPress={choosePhoto} style={styles.button}>
          <Text style={styles.label}>Picture</Text>
        </Pressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // No stacking context of its own, so that the controls lie above what is drawn over the preview.
  preview: {
    backgroundColor: '#333',
    justifyContent: 'flex-end',
    zIndex: 'auto' as unknown as ViewStyle['zIndex'],
  },
  // Dimmed like a real shop, so that white frames and texts over it can be seen.
  photo: { ...StyleSheet.absoluteFill, opacity: 0.5 },
  controls: { flexDirection: 'row', gap: 8, margin: 12, zIndex: 1 },
  input: { flex: 1, minWidth: 0, padding: 10, borderRadius: 6, backgroundColor: '#fff' },
  button: {
    paddingHorizontal: 12,
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: '#fff',
  },
  label: { color: '#222', padding: 10 },
});
