/*
 * Draws a record's codes as text to copy, as a barcode or as a QR code. PromoModal picks the
 * component by redeem type and passes it the record and style. Each takes its text from
 * getCodesText, so two codes A1 and B2 become the single value "A1, B2", in the barcode and QR
 * code too.
 */
import type { ComponentType } from 'react';
import { Dimensions } from 'react-native';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { QrCode, type Style, Text, View } from '~/platform/kit';
import { ext } from '../../const';
import { CopyButton } from '../../shared/CopyButton';
import type { PromoRecord } from '../../state/types';
import { getBarcode } from './getBarcode';
import { getCodesText } from './promoRecord';

interface CodeProps {
  record: PromoRecord;
  style: Style;
}

function TextCode({ record, style }: CodeProps) {
  const codes = getCodesText(record);
  const { fetched_promo_codes = [], activated_promo_codes = [] } = record;
  // Three fetched codes and no activated ones give 3. The count goes to the translation of the
  // label; with neither list it is 0.
  const count = Math.max(fetched_promo_codes.length, activated_promo_codes.length);
  return (
    <View styleName="horizontal v-center" style={style.promoTextWrapper}>
      <Text style={style.promoCodeText}>
        {I18n.t(ext('fetchedPromoBountyCodesLabel'), { count })}
        {codes ? (
          <Text styleName="bold" selectable>
            {`\n${codes}`}
          </Text>
        ) : null}
      </Text>
      <CopyButton text={codes} color={style.modalTitle?.color} testID="promo.copy" />
    </View>
  );
}

function BarcodeCode({ record, style }: CodeProps) {
  const Barcode = getBarcode();
  // Without the optional extension the block stays empty, though PromoModal still draws the
  // divider after it.
  if (!Barcode) return null;
  const codes = getCodesText(record);
  return (
    <View style={style.promoCodeWrapper}>
      <Barcode
        value={codes}
        maxWidth={Dimensions.get('window').width - 100}
        singleBarWidth={5}
        format="CODE39"
        height={80}
      />
      <Text style={style.barcodeText}>{codes}</Text>
    </View>
  );
}

const QrCodeCode = ({ record, style }: CodeProps) => (
  <View style={style.promoCodeWrapper}>
    <QrCode value={getCodesText(record)} size={100} style={style.qrCode} testID="promo.qrCode" />
  </View>
);

/** The ways to show codes, by the names of the backend. */
export const promoCodeKinds: Record<string, ComponentType<CodeProps>> = {
  TEXT: TextCode,
  BARCODE: BarcodeCode,
  QR_CODE: QrCodeCode,
};
