/*
 * Draws one barcode for the till, with its value as text beneath unless the settings hide it. The
 * settings pick the value and getBarcode supplies the component; without either, nothing is drawn.
 */
import { useEffect } from 'react';
import { Dimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { getUser } from '~/extensions/marivo.auth/app/state/selectors';
import type { SettingsGroup } from '~/extensions/marivo.auth/app/state/settings';
import { type Style, Text, View } from '~/platform/kit';
import type { Bounty } from '../../state/types';
import { getBarcode } from './getBarcode';

interface Props {
  bounty: Bounty;
  settings: SettingsGroup<'loyalty'>;
  style: Style;
}

/**
 * Measured once when the module loads: a window 360 wide leaves 240 for the bars.
 */
const maxWidth = Dimensions.get('window').width - 120;

/** The member's number or the reward's condition for the till's scanner. */
export function VoucherBarcode({ bounty, settings, style }: Props) {
  const user = useSelector(getUser);
  const customerId = settings.show_customer_id_as_ean39 && user?.customer_id;
  // The customer number wins; the condition id serves only when the first setting is off or the
  // member has no number.
  const value = customerId || (settings.show_condition_id_as_ean39 && bounty.condition_id);
  const Barcode = getBarcode();
  const isMissing = Boolean(value) && !Barcode;
  // Keyed by isMissing, so the warning doesn't repeat at every render.
  useEffect(() => {
    if (isMissing) console.warn('Barcode extension not found');
  }, [isMissing]);
  if (!value || !Barcode) return null;
  return (
    <View style={[style.barcodeContainer, style.barcode]}>
      <Barcode
        value={value}
        maxWidth={maxWidth}
        singleBarWidth={2}
        format={settings.redeem_voucher_barcode_type ?? 'CODE39'}
      />
      {settings.redeem_voucher_hide_barcode_text ? null : <Text>{value}</Text>}
    </View>
  );
}
