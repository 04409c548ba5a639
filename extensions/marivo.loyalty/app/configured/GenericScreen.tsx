/*
 * Draws a scrolling page from a list of component nodes, with pull-to-refresh. `ConfiguredScreen`
 * spreads the result of `useScreenProps` over its own props and gives both to `Connected`, which
 * lets no new props through while the page is out of focus. The view passes the nodes to
 * `GenericTree`, which hands back its loading state, for the refresh indicator, and a function
 * that runs its loads again, which a pull calls.
 */
import { useIsFocused } from '@react-navigation/native';
import { memo, useRef, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { RefreshControl } from '~/extensions/marivo.core-ui/app/components/RefreshControl';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { Navigation, Route } from '~/extensions/trellik.navigation/app/types';
import { connectStyle, Screen, ScrollView, type Style } from '~/platform/kit';
import { ext } from '../const';
import {
  type ReceivedInviteProps,
  withHandleReceivedFriendInvite,
} from '../invites/withHandleReceivedFriendInvite';
import { useGlobalNavBarRightItem } from '../shared/useGlobalNavBarRightItem';
import { GenericTree } from './GenericTree';
import type { GenericComponentNode } from './treeComponents';
import { useScreenProps } from './useScreenProps';

interface Props extends Pick<ReceivedInviteProps, 'renderFriendInviteRedeemModal'> {
  configurationKey: string;
  componentsList?: GenericComponentNode[];
  shortcut?: Shortcut;
  emptyStateText?: string;
  /** Puts the item of all headers into this one, too. */
  renderGlobalNavBarRightItem?: boolean;
  navigation: Navigation;
  style: Style;
}

/**
 * Shared constants keep their identity from one draw to the next. A new array or object each time
 * would make the memoized `GenericTree` draw again whenever `isLoading` changes.
 */
const NO_COMPONENTS: GenericComponentNode[] = [];
const NO_SHORTCUT = {};

function GenericScreenView({
  configurationKey,
  componentsList,
  shortcut = NO_SHORTCUT as Shortcut,
  emptyStateText = I18n.t(ext('genericScreen.emptyStateDefaultMessage')),
  renderGlobalNavBarRightItem = false,
  navigation,
  renderFriendInviteRedeemModal,
  style,
}: Props) {
  const [isLoading, setLoading] = useState(false);
  // Holds the latest refresh function of the tree. A ref suits it, as a new function needs no
  // redraw: `onRefresh` looks it up at the moment of the pull.
  const refresh = useRef(() => {});
  // The outer function is the initializer of the state and returns the one to keep. That one stays
  // the same for the life of the screen, so it doesn't upset the memo of the tree either.
  const [keepRefresh] = useState(() => (next: () => void) => {
    refresh.current = next;
  });
  useGlobalNavBarRightItem(renderGlobalNavBarRightItem, navigation);

  return (
    <Screen testID={`genericScreen.${configurationKey}`} style={style.screen}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={style.contentContainerStyle}
        refreshControl={
          <RefreshControl refreshing={isLoading} onRefresh={() => refresh.current()} />
        }
      >
        {renderFriendInviteRedeemModal()}
        <GenericTree
          components={Array.isArray(componentsList) ? componentsList : NO_COMPONENTS}
          shortcut={shortcut}
          emptyStateText={emptyStateText}
          onLoadStatusChange={setLoading}
          onFetchFunctionReceived={keepRefresh}
        />
      </ScrollView>
    </Screen>
  );
}

/** Behind another screen it draws nothing new. */
const Connected = memo(
  connectStyle(ext('GenericScreen'))(GenericScreenView),
  (previous, next) => !next.navigation.isFocused() || shallowEqual(previous, next),
);

interface OwnProps {
  navigation: Navigation;
  route?: Route;
  configurationKey?: string;
}

function ConfiguredScreen(props: OwnProps & ReceivedInviteProps) {
  // On the return it draws what has changed meanwhile.
  useIsFocused();
  // The configured props come last and so win over props of the same name.
  return <Connected {...props} {...useScreenProps(props)} />;
}

/** A page whose components the backend's settings name. */
export const GenericScreen = loginRequired(
  withHandleReceivedFriendInvite<OwnProps>(ConfiguredScreen),
);
