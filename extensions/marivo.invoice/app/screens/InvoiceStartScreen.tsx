/*
 * Decides from the loyalty and receipt settings what a member sees first. Without the photo
 * library it shows the scanner or the camera screen directly, or a notice if neither is enabled;
 * with the library it offers a choice of cards. A chosen picture goes on to InvoiceSubmitScreen as
 * route data, and the other cards open their own screens.
 */
import { Fragment, useState } from 'react';
import { useStore } from 'react-redux';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { launchImageLibrary } from '~/platform/device/pictures';
import {
  Alert,
  Divider,
  EmptyStateView,
  Screen,
  ScrollView,
  Text,
  Title,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { openPhotoScreen } from '../services/openPhotoScreen';
import { RksvScan } from './RksvScanScreen';
import { ScanInvoiceScreen } from './ScanInvoiceScreen';

const PICTURE = { maxWidth: 1920, maxHeight: 1920, quality: 0.7 };
const text = textsOf(ext());

/**
 * Each flag must be exactly `true`. A missing group, a missing field or a text such as "true"
 * counts as off.
 */
function readSettings(state: unknown) {
  const loyalty = getPelnaSettings(state, 'loyalty');
  const receipt = getPelnaSettings(state, 'receipt');
  return {
    rksvEnabled: loyalty?.rksv?.enabled === true,
    invoiceEnabled: receipt?.take_invoice_photo === true,
    selectInvoiceEnabled: receipt?.choose_invoice_from_library === true,
    couponEnabled: loyalty?.coupon?.enabled === true,
    invoiceFallbackEnabled: loyalty?.rksv?.invoice_fallback_enabled === true,
  };
}

async function choosePicture() {
  // A refused permission has its own text, and other errors show the message that came with them.
  // Cancelling, or an answer without a picture, ends quietly.
  const { didCancel, errorCode, errorMessage, assets } = await launchImageLibrary(PICTURE);
  if (errorCode === 'permission') {
    Alert.alert(text('permissionDenied.title'), text('permissionDenied.text'));
  } else if (errorCode) {
    Alert.alert('Fehler', errorMessage);
  } else if (!didCancel && assets?.[0]) {
    // Only these four fields travel on. No EXIF data is among them, so the submit screen shows the
    // picture without a correction.
    const { base64, uri, height, width } = assets[0];
    openPhotoScreen('InvoiceSubmitScreen', { data: { base64, uri, height, width } });
  }
}

interface CardProps {
  name: 'rksvScan' | 'selectInvoice' | 'invoiceScan';
  defaultIcon: string;
  loading?: boolean;
  onPress(): void;
}

/**
 * `name` is the stem of the text keys: "rksvScan" gives `rksvScanTitle`, `rksvScanText` and
 * `rksvScanButtonText`. The remaining properties go straight to the button.
 */
const Card = ({ name, ...button }: CardProps) => (
  <View styleName="center md-gutter">
    <View style={{ width: '80%' }}>
      <Title styleName="h-center">{text(`${name}Title`)}</Title>
      <Text styleName="h-center sm-gutter-top lg-gutter-bottom">{text(`${name}Text`)}</Text>
    </View>
    <PelnaButton iconName="invoice-select-photo" {...button}>
      {text(`${name}ButtonText`)}
    </PelnaButton>
  </View>
);

const OrDivider = () => (
  <View styleName="horizontal v-center space-between">
    <Divider styleName="line" style={{ width: '35%' }} />
    <Text styleName="h-center" style={{ width: '30%' }}>
      {text('orDividerText')}
    </Text>
    <Divider styleName="line" style={{ width: '35%' }} />
  </View>
);

/** The one way in to everything that a receipt can bring. */
function InvoiceStartView(_props: ScreenProps) {
  const store = useStore();
  // Read once and without a subscription, so a change of the settings while the screen is open
  // does not swap the view under the member.
  const [settings] = useState(() => readSettings(store.getState() as object));
  const [isLoading, setIsLoading] = useState(false);
  // `scan` keeps the other four flags. They reach the scanner as properties when it is shown here,
  // and as route parameters when it is opened from a card.
  const { selectInvoiceEnabled, ...scan } = settings;

  const selectPicture = async () => {
    setIsLoading(true);
    await choosePicture();
    setIsLoading(false);
  };
  const library = (
    <Card name="selectInvoice" defaultIcon="page" loading={isLoading} onPress={selectPicture} />
  );

  // With no library there is nothing to choose between, so the screen itself becomes the scanner
  // or the camera. The scanner comes first if both are enabled.
  if (!selectInvoiceEnabled) {
    if (scan.rksvEnabled) return <RksvScan {...scan} />;
    if (scan.invoiceEnabled) return <ScanInvoiceScreen />;
    return (
      <Screen>
        <EmptyStateView icon="error" message={text('noInvoiceFeaturesActivated')} />
      </Screen>
    );
  }
  // The library card is always present here, and at most one other joins it: the scanner goes in
  // front, the camera behind. If both are enabled, the scanner wins again and `invoiceEnabled`
  // reaches it within `scan`.
  const cards = [library];
  if (scan.rksvEnabled) {
    const openScan = () => openPhotoScreen('RksvScanScreen', scan);
    cards.unshift(<Card name="rksvScan" defaultIcon="page" onPress={openScan} />);
  } else if (scan.invoiceEnabled) {
    const openCamera = () => openPhotoScreen('ScanInvoiceScreen');
    cards.push(<Card name="invoiceScan" defaultIcon="take-a-photo" onPress={openCamera} />);
  }
  // The name of each card serves as its key and is unique within the list. The word between the
  // cards appears only from the second one on, so a single card stands without any line.
  return (
    <Screen>
      {cards.length > 1 && <Divider styleName="line" />}
      <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'space-evenly' }}>
        {cards.map((card, index) => (
          <Fragment key={card.props.name}>
            {index > 0 && <OrDivider />}
            {card}
          </Fragment>
        ))}
      </ScrollView>
    </Screen>
  );
}

/**
 * The guard asks for a login before the view is shown.
 */
export const InvoiceStartScreen = loginRequired(InvoiceStartView);
