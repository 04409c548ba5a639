/*
 * Shows one inbox message in full, with its title, text and date, and a button where it leads to
 * another screen. The message comes either whole in the route or as an id that is looked up in the
 * inbox of the store. An id also makes the screen load the inbox and ask for all messages to be
 * marked as read. As long as the id has no match, MissingMessage follows the loading status with a
 * spinner, a retry or an empty state. Once a message is there, its display is reported a single
 * time.
 */
import dayjs from 'dayjs';
import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { getDateFormat } from '~/extensions/marivo.pelnova/app/services/format/dateFormat';
import { getDeepLinkAction } from '~/extensions/marivo.pelnova/app/services/links/getDeepLinkAction';
import { resolveDeepLinkNavigation } from '~/extensions/marivo.pelnova/app/services/links/resolveDeepLinkNavigation';
import { markResourceSeen } from '~/extensions/marivo.pelnova/app/services/navigation/tabBadges';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { ContentUnavailable } from '~/extensions/trellik.navigation/app/components/ContentUnavailable';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import {
  Caption,
  connectStyle,
  EmptyStateView,
  getTestProps,
  Screen,
  ScrollView,
  Spinner,
  type Style,
  Title,
  View,
} from '~/platform/kit';
import { isBusy, isError, isInitialized } from '~/platform/resource-store';
import { MessageText } from '../components/MessageText';
import { ext } from '../const';
import { logMessageEvent } from '../services/logMessageEvent';
import { fetchMessages, readAllMessages } from '../state/actions';
import { getMessages, getMessagesStatus } from '../state/selectors';
import type { InboxMessage } from '../state/types';

const MAX_LINK_LENGTH = 50;

/** The message's target, which can refer back to the message. */
function getTarget({ message }: InboxMessage) {
  const payload = message.metadata?.notification_data;
  if (!payload) return undefined;
  // The payload's own id wins over that of the message, and an empty one counts as absent.
  const id = payload.server_message_id || message.message_id || '';
  const target = getDeepLinkAction({ ...payload, server_message_id: id });
  // An empty action leads nowhere, and one that names this very screen would only open the message
  // again, so neither gets a button.
  const isOpenable = Object.keys(target).length > 0 && target.screen !== ext('MessageDetailScreen');
  return isOpenable ? target : undefined;
}

/**
 * Either field is enough to show a message. With neither there is nothing to show and nothing to
 * wait for.
 */
interface Params {
  message?: InboxMessage;
  serverMessageId?: string;
}

/** The message of the route, or the one in the inbox that a link names. */
function useMessage(props: ScreenProps): InboxMessage | undefined {
  const { message, serverMessageId = '' } = getRouteParams<Params>(props);
  const dispatch = useAppDispatch();
  const inbox = useSelector(getMessages);
  useEffect(() => {
    // Without an id nothing is requested here, and a message from the route is shown just as it
    // was handed over.
    if (!serverMessageId) return;
    dispatch(fetchMessages());
    dispatch(readAllMessages());
    markResourceSeen('messages');
  }, [dispatch, serverMessageId]);
  // The message of the route wins, even when an id came with it. The lookup runs on every render,
  // so the entry turns up as soon as the load has filled the inbox.
  return message ?? inbox?.find((entry) => entry.message.message_id === serverMessageId);
}

function MissingMessage() {
  const dispatch = useAppDispatch();
  const status = useSelector(getMessagesStatus);
  // What an earlier load has brought says nothing before the new one has begun.
  const [hasBegun, setHasBegun] = useState(false);
  // React runs the effects of a child before those of its parent, but renders the new state only
  // after both. When the screen opens, the next render therefore comes after useMessage has
  // dispatched its load.
  useEffect(() => setHasBegun(true), []);
  const hasLoaded = hasBegun && isInitialized(status) && !isBusy(status);
  if (hasLoaded && isError(status)) {
    return <LoadFailedView onRetry={() => dispatch(fetchMessages())} />;
  }
  return hasLoaded ? (
    <EmptyStateView message={I18n.t(ext('messageNotFoundOrIsEmpty'))} />
  ) : (
    <Spinner styleName="xl-gutter-top" />
  );
}

function MessageDetailScreenView({ style, ...props }: ScreenProps & { style: Style }) {
  const item = useMessage(props);
  // A ref, since setting it needs no new render. A reload can bring a new object for the same
  // message and run the effect again, but the event must go out once for each mounted screen.
  const isReported = useRef(false);
  useEffect(() => {
    if (!item || isReported.current) return;
    isReported.current = true;
    logMessageEvent({ ...item, server_message_id: item.message.message_id }, 'message_displayed');
  }, [item]);

  // Without an id no load could ever bring a message, so a spinner would turn forever. This return
  // has to stay below the hooks, which must run in every render.
  if (!item && !getRouteParams(props).serverMessageId) return <ContentUnavailable />;
  if (!item) {
    return (
      <Screen {...getTestProps('screen.MessageDetail')}>
        <MissingMessage />
      </Screen>
    );
  }
  const { title, text, sent_at: sentAt } = item.message;
  const target = getTarget(item);
  return (
    <Screen {...getTestProps('screen.MessageDetail')}>
      <ScrollView>
        <View styleName="lg-gutter">
          {title ? (
            <Title styleName="h-center md-gutter-bottom" style={style.title}>
              {title}
            </Title>
          ) : null}
          {text ? (
            <MessageText maxLinkLength={MAX_LINK_LENGTH} linkColor={style.featuredColor}>
              {text}
            </MessageText>
          ) : null}
          {sentAt ? (
            <Caption styleName="md-gutter-top">
              {dayjs(sentAt).format(getDateFormat().datetime)}
            </Caption>
          ) : null}
        </View>
        {target && (
          <PelnaButton
            styleName="general md-pelna-button"
            onPress={() => resolveDeepLinkNavigation(target)}
          >
            {I18n.t(ext('callToActionButtonText'))}
          </PelnaButton>
        )}
      </ScrollView>
    </Screen>
  );
}

export const MessageDetailScreen = loginRequired(
  connectStyle(ext('MessageDetailScreen'))(MessageDetailScreenView),
);
