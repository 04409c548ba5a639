import {
  type BarcodeScanningResult,
  type CameraRatio,
  CameraView as ExpoCameraView,
} from 'expo-camera';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { BarcodeType } from '../device/barcode-types';
import { type CameraStatus, useCameraStatus } from '../device/camera-status';
import { type Jpeg, toJpeg } from '../device/jpeg';
import type { Rationale } from '../device/permissions';

export { DETECTOR_TYPES } from '../device/barcode-types';
export type { CameraStatus } from '../device/camera-status';

export interface CapturedPhoto extends Jpeg {
  exif?: Record<string, unknown>;
}
export interface CameraHandle {
  /** Takes one still picture, scaled down to the width and turned upright. */
  takePicture(options: { width: number; quality: number }): Promise<CapturedPhoto>;
}
export interface CameraViewProps {
  /** Null until the camera has started. */
  ref?: Ref<CameraHandle | null>;
  style?: StyleProp<ViewStyle>;
  /** "4:3" and so on; Android only. */
  ratio?: string;
  /** Android's explanation before it asks again for the permission. */
  rationale?: Rationale;
  onStatusChange?(status: CameraStatus): void;
  /** QR codes only, unless said otherwise. */
  barcodeTypes?: BarcodeType[];
  /** Turns the reading on. A code that stays in view is reported again and again. */
  onBarcodeScanned?(read: { data: string }): void;
}

/**
 * Android's text "for people" leaves out parts of contacts, networks and the like; the raw one is the
 * word "null" where there is none.
 */
const readCode = ({ data, raw }: BarcodeScanningResult) => ({
  data: raw && raw !== 'null' ? raw : data,
});

export function CameraView(props: CameraViewProps) {
  const { ref, style, ratio = '4:3', barcodeTypes = ['qr'], onBarcodeScanned } = props;
  const camera = useRef<ExpoCameraView>(null);
  const [start, setStart] = useState<'pending' | 'done' | 'failed'>('pending');
  const status = useCameraStatus(props.rationale, props.onStatusChange, start !== 'pending');
  // iPhones call a camera ready that has failed to start, and report a running one that was reset.
  const endStart = (end: 'done' | 'failed') =>
    setStart((before) => (before === 'pending' ? end : before));

  const takePicture: CameraHandle['takePicture'] = async ({ width, quality }) => {
    if (!camera.current || start === 'failed') throw new Error('The camera does not run');
    const capture = await camera.current.takePictureAsync({ exif: true, skipProcessing: true });
    const photo = await toJpeg(capture.uri, quality, width);
    // The scaling has turned the picture upright.
    return { ...photo, exif: { ...capture.exif, Orientation: 1 } };
  };
  // Before its start Android never answers, and iPhones may end the app.
  useImperativeHandle<CameraHandle | null, CameraHandle | null>(ref, () =>
    start === 'pending' ? null : { takePicture },
  );

  if (status !== 'READY') return null;
  return (
    <ExpoCameraView
      ref={camera}
      style={style}
      // Android's camera takes 4:3 by itself, and fills its view only when it isn't told.
      ratio={ratio === '4:3' ? undefined : (ratio as CameraRatio)}
      mute
      barcodeScannerSettings={{ barcodeTypes }}
      onBarcodeScanned={onBarcodeScanned && ((read) => onBarcodeScanned(readCode(read)))}
      onCameraReady={() => endStart('done')}
      onMountError={() => endStart('failed')}
    />
  );
}
