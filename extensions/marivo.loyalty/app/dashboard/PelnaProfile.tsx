/*
 * Shows the member compactly: the photo drawn by the caller, then name, points and status badges
 * from the store. The name leads to the account and the points lead to the activity feed, both
 * through functions from the caller. Screen width and text size decide whether the badges stand
 * beside the points or below them.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { getUser } from '~/extensions/marivo.auth/app/state/selectors';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import {
  Caption,
  connectStyle,
  hasLargeText,
  Image,
  SoftHyphens,
  type Style,
  Text,
  TextLimit,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { getPoints, getUserStatus } from '../state/selectors';

interface Props {
  renderProfileImage: () => ReactNode;
  openAccountScreen: () => void;
  openActivityFeedModal: () => void;
  style: Style;
}

/**
 * Minimum sizes let the badge grow with its content. The icon's 25 and the two borders of 2 make
 * 29, which fits into 30, and a radius of 17 is more than half of 30, so the badge is round.
 */
const BADGE = { minWidth: 30, minHeight: 30, borderRadius: 17, borderWidth: 2 };
const BADGE_ICON = { width: 25, height: 25 };
const photo = { marginRight: 32 };
const details = { flex: 1 };
/** Many statuses take several lines. */
const badgeRow = { flexShrink: 1, flexWrap: 'wrap' };

/**
 * Border and background share one colour, so the badge looks like a solid disc behind the icon.
 */
const StatusBadge = ({ icon, color }: { icon?: string; color: string }) => (
  <View styleName="center" style={[BADGE, { borderColor: color, backgroundColor: color }]}>
    <Image source={{ uri: icon }} style={BADGE_ICON} />
  </View>
);

function PelnaProfileView({
  renderProfileImage,
  openAccountScreen,
  openActivityFeedModal,
  style,
}: Props) {
  // Falls back to an empty object while there is no user. The name is drawn only when both parts
  // are there, so a member with just a first name sees points and badges but no name link.
  const { first_name: firstName, last_name: lastName } = useSelector(getUser) ?? {};
  // Missing points count as 0, so the number and the text under it are drawn in any case.
  const points = useSelector(getPoints) ?? 0;
  // A status without an icon would leave an empty disc. The filter stands outside the selector
  // because it makes a new array each time, which `useSelector` would take for a change.
  const badges = useSelector(getUserStatus).filter((status) => status?.icon);
  const { width } = useWindowDimensions();
  // At a width of 375 with normal text the badges stand beside the points, with a divider between
  // them. At 320, or with large text at any width, they move below and the divider is left out.
  const isBeside = width >= 360 && !hasLargeText();
  return (
    <View style={style.viewStyle}>
      <View style={photo}>{renderProfileImage()}</View>
      <View style={details}>
        {firstName && lastName ? (
          <Touchable accessibilityRole="link" styleName="text-link" onPress={openAccountScreen}>
            <Caption>
              <SoftHyphens>{`${firstName} ${lastName}`.toUpperCase()}</SoftHyphens>
            </Caption>
          </Touchable>
        ) : null}
        <View styleName={`${isBeside ? 'horizontal' : 'vertical'} h-start`}>
          <Touchable accessibilityRole="link" onPress={openActivityFeedModal}>
            <TextLimit value={1.3}>
              <Text style={style.numberStyle}>{points}</Text>
            </TextLimit>
            <Text style={style.textStyle}>
              {I18n.t(ext('pelnaProfile.loyaltyPoints'), { count: points })}
            </Text>
          </Touchable>
          {badges.length > 0 && (
            <>
              {isBeside ? <View style={style.dividerStyle} /> : null}
              <View styleName="horizontal" style={badgeRow}>
                {badges.map(({ id, icon }) => (
                  <StatusBadge key={id} icon={icon} color={style.overlayColor} />
                ))}
              </View>
            </>
          )}
        </View>
      </View>
    </View>
  );
}

/** The member in one row: photo, name, points and statuses. */
export const PelnaProfile = connectStyle(ext('PelnaProfile'))(PelnaProfileView);
