/*
 * Draws the camera picture with a focus frame, a message and an animation above it, and hands the
 * codes that are read to the caller. PelnaCamera reports through setAuthorized once its preview
 * runs, and frame and message wait for that. Reads travel from the camera through cameraProps into
 * the burst filter, so a code that stays in view reaches onQRCodeScanned once, not with each
 * picture.
 */
import { type ComponentType, type ReactElement, useState } from 'react';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import { type CameraViewProps, DETECTOR_TYPES } from '~/platform/device/camera';
import { os } from '~/platform/device/system';
import { connectStyle, Image, type Style, Text, View } from '~/platform/kit';
import focusFrame from '../assets/focus-frame.png';
import { ext } from '../const';
import { useBurstFilter } from '../services/useBurstFilter';
import { PelnaCamera } from './PelnaCamera';
import { ScanAnimation } from './ScanAnimation';

export interface BarcodeRead {
  /** The text of the code. */
  data: string;
}

export interface QRCodeScannerProps {
  onQRCodeScanned?: (read: BarcodeRead) => void;
  /** Stands over the picture. */
  instructions?: string;
  /**
   * Used on iOS as it stands; elsewhere mlkitbarcodeType counts instead, as a key of
   * DETECTOR_TYPES.
   */
  iosbarcodeTypes?: string[];
  mlkitbarcodeType?: string;
  showFocusFrame?: boolean;
  ratio?: string;
  shouldShowScanAnimation?: boolean;
  /** Drawn over the picture. */
  children?: ReactElement;
}

const QR_ONLY = ['qr'];

function QRCodeScannerView({
  onQRCodeScanned,
  instructions,
  iosbarcodeTypes = QR_ONLY,
  mlkitbarcodeType = 'QR_CODE',
  showFocusFrame = true,
  ratio = '4:3',
  shouldShowScanAnimation = false,
  children,
  style,
}: QRCodeScannerProps & { style: Style }) {
  const [isAuthorized, setAuthorized] = useState(false);
  // Takes the prop only as its first value. Even when false, the animation shows until the preview
  // runs, and a tap before that doesn't remove it.
  const [showsAnimation, setShowsAnimation] = useState(shouldShowScanAnimation);
  // What is looked for and said holds for the whole scan.
  const [{ barcodeTypes, text, Player }] = useState(() => ({
    barcodeTypes: os() === 'ios' ? iosbarcodeTypes : [DETECTOR_TYPES[mlkitbarcodeType]],
    text: instructions || I18n.t(ext('qrCodeScanner.defaultInstructions')),
    Player: getExtension('marivo.animations')?.LottieViewWrapper as ComponentType | undefined,
  }));
  // The arrow is new on each render and so calls the latest onQRCodeScanned, while the time of the
  // last read outlives renders in the filter's ref.
  const onQRCodeRead = useBurstFilter((read: BarcodeRead) => onQRCodeScanned?.(read));

  return (
    <View style={style.cameraContainer}>
      <PelnaCamera
        ratio={ratio}
        onAuthorizationChanged={setAuthorized}
        cameraProps={{
          style: style.cameraView,
          barcodeTypes: barcodeTypes as CameraViewProps['barcodeTypes'],
          onBarcodeScanned: onQRCodeRead,
        }}
      />
      {isAuthorized && showFocusFrame ? (
        <Image source={focusFrame} style={style.cameraFocusFrame} />
      ) : null}
      {children}
      {isAuthorized ? (
        <View style={style.overlay}>
          <Text style={style.scanScreenMessage}>{text}</Text>
        </View>
      ) : null}
      {Player && (showsAnimation || !isAuthorized) ? (
        <ScanAnimation Player={Player} onUnderstood={() => setShowsAnimation(false)} />
      ) : null}
    </View>
  );
}

/** Reads QR codes with the camera. */
export const QRCodeScanner = connectStyle(ext('QRCodeScanner'))(QRCodeScannerView);
