/*
 * Loads the polls and lists them under a caption, and a press on a row opens the detail screen.
 * Loading, failure and the list exclude each other as whole screens. The retry button and pulling
 * the list down call the same reload.
 */
import { useSelector } from 'react-redux';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { isCollectionValid } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import { LoadingScreen } from '~/extensions/trellik.application/app/components/LoadingScreen';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import {
  Caption,
  connectStyle,
  Divider,
  EmptyStateView,
  PlainList,
  RowLine,
  Screen,
  type Style,
  Text,
} from '~/platform/kit';
import { PollRow } from '../components/PollRow';
import { ext } from '../const';
import { useLoad } from '../services/useLoad';
import { fetchPolls } from '../state/actions';
import { getPolls } from '../state/selectors';
import type { Poll } from '../state/types';

/**
 * Hands over the whole poll, not just its id, so the detail screen has something to draw without
 * searching the list.
 */
const openPoll = (poll: Poll) => navigateTo(ext('PollDetailScreen'), { poll });
/**
 * Defined outside the component, so the list gets the same function at each render.
 */
const renderRow = ({ item }: { item: Poll }) => <PollRow poll={item} onPress={openPoll} />;

function PollListScreenView({ style }: { style: Style }) {
  const polls = useSelector(getPolls);
  const { isLoading, errorMessage, reload } = useLoad(getPolls, fetchPolls);

  if (isLoading) return <LoadingScreen />;
  // An error hides the list even when the store still holds polls from an earlier load. Without an
  // error text the general placeholder explains the empty screen.
  if (errorMessage || !isCollectionValid(polls)) {
    return (
      <Screen>
        <EmptyStateView
          icon="refresh"
          message={errorMessage || I18n.t(ext('pollDetailScreen.defaultPlaceholderMessage'))}
        />
        <PelnaButton fullWidth buttonStyle={style.retryButton} onPress={reload}>
          <Text>{I18n.t(ext('pollDetailScreen.placeholderRetryButtonTitle'))}</Text>
        </PelnaButton>
      </Screen>
    );
  }
  // The list's own refresh indicator is fixed at false, so it does not keep turning after a pull.
  // Progress shows only through isLoading above.
  return (
    <Screen>
      <PlainList
        data={polls}
        renderItem={renderRow}
        keyExtractor={({ id }) => id}
        ItemSeparatorComponent={RowLine}
        ListHeaderComponent={
          <Divider styleName="section-header">
            <Caption>{I18n.t(ext('pollListScreen.pollListCaption'))}</Caption>
          </Divider>
        }
        onRefresh={reload}
        refreshing={false}
      />
    </Screen>
  );
}

/** The polls that the club asks its members. */
export const PollListScreen = loginRequired(
  connectStyle(ext('PollListScreen'))(PollListScreenView),
);
