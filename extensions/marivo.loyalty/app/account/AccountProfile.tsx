/*
 * Draws the top of the account page in two forms: a full profile with photo, name and detail
 * lines, and a compact row that can lead to the edit form. Both take the user as a prop and read
 * from the store whether pictures are enabled. The full form gathers settings, status and country
 * and leaves it to getAccountDetails to turn them into lines. It offers a photo change in place,
 * while the compact row only calls the handler it is given.
 */
import { useSelector } from 'react-redux';
import { ProfileImage } from '~/extensions/marivo.auth/app/components/ProfileImage';
import { useChangeProfileImage } from '~/extensions/marivo.auth/app/components/withChangeProfileImage';
import {
  getAppSettings,
  getPelnaSettings,
  isUserMergeable,
} from '~/extensions/marivo.auth/app/state/selectors';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import {
  Caption,
  Divider,
  describeIcon,
  Heading,
  Icon,
  Row,
  type Style,
  Text,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { getUserStatus } from '../state/selectors';
import { getAccountDetails, getBirthdayText } from './getAccountDetails';
import { useMemberCountry } from './useMemberCountry';

/**
 * Falls back to an empty string when the list of photos is absent or empty, so hasOwnPhoto can
 * compare and search without a check for undefined.
 */
const getPhoto = (user: UserRecord) => user.photos?.[0]?.photo_url ?? '';

/** The backend has a picture of its own for members without a photo. */
const hasOwnPhoto = (user: UserRecord) =>
  getPhoto(user) !== '' && !getPhoto(user).includes('static/img');

/**
 * App settings that are absent count as pictures turned off.
 */
const hasPictures = (state: unknown) => Boolean(getAppSettings(state)?.enable_profile_picture);

/** A line of the page that can't be edited here. */
export const DetailLine = ({ text }: { text: string }) => (
  <View styleName="md-gutter-horizontal sm-gutter-vertical">
    <Text selectable>{text}</Text>
  </View>
);

/** Who the member is: photo, name and all that the account holds. */
export function AccountProfile({ user }: { user: UserRecord }) {
  const showsPhoto = useSelector(hasPictures);
  // The fallback stands outside the selector on purpose: a new object made inside it would differ
  // at each run and cause needless renders.
  const authSettings = useSelector((state) => getPelnaSettings(state, 'auth')) ?? {};
  const userStatus = useSelector(getUserStatus);
  const isMergeable = useSelector(isUserMergeable);
  const country = useMemberCountry(user);
  const { changeProfileImage, photoChangeAnimating } = useChangeProfileImage();
  // A tap adds a photo only while the member has none. A picture whose address contains
  // "static/img" counts as none, so it can still be replaced here.
  const isEditable = !hasOwnPhoto(user);
  const details = getAccountDetails({ user, authSettings, userStatus, country, isMergeable });
  return (
    <>
      {showsPhoto ? (
        <Touchable
          styleName="lg-gutter-top"
          accessibilityLabel={isEditable ? describeIcon('take-a-photo') : undefined}
          onPress={isEditable ? () => changeProfileImage(true) : undefined}
        >
          <ProfileImage
            uri={getPhoto(user)}
            imageHeight={120}
            userStatus={userStatus}
            isEditable={isEditable}
            isLoading={photoChangeAnimating}
          />
        </Touchable>
      ) : null}
      {user.first_name && user.last_name ? (
        <Heading styleName={`h-center ${showsPhoto ? 'md' : 'xl'}-gutter-top`}>
          {`${user.first_name} ${user.last_name}`}
        </Heading>
      ) : null}
      <Divider styleName="section-header">
        <Caption>{I18n.t(ext('accountScreen.accountCaption'))}</Caption>
      </Divider>
      {details.map(({ key, text }) => (
        <DetailLine key={key} text={text} />
      ))}
    </>
  );
}

interface HeaderProps {
  user: UserRecord;
  /** Without it the profile can't be edited. */
  onPress?: () => void;
  style: Style;
}

/** The same in one row that leads to the edit form. */
export function AccountHeader({ user, onPress, style }: HeaderProps) {
  const showsPhoto = useSelector(hasPictures);
  const birthday = getBirthdayText(user);
  // Each line is left out when its data is missing, and the name needs both parts: "Anna" and
  // "Berger" give "ANNA BERGER", "Anna" alone gives no name line. The text serves as the key
  // below, so the lines must differ from each other.
  const lines = [
    user.first_name && user.last_name && `${user.first_name} ${user.last_name}`.toUpperCase(),
    user.email,
    birthday && I18n.t(ext('accountScreen.profileBirthday'), { birthday }),
  ].filter(Boolean);
  return (
    <Touchable disabled={!onPress} onPress={onPress}>
      <Row>
        {showsPhoto ? (
          <View styleName="md-gutter-right">
            <ProfileImage uri={getPhoto(user)} imageHeight={40} />
          </View>
        ) : null}
        <View styleName="vertical">
          {lines.map((line) => (
            <Caption key={line} numberOfLines={1}>
              {line}
            </Caption>
          ))}
        </View>
        <Icon name="right-arrow" styleName="disclosure" style={style.disclosureIconStyle} />
      </Row>
      <Divider styleName="line" />
    </Touchable>
  );
}
