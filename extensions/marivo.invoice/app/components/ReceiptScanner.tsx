/*
 * Shows the camera, hands each accepted code to `onQRCodeScanned` and offers, where the settings
 * allow, a way out to a photo. Three flags steer the view: the camera's permission reveals the
 * instructions, frame and footer, the first read ends the explanation, and a timer from mounting
 * unlocks the fallback link. Both ways out ask for confirmation before
 * `navigateToScanInvoiceScreen` is called.
 */
import { useEffect, useState } from 'react';
import { PelnaCamera } from '~/extensions/marivo.camera/app/components/PelnaCamera';
import { useBurstFilter } from '~/extensions/marivo.camera/app/services/useBurstFilter';
import { setQrCodeAnimationShowCount } from '~/extensions/marivo.loyalty/app/state/actions';
import qrCode from '~/extensions/marivo.pelnova/app/assets/qr_code.png';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { getStore } from '~/extensions/trellik.state/app/store';
import { Alert, connectStyle, Image, type Style, Text, Touchable, View } from '~/platform/kit';
import focusFrame from '../assets/invoice-focus-frame.png';
import { ext } from '../const';
import { ScanExplanation } from './ScanExplanation';

interface Props {
  /** "coupon": only a coupon is expected, so there is no way out to a photo. */
  action?: string;
  instructions?: string;
  invoiceEnabled?: boolean;
  invoiceFallbackEnabled?: boolean;
  onQRCodeScanned(read: { data: string }): void;
  navigateToScanInvoiceScreen(): void;
  style: Style;
}

/** Milliseconds for an honest try. */
const FALLBACK_DELAY = 10_000;
/**
 * Kept outside the component, so that the camera gets the same array at each render.
 */
const QR_ONLY: ['qr'] = ['qr'];

const text = textsOf(ext());

/**
 * Builds the four text keys from the question: "CantScan" with "Title" gives
 * `askForCantScanQrCodeConfirmationTitle`. Only the submit button runs `onConfirm`; cancelling
 * leaves the scanner as it was.
 */
function askForPhoto(question: 'CantScan' | 'No', onConfirm: () => void) {
  const key = (part: string) => text(`askFor${question}QrCodeConfirmation${part}`);
  Alert.alert(key('Title'), key('Text'), [
    { text: key('Cancel'), style: 'cancel' },
    { text: key('Submit'), onPress: onConfirm },
  ]);
}

interface FallbackProps {
  isUsable: boolean;
  onPress(): void;
  style: Style;
}

/** The way out for a code that can't be read. */
function FallbackLink({ isUsable, onPress, style }: FallbackProps) {
  // The theme holds a colour for each state, under `rksvFallbackTextColorActivated` and
  // `rksvFallbackTextColorDeactivated`.
  const color = style[`rksvFallbackTextColor${isUsable ? 'Activated' : 'Deactivated'}`];
  return (
    <Touchable styleName="lg-gutter" disabled={!isUsable} onPress={onPress}>
      <Text styleName="bold h-center" style={{ color }}>
        {text('qrCodeScanner.invoiceFallbackText')}
      </Text>
    </Touchable>
  );
}

/** Reads the code of a receipt or a coupon. */
function ReceiptScannerView({
  action,
  instructions,
  invoiceEnabled = false,
  invoiceFallbackEnabled = false,
  onQRCodeScanned,
  navigateToScanInvoiceScreen,
  style,
}: Props) {
  // Follows the camera's permission and can turn false again; until it is true, only the camera's
  // own view is shown.
  const [isReady, setIsReady] = useState(false);
  const [hasRead, setHasRead] = useState(false);
  const [hasTried, setHasTried] = useState(false);
  // The camera can report the same code many times while it is in view, so reads pass through the
  // burst filter before they reach the parent.
  const onRead = useBurstFilter((read: { data: string }) => {
    setHasRead(true);
    onQRCodeScanned(read);
  });
  const takePhoto = () => navigateToScanInvoiceScreen();
  // Runs once per mounting. It counts this visit, which ScanExplanation compares with its limit,
  // and starts the wait for the fallback link. Clearing the timer keeps it from setting state
  // after the scanner has closed.
  useEffect(() => {
    getStore()?.dispatch(setQrCodeAnimationShowCount());
    // The time in which the system asks for the camera counts, too.
    const timer = setTimeout(() => setHasTried(true), FALLBACK_DELAY);
    return () => clearTimeout(timer);
  }, []);

  // The order of the checks decides. A coupon scan has no footer, whatever the other flags say.
  // `invoiceEnabled` comes before the fallback: with both set, only the button appears, and it
  // works at once. With the fallback alone, the link is visible from the start but stays disabled
  // until the ten seconds are over.
  const renderFooter = () => {
    if (!isReady || action === 'coupon') return null;
    if (invoiceEnabled) {
      return (
        <PelnaButton
          fullWidth
          buttonStyle={{ borderRadius: 0 }}
          onPress={() => askForPhoto('No', takePhoto)}
          testID="receiptScanner.noCode"
        >
          {text('noQRCodeOnReceiptButtonText')}
        </PelnaButton>
      );
    }
    if (!invoiceFallbackEnabled) return null;
    return (
      <FallbackLink
        isUsable={hasTried}
        style={style}
        onPress={() => askForPhoto('CantScan', takePhoto)}
      />
    );
  };

  // The focus frame covers the camera without taking touches, so what lies beneath stays
  // reachable.
  return (
    <View styleName="flexible space-between">
      {isReady && (
        <View styleName="horizontal v-center lg-gutter">
          <Image source={qrCode} style={style.instructionImage} />
          <View styleName="flexible">
            <Text>{instructions}</Text>
          </View>
        </View>
      )}
      <View styleName="flexible center" style={{ overflow: 'hidden' }}>
        <PelnaCamera
          onAuthorizationChanged={setIsReady}
          cameraProps={{
            style: { flexGrow: 1, width: '100%' },
            barcodeTypes: QR_ONLY,
            onBarcodeScanned: onRead,
          }}
        />
        {isReady && (
          <View styleName="fill-parent center" pointerEvents="none">
            <Image
              source={focusFrame}
              style={{ width: '65%', height: '65%', resizeMode: 'contain' }}
            />
          </View>
        )}
        <ScanExplanation isVisible={isReady && !hasRead} />
      </View>
      {renderFooter()}
    </View>
  );
}

/**
 * `connectStyle` supplies `style` from the theme, so callers need not pass it.
 */
export const ReceiptScanner = connectStyle(ext('QRCodeScanner'))(ReceiptScannerView);
