/*
 * Shows a reward's promo codes in a transparent layer: title, reward name, picture, info text, a
 * block for each redeem type that can be drawn, and the date. The record decides most of it: its
 * types are looked up in promoCodeKinds, its link comes from getPromoLink and its date from
 * getDateLines. useCodesInView measures the scrolling part and gives back the picture's size,
 * while the buttons stay below that part. The layer keeps no open or closed state: it calls
 * onFinishPressed and the host hides it.
 */
import dayjs from 'dayjs';
import { Fragment } from 'react';
import { useSelector } from 'react-redux';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { getDateFormat } from '~/extensions/marivo.pelnova/app/services/format/dateFormat';
import {
  addTokenPlaceholderOnWhiteListMatch,
  navigateToWebviewScreen,
} from '~/extensions/marivo.pelnova/app/services/links/webViewUrls';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import {
  connectStyle,
  Divider,
  dimensionRelativeToIphone,
  Image,
  Modal,
  ScrollView,
  type Style,
  Subtitle,
  Text,
  Title,
  View,
} from '~/platform/kit';
import FALLBACK from '../../assets/image-fallback.png';
import { ext } from '../../const';
import type { PromoRecord } from '../../state/types';
import { promoCodeKinds } from './promoCodeKinds';
import { getPromoLink, isFetched } from './promoRecord';
import { useCodesInView } from './useCodesInView';

interface Props {
  /** A redeemed or an activated record. */
  fetchedBounty: PromoRecord;
  onFinishPressed: () => void;
  style: Style;
}

/**
 * The picture's size before anything has been measured; useCodesInView can only shrink it from
 * here.
 */
const PICTURE_SIZE = dimensionRelativeToIphone(145);
/**
 * Stretches a child over the full width although the scrolling content centres its children.
 */
const WIDE = { alignSelf: 'stretch' };
const text = textsOf(ext('promoModal'));

/** When a record was redeemed, or until when it counts. */
function getDateLines(record: PromoRecord): string[] {
  // A fetched record is dated by its creation, an activated one by its end; the same test picks
  // the matching text below.
  const date = isFetched(record) ? record.created : record.expiration_date;
  // dayjs reads undefined as the present moment, so a missing date has to be caught before the
  // validity test, or the layer would show the current time.
  if (!date || !dayjs(date).isValid()) return [];
  const formatted = dayjs(date).format(getDateFormat().datetime);
  if (isFetched(record)) return [text('redeemedDateText', { redeemDate: formatted })];
  const line = text('expirationDateText', { expirationDate: formatted });
  // An end already past gives two lines, the date and the note that it has expired; one still
  // ahead gives the date alone.
  return dayjs(date).isBefore(dayjs()) ? [line, text('expiredText')] : [line];
}

function PromoModalView({ fetchedBounty: record, onFinishPressed, style }: Props) {
  const whitelist = useSelector(
    (state) => getPelnaSettings(state, 'loyalty')?.link_token_whitelist,
  );
  const { pictureSize, scrollProps } = useCodesInView(PICTURE_SIZE);
  const { bounty } = record;
  // With || an empty text from the backend also falls back to the general one; if that is empty
  // too, the info block is left out.
  const info = bounty.promo_info_text || text('promoInfoText');
  const link = getPromoLink(record);
  // A missing or empty list counts as one TEXT entry, so the codes can still be read and copied. A
  // list that names only LINK isn't empty: it brings the link button but no code block.
  const types = bounty.promo_redeem_types?.length ? bounty.promo_redeem_types : [{ type: 'TEXT' }];

  const openLink = () => {
    // The layer is asked to close first, because a modal lies over the app's screens and would
    // cover the page that opens. The link is certain to be set here, as the button is drawn only
    // when there is one.
    onFinishPressed();
    navigateToWebviewScreen(addTokenPlaceholderOnWhiteListMatch(link!, whitelist));
  };
  // onRequestClose does nothing, so Android's back button leaves the layer open and only the
  // buttons close it.
  return (
    <Modal transparent animationType="fade" onRequestClose={() => undefined}>
      <View style={style.modalContainer}>
        <View style={[style.modalInnerContainer, WIDE, { maxHeight: '100%' }]}>
          <ScrollView
            {...scrollProps}
            style={[WIDE, { flexGrow: 0 }]}
            contentContainerStyle={{ alignItems: 'center' }}
          >
            <Title styleName="h-center" style={style.modalTitle}>
              {text('title')}
            </Title>
            <Subtitle styleName="h-center" style={style.modalSubtitle}>
              {bounty.name}
            </Subtitle>
            {pictureSize > 0 ? (
              <Image
                source={{ uri: bounty.image }}
                placeholderSource={FALLBACK}
                styleName="md-gutter-vertical"
                style={[{ width: pictureSize, height: pictureSize }, style.image]}
              />
            ) : null}
            {info ? (
              <PelnaHtml
                html={info}
                baseFontStyle={style.modalText}
                customTagStyles={{
                  p: style.modalText,
                  a: style.modalLinkText,
                  li: style.modalListStyle,
                }}
              />
            ) : null}
            <Divider styleName="line" style={WIDE} />
            {types.map(({ type = '' }, index) => {
              // The type comes from the backend: without hasOwn a name such as "constructor" would
              // find an inherited function and be rendered as a component. LINK and unknown types
              // give undefined, hence neither a block nor a divider.
              const Code = Object.hasOwn(promoCodeKinds, type) ? promoCodeKinds[type] : undefined;
              return Code ? (
                // biome-ignore lint/suspicious/noArrayIndexKey: the client may name a type twice.
                <Fragment key={index}>
                  <Code record={record} style={style} />
                  <Divider styleName="line" style={WIDE} />
                </Fragment>
              ) : null;
            })}
            {getDateLines(record).map((line) => (
              <Text key={line} style={[style.modalText, style.dateText]}>
                {line}
              </Text>
            ))}
          </ScrollView>
          {link ? (
            <PelnaButton fullWidth onPress={openLink} viewStyle={style.button} testID="promo.link">
              <Text>{text('linkButtonText')}</Text>
            </PelnaButton>
          ) : null}
          <PelnaButton
            fullWidth
            onPress={onFinishPressed}
            viewStyle={style.button}
            testID="promo.close"
          >
            <Text>{text('closeButtonText')}</Text>
          </PelnaButton>
        </View>
      </View>
    </Modal>
  );
}

/** The promo codes that a reward has brought, in all the ways they can be used. */
export const PromoModal = connectStyle(ext('PromoModal'))(PromoModalView);
