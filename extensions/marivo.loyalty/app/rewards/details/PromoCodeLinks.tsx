/*
 * Offers a button for the codes activated for this reward, while they are valid, and below it a
 * link that is there in any case. The button leaves the work to the parent through onShowCodes,
 * whereas the link navigates by itself. Validity is compared with the device's clock at the time
 * of drawing, so an open screen drops the button only when it is drawn again.
 */
import dayjs from 'dayjs';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { type Style, Text, Touchable, View } from '~/platform/kit';
import { ext } from '../../const';
import type { PromoRecord } from '../../state/types';

/**
 * A record without an expiration_date is treated like no record: the button is left out.
 */
interface Props {
  /** The member's activated codes for this reward. */
  activated?: PromoRecord;
  onShowCodes: () => void;
  style: Style;
}

/** Ways to the promo codes that the member already has. */
export const PromoCodeLinks = ({ activated, onShowCodes, style }: Props) => (
  <View styleName="sm-gutter-vertical">
    {activated?.expiration_date && dayjs(activated.expiration_date).isAfter(dayjs()) ? (
      <PelnaButton onPress={onShowCodes} testID="reward.showCodes">
        <Text>{I18n.t(ext('bountyDetailsScreen.promotionCodeButtonText'))}</Text>
      </PelnaButton>
    ) : null}
    <Touchable
      accessibilityRole="link"
      styleName="center md-gutter-top md-gutter-horizontal"
      onPress={() => navigateTo(ext('PromoCodeListScreen'))}
    >
      <View style={style.underlineStyle}>
        <Text styleName="bold h-center">
          {I18n.t(ext('bountyDetailsScreen.promotionCodeText'))}
        </Text>
      </View>
    </Touchable>
  </View>
);
