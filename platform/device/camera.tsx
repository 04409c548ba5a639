import { type CameraRatio, CameraView as ExpoCameraView } from 'expo-camera';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { type Ref, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { BarcodeType } from '../device/barcode-types';
import { type CameraStatus, useCameraStatus } from '../device/camera-status';
import type { Rationale } from '../device/permissions';

export { DETECTOR_TYPES } from '../device/barcode-types';
export type { CameraStatus } from '../device/camera-status';

export interface CapturedPhoto {
  base64: string;
  uri: string;
  width: number;
  height: number;
  exif?: Record<string, unknown>;
}
export interface CameraHandle {
  /** Takes one still picture, scaled down to the width and turned upright. */
  takePicture(options: { width: number; quality: number }): Promise<CapturedPhoto>;
}
export interface CameraViewProps {
  ref?: Ref<CameraHandle>;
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

export function CameraView(props: CameraViewProps) {
  const { ref, style, ratio = '4:3', barcodeTypes = ['qr'], onBarcodeScanned } = props;
  const camera = useRef<ExpoCameraView>(null);
  const status = useCameraStatus(props.rationale, props.onStatusChange);

  useImperativeHandle(ref, () => ({
    async takePicture({ width, quality }) {
      if (!camera.current) throw new Error('The camera is not ready');
      const capture = await camera.current.takePictureAsync({ exif: true, skipProcessing: true });
      const image = await ImageManipulator.manipulate(capture.uri).resize({ width }).renderAsync();
      const saved = await image.saveAsync({
        base64: true,
        compress: quality,
        format: SaveFormat.JPEG,
      });
      return {
        base64: saved.base64 ?? '',
        uri: saved.uri,
        width: saved.width,
        height: saved.height,
        // The scaling has turned the picture upright.
        exif: { ...capture.exif, Orientation: 1 },
      };
    },
  }));

  if (status !== 'READY') return null;
  return (
    <ExpoCameraView
      ref={camera}
      style={style}
      ratio={ratio as CameraRatio}
      mute
      barcodeScannerSettings={{ barcodeTypes }}
      onBarcodeScanned={onBarcodeScanned}
    />
  );
}
