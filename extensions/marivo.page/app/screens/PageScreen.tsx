/*
 * Resolves the page id from the route or the shortcut's settings, lets usePage load that page, and
 * shows one of four results: loading, login needed, missing, or the page itself. A page with a
 * file becomes a document; the others scroll and can be pulled to refresh.
 */
import { LoadingScreen } from '~/extensions/trellik.application/app/components/LoadingScreen';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import {
  connectStyle,
  EmptyStateView,
  RefreshControl,
  Screen,
  ScrollView,
  type Style,
} from '~/platform/kit';
import { PageContent } from '../components/PageContent';
import { PdfPage } from '../components/PdfPage';
import { ext } from '../const';
import { usePage } from '../services/usePage';

const text = textsOf(ext());

interface Props {
  pageId: string;
  /** The group that the page is listed in. */
  groupKey: string;
  settings: { htmlView?: string; enablePageTurnEffect?: boolean };
  style: Style;
}

function Page({ pageId, groupKey, settings, style }: Props) {
  const { htmlView, enablePageTurnEffect = false } = settings;
  // usePage decides only at its first render whether the list is due. Another id therefore needs a
  // fresh Page, which the key set in PageScreenView brings about.
  const { page, isLoading, isMissing, needsLogin, reload } = usePage(pageId, groupKey);

  if (isLoading) return <LoadingScreen />;
  // This has to come before the check for a missing page. A member-specific page whose listed
  // record is empty counts as missing too, and a logged-out member would be offered a retry that
  // can't help.
  if (needsLogin) {
    return (
      <Screen>
        <EmptyStateView icon="error" message={text('userPageNoPermissionErrorMessage')} />
      </Screen>
    );
  }
  if (isMissing) {
    return (
      <Screen>
        <EmptyStateView
          icon="refresh"
          message={text('defaultPlaceholderMessage')}
          retryButtonTitle={text('placeholderRetryButtonTitle')}
          onRetry={reload}
        />
      </Screen>
    );
  }
  // The refresh control can stay at false because reload sets isLoading, which replaces the whole
  // screen with LoadingScreen.
  return (
    <Screen>
      {page?.file ? (
        <PdfPage file={page.file} enablePageTurnEffect={enablePageTurnEffect} style={style} />
      ) : (
        <ScrollView refreshControl={<RefreshControl refreshing={false} onRefresh={reload} />}>
          <PageContent page={page ?? {}} htmlView={htmlView} style={style} />
        </ScrollView>
      )}
    </Screen>
  );
}

interface Params {
  pageId?: string;
  collectionKey?: string;
}

function PageScreenView({ style, ...props }: ScreenProps & { style: Style }) {
  const { pageId, collectionKey = '', shortcut } = getRouteParams<Params>(props);
  const settings = shortcut?.settings ?? {};
  // The setting holds a page's id, for all its name.
  const id: string = pageId || settings.greeting || '';
  // A link may ask the open screen for another page.
  return <Page key={id} pageId={id} groupKey={collectionKey} settings={settings} style={style} />;
}

/** A page that the club edits itself, or a document in its place. */
export const PageScreen = connectStyle(ext('PageScreen'))(PageScreenView);
