import { BannerSwiper } from '~/extensions/marivo.pelnova/app/components/BannerSwiper';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { Divider, Text, Touchable, View } from '~/platform/kit';
import { ext } from '../const';
import { BountyList } from '../rewards/lists/BountyList';
import { ShopCustomerRelationshipList } from '../shops/ShopCustomerRelationshipList';
import { fetchBounties, fetchFilteredBounties } from '../state/actions';
import { getBounties, getFilteredBounties } from '../state/selectors';
import { ContestList } from '../sweepstakes/ContestList';
import { DashboardHelpTable, DashboardHelpText } from './DashboardHelp';
import { DashboardLink } from './DashboardLink';
import { DashboardProfile } from './DashboardProfile';
import { ListCaption } from './ListCaption';
import { getLoyaltyComponent } from './slots';
import type { DrawEntry } from './types';
import { UserStatus } from './UserStatus';

const BANNER_MARGIN = 15;

const openPointExpiration = () => navigateTo(ext('PointExpirationScreen'));
const openActivityFeed = () => navigateTo(ext('ActivityFeedScreen'));

const gutter = (size: string) => () => <View styleName={`${size}-gutter-top`} />;

/** What the dashboard shows beside the ways to collect points, by its names in the backend's order. */
export const content: Record<string, DrawEntry> = {
  appBanner: ({ data: { bannerData } }) =>
    Boolean(bannerData?.slides?.length) && (
      <View styleName="md-gutter-top">
        <BannerSwiper bannerData={bannerData} horizontalOffset={BANNER_MARGIN} />
      </View>
    ),
  userProfile: ({ data, layout, actions }) =>
    data.user && (
      <DashboardProfile
        layout={layout.profileComponentLayout}
        user={data.user}
        userStatus={data.userStatus}
        showsPicture={Boolean(data.appSettings.enable_profile_picture)}
        showsStatus={!data.loyaltyExtensionSettings.hide_user_profile_status}
        openAccountScreen={actions.openAccountScreen}
      />
    ),
  userStatus: () => <UserStatus />,

  bountyList: ({ layout: { newBountyLayout }, switches }, props) => {
    if (!switches.showBountyList) return null;
    const source = props.filters?.length
      ? { fetchBounties: fetchFilteredBounties, getBounties: getFilteredBounties }
      : { fetchBounties, getBounties };
    return (
      <BountyList
        {...props}
        {...source}
        newBountyLayout={newBountyLayout}
        renderListHeaderComponent={
          <ListCaption text="loyaltyScreen.bountyCaption" newBountyLayout={newBountyLayout} />
        }
      />
    );
  },

  contestList: ({ layout: { newBountyLayout }, switches }) =>
    switches.showContestList && (
      <ContestList
        fetchContests={fetchBounties}
        getContests={getBounties}
        newBountyLayout={newBountyLayout}
        renderListHeaderComponent={
          <ListCaption text="loyaltyScreen.contestCaption" newBountyLayout={newBountyLayout} />
        }
      />
    ),

  helpSection: ({ data: { appSettings, loyaltyExtensionSettings }, layout }) =>
    layout.newHelpSectionLayout === 'no' ? (
      <DashboardHelpText
        header={appSettings.loyalty_help_section_header}
        text={appSettings.loyalty_help_section_text}
      />
    ) : (
      <DashboardHelpTable {...loyaltyExtensionSettings.help_section_json} />
    ),

  shopCustomerRelationshipList: ({ switches }) =>
    switches.locationPointPoolEnabled &&
    switches.showShopCustomerRelationshipList && <ShopCustomerRelationshipList />,

  customLoyaltyComponent: ({ actions: { openCongratsModal, refreshLoyaltyContent } }) => {
    const Component = getLoyaltyComponent();
    return Component && <Component {...{ openCongratsModal, refreshLoyaltyContent }} />;
  },

  pointsExpiryScreen: ({ style }) => (
    <DashboardLink
      text="expiringPoints.expireViewButtonText"
      onPress={openPointExpiration}
      style={style}
    />
  ),

  dashboardButton: ({ data, actions, style }) =>
    data.isManager && (
      <DashboardLink
        text="dashboardViewButtonText"
        onPress={actions.openWebDashboard}
        style={style}
      />
    ),

  activityFeed: ({ data, layout, switches }) =>
    switches.showActivityFeed &&
    layout.activityFeedLocation === 'loyalty' &&
    (switches.hasServerOrder || !data.hasActivityFeedScreen) && (
      <Touchable accessibilityRole="link" onPress={openActivityFeed} testID="loyalty.bottom">
        <Divider styleName="line" />
        <View styleName="center lg-gutter-bottom lg-gutter-top">
          <Text styleName="h-center">{I18n.t(ext('activityFeedCaption'))}</Text>
        </View>
      </Touchable>
    ),

  smGutter: gutter('sm'),
  mdGutter: gutter('md'),
  lgGutter: gutter('lg'),
  divider: () => <Divider styleName="line" />,
};
