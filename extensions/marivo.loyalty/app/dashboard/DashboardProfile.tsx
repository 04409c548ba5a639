import { ProfileImage } from '~/extensions/marivo.auth/app/components/ProfileImage';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { describeIcon, Touchable, View } from '~/platform/kit';
import { ext } from '../const';
import { PelnaProfile } from './PelnaProfile';
import { ProfileComponent } from './ProfileComponent';
import type { Dashboard } from './useDashboard';

const openActivityFeed = () => navigateTo(ext('ActivityFeedScreen'));

/** The member, as large as the dashboard's menu item wants it. */
export function DashboardProfile({ data, layout, actions: { openAccountScreen } }: Dashboard) {
  const { appSettings, loyaltyExtensionSettings, user, userStatus } = data;
  const renderImage = (imageHeight: number, shownStatus?: typeof userStatus) =>
    appSettings.enable_profile_picture ? (
      <View styleName="md-gutter-vertical">
        <Touchable
          accessibilityRole="link"
          accessibilityLabel={describeIcon('user-profile')}
          onPress={openAccountScreen}
        >
          <ProfileImage
            uri={user?.photos?.[0]?.photo_url}
            imageHeight={imageHeight}
            userStatus={loyaltyExtensionSettings.hide_user_profile_status ? undefined : shownStatus}
          />
        </Touchable>
      </View>
    ) : null;

  if (!user) return null;
  const links = { openAccountScreen, openActivityFeedModal: openActivityFeed };
  if (layout.profileComponentLayout === 'big') {
    return <ProfileComponent {...links} renderProfileImage={() => renderImage(120, userStatus)} />;
  }
  if (layout.profileComponentLayout === 'small') {
    return <PelnaProfile {...links} renderProfileImage={() => renderImage(85)} />;
  }
  return null;
}
