/*
 * Lists the inbox and lets the member delete rows one at a time, or all of them from the header.
 * The rows come from a local copy of the inbox in the store, so a deleted row can vanish before
 * the store knows of it. The copy is renewed when the ids in the store change or when a deletion
 * has failed. Opening the list loads the messages and asks for them to be marked as read, and
 * pulling it down loads them again.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { RefreshControl } from '~/extensions/marivo.core-ui/app/components/RefreshControl';
import { GenericNavigationBarItem } from '~/extensions/marivo.pelnova/app/components/GenericNavigationBarItem';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Alert, EmptyStateView, getTestProps, PlainList, RowLine, Screen } from '~/platform/kit';
import { getListState, isBusy, isError } from '~/platform/resource-store';
import { MessageListItem } from '../components/MessageListItem';
import { ext } from '../const';
import { archiveMessages } from '../services/archiveMessages';
import { fetchMessages, readAllMessages } from '../state/actions';
import { getMessages, getMessagesStatus } from '../state/selectors';
import type { InboxMessage } from '../state/types';

const text = textsOf(ext('messageListScreen'));

/**
 * One shared array, so that a missing inbox gives the same reference in every render.
 */
const NO_MESSAGES: InboxMessage[] = [];

function MessageListView({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  const inbox = useSelector(getMessages) ?? NO_MESSAGES;
  const status = useSelector(getMessagesStatus);
  const isLoading = isBusy(status);
  // The rows on the screen. With 1, 2 and 3 in the store, hiding 2 leaves 1 and 3 here. A reload
  // that still answers 1, 2, 3 changes nothing, while 1, 3 or 1, 2, 3, 4 makes the effect below
  // copy the inbox again.
  const [data, setData] = useState(inbox);
  // Gives callbacks that are created only once the newest inbox. Without it, restore would keep
  // the one of the first render.
  const latest = useRef(inbox);
  latest.current = inbox;

  useEffect(() => {
    dispatch(fetchMessages());
    dispatch(readAllMessages());
  }, [dispatch]);

  // Rows that the member has just deleted must not come back with an equal answer.
  const ids = inbox.map(({ id }) => id).join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: only other messages count.
  useEffect(() => setData(latest.current), [ids]);

  useEffect(() => {
    const deleteAll = async () => {
      // On false, archiveMessages has already told the member, so nothing more happens here. After
      // a success the rows go when the reload changes the ids in the store.
      if (await dispatch(archiveMessages())) dispatch(fetchMessages());
    };
    const confirmDeletion = () =>
      Alert.alert(text('deleteAlertTitle'), text('deleteAlertMessage'), [
        { text: text('deleteAlertButtonCancel'), style: 'cancel' },
        { text: text('deleteAlertButtonConfirm'), style: 'destructive', onPress: deleteAll },
      ]);
    navigation.setOptions({
      // The button is wider than the place that headers keep free beside a title.
      headerTitleContainerStyle: { maxWidth: '50%' },
      headerRight: () => (
        <GenericNavigationBarItem
          nodeName="TextNode"
          text={text('deleteAllButtonText')}
          action={{ handler: confirmDeletion }}
        />
      ),
    });
  }, [navigation, dispatch]);

  const reload = () => dispatch(fetchMessages());
  // Brings back whatever the store still holds, not just the row whose deletion failed.
  const restore = useCallback(() => setData(latest.current), []);
  const hide = useCallback(
    (item: InboxMessage) => setData((shown) => shown.filter(({ id }) => id !== item.id)),
    [],
  );

  // Judged by the rows on the screen, so it also serves when the last row has just been hidden.
  const renderEmptyInbox = () =>
    getListState(status, data) === 'failed' ? (
      <LoadFailedView onRetry={reload} />
    ) : (
      <EmptyStateView icon="notifications" message={I18n.t(ext('noMessagesPlaceholderText'))} />
    );

  return (
    <Screen {...getTestProps('screen.MessageList')}>
      <PlainList
        data={data}
        hasFailed={isError(status)}
        keyExtractor={({ id }: InboxMessage) => String(id)}
        renderItem={({ item }: { item: InboxMessage }) => (
          <MessageListItem item={item} onDeletePress={hide} onDeleteFailed={restore} />
        )}
        ItemSeparatorComponent={RowLine}
        ListEmptyComponent={isLoading ? null : renderEmptyInbox()}
        refreshControl={<RefreshControl refreshing={isLoading} onRefresh={reload} />}
      />
    </Screen>
  );
}

export const MessageList = loginRequired(MessageListView);
