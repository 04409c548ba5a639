/*
 * Checks that the phones' camera gives its handle only after its start has ended, and that the
 * first event decides whether it takes pictures. The replaced expo-camera puts its event handlers
 * into mockEvents, through which each case plays its events in order.
 */
import { act, render } from '@testing-library/react-native';
import type { CameraView as ExpoCameraView } from 'expo-camera';
import type { ComponentProps } from 'react';
import type { CameraHandle, CameraView as PhoneCameraView } from './camera';

type Events = Pick<ComponentProps<typeof ExpoCameraView>, 'onCameraReady' | 'onMountError'>;

/**
 * Jest lets a mock's factory use outer variables only if their names begin with "mock".
 */
const mockEvents: Events = {};
jest.mock('expo-camera', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  return {
    CameraView({ ref, ...events }: Events & { ref: unknown }) {
      Object.assign(mockEvents, events);
      useImperativeHandle(ref, () => ({
        takePictureAsync: async () => ({ uri: 'file:///1.jpg' }),
      }));
      return null;
    },
  };
});
jest.mock('../device/jpeg', () => ({ toJpeg: async (uri: string) => ({ uri }) }));
// The phones' file, not the browser's.
const { CameraView } = jest.requireActual('./camera.tsx') as { CameraView: typeof PhoneCameraView };

const ready = () => mockEvents.onCameraReady?.();
const fail = () => mockEvents.onMountError?.({ message: 'Camera session was reset' });

test.each([
  ['takes pictures after a reset', [ready, fail], true],
  ['that has failed to start takes none, whatever it says later', [fail, ready], false],
])('a camera %s', async (_name, events, takesPictures) => {
  const camera: { current: CameraHandle | null } = { current: null };
  render(<CameraView ref={camera} />);
  // Lets the permission's answer arrive: before it the component renders null, and mockEvents has
  // no handlers to call.
  await act(async () => {});
  expect(camera.current).toBeNull();
  // act renders the changed state at once, so the handle is in camera.current when the loop ends.
  for (const tell of events) act(tell);
  const picture = camera.current?.takePicture({ width: 1080, quality: 0.7 });
  if (takesPictures) expect(await picture).toMatchObject({ uri: 'file:///1.jpg' });
  else await expect(picture).rejects.toThrow('does not run');
});
