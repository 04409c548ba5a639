/*
 * Shows the first page of a category and, below it, the entries nested in the page's own shortcut.
 * usePages reads the collection from the store and reloads it on a visit when it is due; the
 * resulting page and load state then drive the header options, the status bar and the choice
 * between spinner, content and failure views. Nested entries stay reachable when there is no page,
 * so a missing category or a failed request does not close off the menu.
 */
import { useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { LoadFailedRow } from '~/extensions/trellik.application/app/components/LoadFailedRow';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { ext as application } from '~/extensions/trellik.application/app/const';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { animateLayout } from '~/extensions/trellik.layouts/app/services/animateLayout';
import { StatusBarSwitch } from '~/extensions/trellik.layouts/app/services/StatusBarSwitch';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import {
  Divider,
  EmptyStateView,
  Screen,
  ScrollView,
  type ScrollViewProps,
  Spinner,
  type Style,
} from '~/platform/kit';
import {
  find,
  getCollection,
  getListState,
  isError,
  isInitialized,
  shouldRefresh,
} from '~/platform/resource-store';
import { ChildShortcuts } from '../components/ChildShortcuts';
import { PageContent } from '../components/PageContent';
import { PAGE_SCHEMA } from '../const';
import { getAllPages } from '../state/reducer';
import type { PageItem } from '../state/types';
import { getHeaderOptions } from './getHeaderOptions';

/**
 * The focus flag starts loading and steers the status bar, so the screen needs a wrapper that
 * supplies it, as CategoryPage does.
 */
interface Props extends ScreenProps {
  /** With the visible entries only. */
  shortcut: Shortcut;
  navigationBarImage?: string;
  backgroundImageEnabledFirstScreen?: boolean;
  showTitle?: boolean;
  fitContainer?: boolean;
  isFocused: boolean;
  title?: string;
  style: Style;
}

/** The pages of a category, and what loads them. */
function usePages(categoryId: string | undefined, isFocused: boolean) {
  const dispatch = useAppDispatch();
  const pages = useSelector((state: unknown) =>
    getCollection<PageItem>(getAllPages(state)[categoryId ?? ''], state),
  );
  const load = useCallback(() => {
    // Without a category there is nothing to ask for, so both a visit and a retry end here.
    if (!categoryId) return;
    const query = { 'filter[categories]': categoryId };
    // A failure shows in the collection.
    afterInteractions(() => dispatch(find(PAGE_SCHEMA, '', { query })).catch(() => undefined));
  }, [dispatch, categoryId]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a tab stays open, so each visit looks
  useEffect(() => {
    // Checked when the focus changes. With pages among the dependencies, each change of the
    // collection would run the check again, and a request could follow its own result.
    if (isFocused && shouldRefresh(pages)) load();
  }, [isFocused]);
  return { pages, load };
}

const Placeholder = ({
  pages,
  load,
  hasCategory,
}: ReturnType<typeof usePages> & { hasCategory: boolean }) => {
  // Offers no retry, because load does nothing without a category.
  if (!hasCategory) {
    const message = I18n.t(application('preview.noContentErrorMessage'));
    return <EmptyStateView icon="error" message={message} styleName="wide-subtitle" />;
  }
  // An error leaves the message undefined and sets isEmpty to false; a collection without an error
  // gets the text for empty ones.
  const isEmpty = !isError(pages);
  const message = isEmpty ? I18n.t(application('emptyCollectionErrorMessage')) : undefined;
  return <LoadFailedView {...{ isEmpty, message }} onRetry={load} styleName="wide-subtitle" />;
};

/** A page of the content service, followed by the menu entries inside its own one. */
export function PageScreen(props: Props) {
  const { navigation, route, shortcut, isFocused, title: shareTitle = '' } = props;
  const { screenSettings = {} } = getRouteParams(props);
  const categoryId: string | undefined = shortcut.settings?.parentCategory?.id;
  const isClear = screenSettings.navigationBarStyle === 'clear';
  const { pages, load } = usePages(categoryId, isFocused);
  // Undefined until a page has arrived; any further pages of the category are ignored.
  const [page] = pages;
  const isLoaded = isInitialized(pages);

  const { navigationBarImage, backgroundImageEnabledFirstScreen, showTitle, fitContainer } = props;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the header follows the page alone
  useLayoutEffect(() => {
    // While the first load runs, only the clear style matters: its header stays hidden until the
    // page is known, any other is shown at once. Without a category no load will come, so the full
    // options are set straight away.
    if (categoryId && !isLoaded) {
      navigation.setOptions({ headerShown: !isClear });
      return;
    }
    animateLayout();
    const settings = {
      backgroundImage: navigationBarImage,
      backgroundImageEnabledFirstScreen,
      fitContainer,
      showTitle,
    };
    // The title in the header is left empty unless showTitle is on; shareTitle is passed on either
    // way.
    const title = showTitle ? (shortcut.title ?? '') : '';
    navigation.setOptions(getHeaderOptions({ page, isClear, title, shareTitle, settings }));
  }, [page, isLoaded]);

  // The initialiser function creates one switch per mounted screen; a plain new expression as the
  // argument would build another on each render.
  const [statusBar] = useState(() => new StatusBarSwitch());
  // False until the page is loaded, as its picture is not known before. Until then neither focus
  // nor scrolling touches the status bar.
  const hasPictureUnderBar = isClear && Boolean(page?.image);
  useEffect(() => {
    if (hasPictureUnderBar) statusBar.update(isFocused);
  }, [statusBar, hasPictureUnderBar, isFocused]);
  // Has a cleanup only, which runs on unmount because the switch never changes.
  useEffect(() => () => statusBar.release(), [statusBar]);
  const handleScroll: ScrollViewProps['onScroll'] = ({ nativeEvent }) => {
    if (hasPictureUnderBar) statusBar.scrolled(nativeEvent.contentOffset.y);
  };

  const hasChildren = Boolean(shortcut.children?.length);
  const children = hasChildren ? (
    <ChildShortcuts navigation={navigation} route={route} shortcut={shortcut} />
  ) : null;
  // Counts a missing category like a failed or empty list, as none of them will bring a page by
  // itself.
  const hasNoPage = !categoryId || ['failed', 'empty'].includes(getListState(pages));

  // Called as a plain function. Used as a component it would be a new type on each render, and
  // React would remount the scroll view and lose its position.
  function renderContent() {
    // A failed load with nested entries shows the retry row above them, an empty category shows
    // the entries alone, and without entries the placeholder takes the whole place.
    if (hasNoPage) {
      return children ? (
        <ScrollView>
          {isError(pages) ? <LoadFailedRow onRetry={load} /> : null}
          {children}
        </ScrollView>
      ) : (
        <Placeholder pages={pages} load={load} hasCategory={Boolean(categoryId)} />
      );
    }
    // Neither failed nor empty, so the page is still on its way; the nested entries wait for it,
    // too.
    if (!page) return <Spinner styleName="lg-gutter-top" />;
    return (
      <ScrollView onScroll={handleScroll}>
        <PageContent
          navigation={navigation}
          isUnderHeader={isClear}
          page={page}
          imageSize={screenSettings.imageSize}
        />
        {children ? <Divider /> : null}
        {children}
      </ScrollView>
    );
  }
  return <Screen styleName="paper">{renderContent()}</Screen>;
}
