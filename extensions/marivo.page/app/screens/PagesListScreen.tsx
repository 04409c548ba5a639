/*
 * Lists the pages of one group behind a login and opens the tapped one in PageScreen. The group id
 * from the route runs through everything: it selects the list in the store, goes into the request,
 * and is handed on as collectionKey so that PageScreen looks the page up in the same list. Without
 * a group id, the pages that belong to no group are shown.
 */
import { useCallback, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { PelnaIcon } from '~/extensions/marivo.pelnova/app/components/PelnaIcon';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import {
  getRouteParams,
  navigateTo,
} from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import {
  connectStyle,
  Divider,
  EmptyStateView,
  PlainList,
  RefreshControl,
  Screen,
  type Style,
  Text,
  Touchable,
  View,
} from '~/platform/kit';
import { getListState, isBusy, isError } from '~/platform/resource-store';
import { ext } from '../const';
import { fetchAppPages } from '../state/actions';
import { getPages } from '../state/selectors';

function PagesListScreenView({ style, ...props }: ScreenProps & { style: Style }) {
  const dispatch = useAppDispatch();
  const { groupId = '' } = getRouteParams<{ groupId?: string }>(props);
  const pages = useSelector((state) => getPages(state, groupId));
  // The identity of load changes with the group, which makes the effect below fetch again when the
  // route names another one. The same function serves the retry button and the pull to refresh.
  const load = useCallback(() => dispatch(fetchAppPages(groupId)), [dispatch, groupId]);

  // The list is fetched at each mount, whether or not the stored one has expired. The braces keep
  // the promise from being returned, as React would take a returned value for a cleanup function.
  useEffect(() => {
    load();
  }, [load]);

  const drawEmptyState = () => {
    const state = getListState(pages);
    // Nothing is drawn in the list while it loads, since the refresh control already spins through
    // isBusy.
    if (state === 'loading') return null;
    if (state === 'failed') {
      const message = I18n.t(ext('pagesListScreen.dataFetchErrorMessage'));
      return <LoadFailedView message={message} onRetry={load} style={style.emptyState} />;
    }
    const message = I18n.t(ext('pagesListScreen.dataNotAvailable'));
    return <EmptyStateView icon="error" message={message} style={style.emptyState} />;
  };
  return (
    <Screen>
      <PlainList
        data={pages}
        hasFailed={isError(pages)}
        initialNumToRender={20}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item: { id, name = '', subtitle = '' } }) => (
          <Touchable
            accessibilityRole="button"
            style={style.itemContainer}
            onPress={() => navigateTo(ext('PageScreen'), { pageId: id, collectionKey: groupId })}
          >
            <View styleName="flexible">
              <Text styleName="bold" style={style.title}>
                {name}
              </Text>
              <Text style={style.subtitle}>{subtitle}</Text>
            </View>
            <PelnaIcon defaultIcon="right-arrow" />
          </Touchable>
        )}
        ListEmptyComponent={drawEmptyState()}
        ListFooterComponent={<Divider styleName="lg-gutter-bottom" />}
        refreshControl={
          <RefreshControl
            refreshing={isBusy(pages)}
            onRefresh={load}
            style={style.refreshControl}
          />
        }
        style={style.listStyle}
      />
    </Screen>
  );
}

/** The pages of a group. */
export const PagesListScreen = loginRequired(
  connectStyle(ext('PagesListScreen'))(PagesListScreenView),
);
