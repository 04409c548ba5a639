import {
  PelnaButton,
  type PelnaButtonProps,
} from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Text } from '~/platform/kit';
import { ext } from '../../const';

/** Leads to a reward's voucher while it runs. */
export const ShowVoucherButton = (props: PelnaButtonProps) => (
  <PelnaButton defaultIcon="products" iconName="show_voucher" {...props}>
    <Text>{I18n.t(ext('bountyDetailsScreen.activeVoucherButtonText'))}</Text>
  </PelnaButton>
);
