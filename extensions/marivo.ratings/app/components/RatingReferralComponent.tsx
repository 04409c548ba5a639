/*
 * Renders the prompt that can follow a rating, with a button for each review page whose address
 * the referral holds and a link for later. The addresses present decide both the title and the
 * buttons. Pressing a button or the link calls onClose, and a button then opens its page as well.
 */
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { openURL } from '~/platform/device/links';
import { connectStyle, ScrollView, type Style, Text, Title, Touchable, View } from '~/platform/kit';
import { ext } from '../const';
import type { Referral } from '../services/sendRating';

interface Props {
  onClose(): void;
  referral?: Referral;
  style: Style;
}

/**
 * With google alone the Google title is chosen, with facebook alone the Facebook one, and with
 * both the joint title.
 */
function getTitleKey({ facebook, google }: Referral) {
  if (facebook === undefined) return 'ratingsReferralGoogleTitle';
  return google === undefined ? 'ratingsReferralFacebookTitle' : 'ratingsReferralTitle';
}

/** Asks for a word on the client's other review pages too. */
function RatingReferralView({ onClose, referral = {}, style }: Props) {
  // Closes first and without waiting, so the prompt is gone even when the page can't be opened; a
  // failure ends in a console warning.
  const open = (url: string) => {
    onClose();
    openURL(url).catch(() => console.warn('The review page could not be opened'));
  };
  // An undefined address yields false, which React renders as nothing. The site name becomes part
  // of two keys: 'Google' gives the icon rating_referral_google and the text
  // sendRatingReferralGoogleButtonText, so neither can be renamed alone.
  const renderButton = (url: string | undefined, site: 'Facebook' | 'Google') =>
    url !== undefined && (
      <View style={style.button}>
        <PelnaButton
          fullWidth
          iconName={`rating_referral_${site.toLowerCase()}`}
          onPress={() => open(url)}
        >
          {I18n.t(ext(`sendRatingReferral${site}ButtonText`))}
        </PelnaButton>
      </View>
    );

  return (
    <ScrollView contentContainerStyle={style.mainContent}>
      <View styleName="md-gutter-horizontal">
        <Title style={style.ratingsTitle}>{I18n.t(ext(getTitleKey(referral)))}</Title>
        {renderButton(referral.facebook, 'Facebook')}
        {renderButton(referral.google, 'Google')}
      </View>
      <Touchable styleName="lg-gutter" onPress={onClose}>
        <Text style={style.ratingsText}>{I18n.t(ext('sendRatingReferralLaterText'))}</Text>
      </Touchable>
    </ScrollView>
  );
}

export const RatingReferralComponent = connectStyle(ext('RatingReferralComponent'))(
  RatingReferralView,
);
