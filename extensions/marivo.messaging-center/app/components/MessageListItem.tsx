/*
 * Draws one inbox message as a row that opens the detail screen when pressed. Deleting works by a
 * swipe button or a screen reader action, and both run the same remove function. The row holds no
 * list state: it tells its parent through the callbacks and leaves the request to archiveMessages.
 */
import dayjs from 'dayjs';
import { memo } from 'react';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import {
  Caption,
  connectStyle,
  Icon,
  type Style,
  SwipeableRow,
  Title,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { archiveMessages } from '../services/archiveMessages';
import type { InboxMessage } from '../state/types';
import { MessageText } from './MessageText';

/**
 * The exported component is memoised and compares props shallowly, so a parent that passes new
 * callbacks on each render makes the rows draw again.
 */
interface Props {
  item: InboxMessage;
  /**
   * Called before the request goes out, so the parent can take the row away at once.
   */
  onDeletePress?(item: InboxMessage): void;
  /**
   * Called with the same item when archiving didn't succeed, so the parent can undo what it did on
   * the press.
   */
  onDeleteFailed?(item: InboxMessage): void;
  style: Style;
}

/**
 * Limits the links inside the text; the text as a whole is limited by its five lines.
 */
const MAX_LINK_LENGTH = 35;

function MessageListItemView({ item, onDeletePress, onDeleteFailed, style }: Props) {
  // Title, text and date may each be missing, and the row then leaves out that part.
  const { title, text, sent_at: sentAt } = item.message;
  const dispatch = useAppDispatch();
  const remove = async () => {
    onDeletePress?.(item);
    // Failure is read from a falsy result, not from a rejection. The callback gets the item from
    // this closure, so it works even if the row has left the list by then.
    if (!(await dispatch(archiveMessages(item.id)))) onDeleteFailed?.(item);
  };

  // Shared by the swipe button and the accessibility action, so both are announced alike.
  const removeLabel = I18n.t(ext('messageListScreen.deleteAlertButtonConfirm'));

  return (
    <SwipeableRow
      actionsWidth={style.swipeDeleteButton.width}
      rightActions={
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={removeLabel}
          style={style.swipeDeleteButton}
          onPress={remove}
          testID="message.delete"
        >
          <Icon
            name="trash"
            fill="none"
            strokeWidth={2}
            stroke={style.swipeButtonIconColor}
            fontSize={32}
          />
        </Touchable>
      }
    >
      <Touchable
        activeOpacity={0.8}
        // Screen readers have the swipes for themselves.
        accessibilityActions={[{ name: 'delete', label: removeLabel }]}
        onAccessibilityAction={remove}
        onPress={() => navigateTo(ext('MessageDetailScreen'), { message: item })}
      >
        <View styleName="solid md-gutter">
          {title ? (
            <Title numberOfLines={2} style={style.title}>
              {title}
            </Title>
          ) : null}
          {text ? (
            <MessageText
              numberOfLines={5}
              maxLinkLength={MAX_LINK_LENGTH}
              linkColor={style.featuredColor}
            >
              {text}
            </MessageText>
          ) : null}
          {sentAt ? (
            <Caption styleName="sm-gutter-top">
              {dayjs(sentAt).format('DD.MM.YYYY HH:mm:ss')}
            </Caption>
          ) : null}
        </View>
      </Touchable>
    </SwipeableRow>
  );
}

/** A message of the inbox; drawn to the left it can be deleted. */
export const MessageListItem = memo(connectStyle(ext('MessageListItem'))(MessageListItemView));
