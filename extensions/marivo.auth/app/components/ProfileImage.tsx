/*
 * Draws a photo in a circle with status badges and, while it loads or can be edited, a sign in its
 * middle. Statuses without an icon are dropped; the first one left lies over the photo, and the
 * others stand to its right. An empty flexible view on the left balances those badges, which keeps
 * the photo in the centre. Colours come from the theme's style, and the component keeps no state.
 */
import {
  changeColorAlpha,
  connectStyle,
  Icon,
  Image,
  ImageBackground,
  Spinner,
  type Style,
  View,
} from '~/platform/kit';
import defaultPicture from '../assets/images/default-profile-picture.png';
import { ext } from '../const';

interface StatusEntry {
  icon?: string | null;
}

export interface ProfileImageProps {
  /** Address of the photo; the default picture stands in for an empty one. */
  uri?: string;
  /** The diameter. */
  imageHeight: number;
  /**
   * Shows the camera sign only; a press has to be handled by the component around it.
   */
  isEditable?: boolean;
  /**
   * Goes before `isEditable`: the spinner takes the place of the camera sign.
   */
  isLoading?: boolean;
  /** The member's statuses, such as those of the customer relationship. */
  userStatus?: unknown;
}

/**
 * Measured from the photo's left and top edge and independent of `imageHeight`. With a badge of 35
 * the far edge lies at 85 + 35 = 120, the same sum that gives the box of further badges its
 * height.
 */
const BADGE_OFFSET = 85;
const BADGE = { minWidth: 35, minHeight: 35, borderRadius: 17, borderWidth: 2 };
/** Keeps the sign legible on any photo. */
const OVERLAY = { width: 44, height: 44, borderRadius: 22 };
/**
 * With a border of 2 on both sides this makes 34, which is within the badge's minimum of 35, so
 * the icon doesn't stretch the circle.
 */
const BADGE_ICON = { width: 30, height: 30 };
/**
 * Taken out of the layout, so the photo stays where it is with or without a badge.
 */
const OVER_PHOTO = { position: 'absolute', left: BADGE_OFFSET, top: BADGE_OFFSET };
/** Further rows stand above the first. */
const BESIDE_PHOTO = {
  height: BADGE_OFFSET + BADGE.minHeight,
  flexWrap: 'wrap-reverse',
  alignContent: 'flex-start',
};

/**
 * Anything but a list gives no badges. An empty list adds nothing in `flatMap`, which drops null
 * entries and missing or empty icons: `[{ icon: 'a' }, null, { icon: '' }]` gives `['a']`.
 */
function filterEmptyStatusIcons(userStatus: unknown): string[] {
  if (!Array.isArray(userStatus)) return [];
  return userStatus.flatMap((status: StatusEntry | null) => status?.icon || []);
}

const StatusImage = ({ icon, color, style }: { icon: string; color: string; style?: Style }) => (
  <View
    styleName="center"
    style={[BADGE, { borderColor: color, backgroundColor: color, overflow: 'hidden' }, style]}
  >
    <Image source={{ uri: icon }} resizeMode="contain" style={BADGE_ICON} />
  </View>
);

function ProfileImageView({
  uri,
  imageHeight,
  isEditable = false,
  isLoading = false,
  userStatus,
  style: { editIcon, featuredColor, overlayColor },
}: ProfileImageProps & { style: Style }) {
  // Icons a, b and c put a over the photo and b and c beside it. Without icons `firstStatus` is
  // undefined and the rest is an empty list.
  const [firstStatus, ...otherStatuses] = filterEmptyStatusIcons(userStatus);
  const circle = { width: imageHeight, height: imageHeight, borderRadius: imageHeight / 2 };
  return (
    <View styleName="horizontal h-center">
      <View styleName="flexible" style={{ height: imageHeight }} />
      <View>
        <ImageBackground
          source={uri ? { uri } : defaultPicture}
          placeholderSource={defaultPicture}
          styleName="center"
          style={[circle, { overflow: 'hidden', backgroundColor: overlayColor }]}
        >
          {isLoading || isEditable ? (
            <View
              styleName="center"
              style={[OVERLAY, { backgroundColor: changeColorAlpha(overlayColor, 0.8) }]}
            >
              {isLoading ? (
                <Spinner size="small" color={featuredColor} />
              ) : (
                <Icon name="take-a-photo" style={uri ? editIcon : undefined} />
              )}
            </View>
          ) : null}
        </ImageBackground>
        {firstStatus ? (
          <StatusImage icon={firstStatus} color={overlayColor} style={OVER_PHOTO} />
        ) : null}
      </View>
      <View
        styleName="flexible horizontal"
        style={otherStatuses.length > 0 ? BESIDE_PHOTO : { height: imageHeight }}
      >
        {otherStatuses.map((icon) => (
          <StatusImage key={icon} icon={icon} color={overlayColor} />
        ))}
      </View>
    </View>
  );
}

/** The member's photo in a circle, with the badges of their statuses. */
export const ProfileImage = connectStyle(ext('ProfileImage'))(ProfileImageView);
