/*
 * Chooses between two drawings of the member and supplies both with the same links and a function
 * that draws the photo. The photo is built here because its size and its statuses depend on the
 * layout, while the chosen component decides where it stands.
 */
import { ProfileImage } from '~/extensions/marivo.auth/app/components/ProfileImage';
import type { UserStatusItem } from '~/extensions/marivo.auth/app/services/pointsAccount';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { describeIcon, Touchable, View } from '~/platform/kit';
import { ext } from '../const';
import { PelnaProfile } from './PelnaProfile';
import { ProfileComponent } from './ProfileComponent';

interface Props {
  /** "big", "small" or none. */
  layout: string;
  user: UserRecord;
  userStatus: UserStatusItem[];
  showsPicture: boolean;
  showsStatus: boolean;
  openAccountScreen: () => void;
}

const openActivityFeed = () => navigateTo(ext('ActivityFeedScreen'));

/** The member, as large as the dashboard's menu item wants it. */
export function DashboardProfile({
  layout,
  user,
  userStatus,
  showsPicture,
  showsStatus,
  openAccountScreen,
}: Props) {
  // Gives null when pictures are switched off, so the layouts can call it without asking. Statuses
  // appear on the photo only if the layout passes them and `showsStatus` is set.
  const renderImage = (imageHeight: number, shownStatus?: UserStatusItem[]) =>
    showsPicture ? (
      <View styleName="md-gutter-vertical">
        <Touchable
          accessibilityRole="link"
          accessibilityLabel={describeIcon('user-profile')}
          onPress={openAccountScreen}
        >
          <ProfileImage
            uri={user.photos?.[0]?.photo_url}
            imageHeight={imageHeight}
            userStatus={showsStatus ? shownStatus : undefined}
          />
        </Touchable>
      </View>
    ) : null;

  const links = { openAccountScreen, openActivityFeedModal: openActivityFeed };
  if (layout === 'big') {
    return <ProfileComponent {...links} renderProfileImage={() => renderImage(120, userStatus)} />;
  }
  // The photo is 85 high here instead of 120 and gets no statuses, as `PelnaProfile` draws them as
  // badges beside the points.
  if (layout === 'small') {
    return <PelnaProfile {...links} renderProfileImage={() => renderImage(85)} />;
  }
  return null;
}
