/*
 * Shows the photo of a receipt and sends it in one of three ways, chosen by the route parameters:
 * with a fiscal code, into the archive, or as a plain upload with message and count. A ref blocks
 * a second submission while one is running. The services get two ways back: `exit` leaves the
 * flow, and `stay` makes the screen usable again.
 */
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { useOrderList } from '~/extensions/marivo.pelnova/app/services/requests/orderLists';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { needsRecord } from '~/extensions/trellik.navigation/app/components/needsRecord';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import {
  connectStyle,
  Divider,
  KeyboardAwareScrollView,
  Screen,
  type Style,
  Subtitle,
  TextInput,
  View,
} from '~/platform/kit';
import { ExifOrientationCorrectedImage } from '../components/ExifOrientationCorrectedImage';
import { ProductCounter } from '../components/ProductCounter';
import { ext } from '../const';
import { finishInvoiceScan } from '../services/finishInvoiceScan';
import { redeemFiscalCode } from '../services/redeemFiscalCode';
import {
  archiveReceipt,
  askForProductCount,
  receiptArchive,
  uploadReceipt,
} from '../services/submitReceipt';

const text = textsOf(ext());

interface Params {
  data: { base64: string; exif?: { Orientation?: number } };
  /** Asked for together with a fiscal code that the backend doubts. */
  rawRksvBon?: string;
  isReceiptArchive?: boolean;
  isOpenInNavStack?: boolean;
}

/** Sends the photo of a receipt: for points, into the archive, or to complete a fiscal code. */
function InvoiceSubmitView({ style, ...props }: ScreenProps & { style: Style }) {
  const { data, rawRksvBon, isReceiptArchive, isOpenInNavStack } = getRouteParams<Params>(props);
  const settings = useSelector((state) => getPelnaSettings(state, 'receipt'));
  // Fixed when the screen opens, so the counter neither appears nor vanishes while the member is
  // working. The archive needs no count.
  const [hasCounter] = useState(settings?.ask_for_product_count === true && !isReceiptArchive);
  const [productCount, setProductCount] = useState('1');
  const [userMessage, setUserMessage] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  // A ref changes at once, whereas `isLoading` takes effect with the next render. Two quick taps
  // could otherwise both pass and send the receipt twice.
  const isSent = useRef(false);
  const dispatch = useAppDispatch();
  // Hooks must run at each render, so the call itself is not conditional; outside the archive it
  // simply gets no list.
  useOrderList(isReceiptArchive ? receiptArchive : undefined);

  // `reload` is passed on from the service that calls `exit`, next to the flag that tells how the
  // screen was opened.
  const exit = (reload?: boolean) => finishInvoiceScan(props.navigation, isOpenInNavStack, reload);
  const photo = { image: data.base64, exif: data.exif };

  // Must reset both: without the ref the button would look ready, yet each further tap would be
  // ignored.
  const stay = () => {
    isSent.current = false;
    setIsLoading(false);
  };

  const submit = () => {
    if (isSent.current) return;
    // `undefined` means that no count was asked for, while an empty field gives `NaN`.
    // `Number.isNaN(undefined)` is false, so only the empty field stops the upload; "0" is a
    // number and goes through.
    const count = hasCounter ? Number.parseInt(productCount, 10) : undefined;
    // The count is demanded just for the plain upload, since neither of the other two calls
    // receives it.
    const isPlainUpload = typeof rawRksvBon !== 'string' && !isReceiptArchive;
    if (isPlainUpload && Number.isNaN(count)) {
      askForProductCount();
      return;
    }
    // Set only after the check of the count. Set earlier, a missing count would lock the button,
    // because that path returns without calling `stay`.
    isSent.current = true;
    setIsLoading(true);
    // A fiscal code takes precedence over the archive. It is sent with the image alone, while the
    // archive and the plain upload get the EXIF data too. `exit` and `stay` go along under the
    // names that this service uses, `onDone` and `onNotSent`.
    if (typeof rawRksvBon === 'string') {
      const { image } = photo;
      dispatch(redeemFiscalCode(rawRksvBon, { image, onDone: exit, onNotSent: stay }));
    } else if (isReceiptArchive) dispatch(archiveReceipt(photo, { exit, stay }));
    else dispatch(uploadReceipt(photo, userMessage, count, { exit, stay }));
  };

  // The picture is corrected only for display; what is sent is the unchanged base64 text together
  // with its EXIF data. The message field depends on `allow_resubmission`, and without it the
  // message stays empty.
  return (
    <Screen>
      <KeyboardAwareScrollView
        scrollEnabled={false}
        extraScrollHeight={20}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flex: 1 }}
      >
        <View styleName="flexible">
          <Divider styleName="line" />
          <ExifOrientationCorrectedImage
            source={{ uri: `data:image/gif;base64,${data.base64}` }}
            exifOrientation={data.exif?.Orientation}
            style={{ flex: 1, width: '100%', resizeMode: 'contain' }}
          />
          {hasCounter && (
            <ProductCounter count={productCount} onChange={setProductCount} style={style} />
          )}
          {settings?.allow_resubmission === true && (
            <View styleName="md-gutter">
              <Subtitle styleName="sm-gutter-bottom">
                {text('invoiceSubmitScreen.invoiceUserMessageHeaderText')}
              </Subtitle>
              <TextInput
                multiline
                numberOfLines={3}
                value={userMessage}
                onChangeText={setUserMessage}
                placeholder={text('invoiceSubmitScreen.invoiceUserMessagePlaceholderText')}
                style={style.userMessage}
              />
            </View>
          )}
        </View>
      </KeyboardAwareScrollView>
      <PelnaButton
        fullWidth
        buttonStyle={{ borderRadius: 0 }}
        iconName="submit-receipt-photo"
        defaultIcon="share"
        loading={isLoading}
        onPress={submit}
        testID="receiptPhoto.submit"
      >
        {text('invoiceSubmitButtonText')}
      </PelnaButton>
    </Screen>
  );
}

/**
 * The view reads `data.base64` without a check, so it relies on `data` being present in the route.
 * The login guard lies outermost and comes before that requirement.
 */
export const InvoiceSubmitScreen = loginRequired(
  needsRecord('data', connectStyle(ext('InvoiceSubmitScreen'))(InvoiceSubmitView)),
);
