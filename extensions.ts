import * as marivoAppstoreRatings from '~/extensions/marivo.appstore-ratings/app';
import * as marivoAuth from '~/extensions/marivo.auth/app';
import * as marivoVastane from '~/extensions/marivo.vastane/app';
import * as marivoCamera from '~/extensions/marivo.camera/app';
import * as marivoCms from '~/extensions/marivo.cms/app';
import * as marivoCoreUi from '~/extensions/marivo.core-ui/app';
import * as marivoFacebook from '~/extensions/marivo.facebook/app';
import * as marivoFbnewsfeed from '~/extensions/marivo.fbnewsfeed/app';
import * as marivoFirebase from '~/extensions/marivo.firebase/app';
import * as marivoFormBuilder from '~/extensions/marivo.form-builder/app';
import * as marivoGoogleSignin from '~/extensions/marivo.google-signin/app';
import * as marivoPelnova from '~/extensions/marivo.pelnova/app';
import * as marivoInvoice from '~/extensions/marivo.invoice/app';
import * as marivoLicense from '~/extensions/marivo.license/app';
import * as marivoLocations from '~/extensions/marivo.locations/app';
import * as marivoLoyalty from '~/extensions/marivo.loyalty/app';
import * as marivoMessagingCenter from '~/extensions/marivo.messaging-center/app';
import * as marivoPage from '~/extensions/marivo.page/app';
import * as marivoPoll from '~/extensions/marivo.poll/app';
import * as marivoRatings from '~/extensions/marivo.ratings/app';
import * as trellikAbout from '~/extensions/trellik.about/app';
import * as trellikAnalytics from '~/extensions/trellik.analytics/app';
import * as trellikApplication from '~/extensions/trellik.application/app';
import * as trellikBooks from '~/extensions/trellik.books/app';
import * as trellikCms from '~/extensions/trellik.cms/app';
import * as trellikCodePush from '~/extensions/trellik.code-push/app';
import * as trellikEvents from '~/extensions/trellik.events/app';
import * as trellikFavorites from '~/extensions/trellik.favorites/app';
import * as trellikFlurryAnalytics from '~/extensions/trellik.flurry-analytics/app';
import * as trellikFonts from '~/extensions/trellik.fonts/app';
import * as trellikI18n from '~/extensions/trellik.i18n/app';
import * as trellikLayouts from '~/extensions/trellik.layouts/app';
import * as trellikMenu from '~/extensions/trellik.menu/app';
import * as trellikNavigation from '~/extensions/trellik.navigation/app';
import * as trellikPage from '~/extensions/trellik.page/app';
import * as trellikPermissions from '~/extensions/trellik.permissions/app';
import * as trellikPersist from '~/extensions/trellik.persist/app';
import * as trellikPhotos from '~/extensions/trellik.photos/app';
import * as trellikPlaces from '~/extensions/trellik.places/app';
import * as trellikProducts from '~/extensions/trellik.products/app';
import * as trellikState from '~/extensions/trellik.state/app';
import * as trellikRssVideos from '~/extensions/trellik.rss-videos/app';
import * as trellikRss from '~/extensions/trellik.rss/app';
import * as trellikSubNavigation from '~/extensions/trellik.sub-navigation/app';
import * as trellikTheme from '~/extensions/trellik.theme/app';
import * as trellikVideo from '~/extensions/trellik.video/app';
import * as trellikWebView from '~/extensions/trellik.web-view/app';
import type { Registry } from '~/platform/app-builder';

/**
 * Every feature of the app. The order is the order in which the roots load and
 * in which equal priorities run.
 */
export const extensions: Registry = {
  'marivo.appstore-ratings': marivoAppstoreRatings,
  'marivo.auth': marivoAuth,
  'marivo.vastane': marivoVastane,
  'marivo.camera': marivoCamera,
  'marivo.cms': marivoCms,
  'marivo.core-ui': marivoCoreUi,
  'marivo.facebook': marivoFacebook,
  'marivo.fbnewsfeed': marivoFbnewsfeed,
  'marivo.firebase': marivoFirebase,
  'marivo.form-builder': marivoFormBuilder,
  'marivo.google-signin': marivoGoogleSignin,
  'marivo.pelnova': marivoPelnova,
  'marivo.invoice': marivoInvoice,
  'marivo.license': marivoLicense,
  'marivo.locations': marivoLocations,
  'marivo.loyalty': marivoLoyalty,
  'marivo.messaging-center': marivoMessagingCenter,
  'marivo.page': marivoPage,
  'marivo.poll': marivoPoll,
  'marivo.ratings': marivoRatings,
  'trellik.about': trellikAbout,
  'trellik.analytics': trellikAnalytics,
  'trellik.application': trellikApplication,
  'trellik.books': trellikBooks,
  'trellik.cms': trellikCms,
  'trellik.code-push': trellikCodePush,
  'trellik.events': trellikEvents,
  'trellik.favorites': trellikFavorites,
  'trellik.flurry-analytics': trellikFlurryAnalytics,
  'trellik.fonts': trellikFonts,
  'trellik.i18n': trellikI18n,
  'trellik.layouts': trellikLayouts,
  'trellik.menu': trellikMenu,
  'trellik.navigation': trellikNavigation,
  'trellik.page': trellikPage,
  'trellik.permissions': trellikPermissions,
  'trellik.persist': trellikPersist,
  'trellik.photos': trellikPhotos,
  'trellik.places': trellikPlaces,
  'trellik.products': trellikProducts,
  'trellik.state': trellikState,
  'trellik.rss-videos': trellikRssVideos,
  'trellik.rss': trellikRss,
  'trellik.sub-navigation': trellikSubNavigation,
  'trellik.theme': trellikTheme,
  'trellik.video': trellikVideo,
  'trellik.web-view': trellikWebView,
};
