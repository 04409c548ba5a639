/*
 * Shows the rewards as a full screen, set up by the menu item that opened it: its settings may
 * name a category and define filters. Whether there are filters decides three things at once: the
 * button in the navigation bar, the action that loads and the selector that reads. The collapsed
 * state lives here because the button in the bar and the filter in the list both change it.
 * Opening the filter also scrolls the list to its top.
 */
import { useEffect, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { useSelector } from 'react-redux';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { GenericNavigationBarItem } from '~/extensions/marivo.pelnova/app/components/GenericNavigationBarItem';
import { readFilterDefinition } from '~/extensions/marivo.pelnova/app/components/genericFilter/readFilterDefinition';
import { FILTER_OFF_ICON } from '~/extensions/marivo.pelnova/app/icons';
import { globalNavigationBarItems } from '~/extensions/marivo.pelnova/app/services/navigation/globalNavigationBarItems';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { EmptyStateView, Screen, useOnOpen, View } from '~/platform/kit';
import { ext } from '../../const';
import { fetchBounties, fetchFilteredBounties } from '../../state/actions';
import { getBounties, getFilteredBounties } from '../../state/selectors';
import type { Bounty } from '../../state/types';
import { BountyList } from './BountyList';
import { ListExplanation } from './ListExplanation';
import { useReloadAfterLogin } from './useReloadAfterLogin';

const text = textsOf(ext('bountyListScreen'));

/**
 * BountyList calls this as a plain function and only when the list is empty. Hooks in here would
 * therefore run conditionally within the list and break its hook order.
 */
const NoRewards = () => <EmptyStateView icon="error" message={text('noBountiesMessage')} />;

/** The points stay beside the filter where the menu has no button there: on a tab's first screen. */
function useFilterItem(isWanted: boolean, { navigation, route }: ScreenProps, toggle: () => void) {
  useOnOpen(() => {
    if (!isWanted) return;
    // A screen without a parent navigator counts as not being on a tab.
    const isTab = navigation.getParent()?.getState().type === 'tab';
    const drawPoints =
      isTab && route.params?.isFirstScreen ? globalNavigationBarItems().headerLeft : undefined;
    // The points are drawn with the props the bar passes in. Where drawPoints is undefined, the
    // filter button stands alone.
    navigation.setOptions({
      headerLeftAddition: (props) => (
        <View styleName="container" style={{ gap: 8 }}>
          {drawPoints?.(props)}
          <GenericNavigationBarItem
            nodeName="IconNode"
            styleName="tight"
            text={text('navbarFilterItemText')}
            iconName="filter_icon"
            iconRestProps={{ iconPath: FILTER_OFF_ICON }}
            action={{ handler: toggle }}
            testID="bountyList.filter"
          />
        </View>
      ),
    });
  });
}

/** The member's rewards, of one category or with a filter where the menu item asks for it. */
export function BountyListScreen({ navigation, route }: ScreenProps) {
  useReloadAfterLogin();
  const explanation = useSelector(
    (state) => getPelnaSettings(state, 'loyalty')?.bounty_list_screen_explanation,
  );
  // Opened without a shortcut, the screen has neither a category nor a filter definition from the
  // menu.
  const { categoryName, filterDefinition } = getRouteParams({ route }).shortcut?.settings ?? {};
  const { filters, filterSettings } = readFilterDefinition(filterDefinition);
  // Starts collapsed, so the effect below does not scroll when the screen opens.
  const [isFilterCollapsed, setIsFilterCollapsed] = useState(true);
  const list = useRef<FlatList<Bounty>>(null);
  const hasFilters = filters.length > 0;

  // Works from the previous value React hands in, because the bar may hold a handler from an
  // earlier render. With a captured true, such a handler could open the filter but never close it
  // again.
  const toggleFilter = () => setIsFilterCollapsed((isCollapsed) => !isCollapsed);
  useFilterItem(hasFilters, { navigation, route }, toggleFilter);

  // Runs on both changes but scrolls on opening alone; closing leaves the list where the member
  // had scrolled to. The ref may still be empty, in which case nothing happens.
  useEffect(() => {
    // The filter stands in the head of the list.
    if (!isFilterCollapsed) list.current?.scrollToOffset({ offset: 0, animated: true });
  }, [isFilterCollapsed]);

  const caption = text('bountyCaption');
  // The action and selector are swapped as a pair, so filtered rewards are never read from the
  // unfiltered records or the other way round. scrollEnabled is needed for the scrolling above and
  // lets the list report its own failure. The explanation depends on the caption: without one, it
  // is left out even if the settings contain it.
  return (
    <Screen>
      <BountyList
        categoryName={categoryName}
        filters={filters}
        filterSettings={filterSettings}
        {...(hasFilters
          ? { fetchBounties: fetchFilteredBounties, getBounties: getFilteredBounties }
          : { fetchBounties, getBounties })}
        scrollEnabled
        listRef={list}
        isFilterCollapsed={isFilterCollapsed}
        toggleFilter={toggleFilter}
        renderListHeaderComponent={
          caption ? <ListExplanation caption={caption} explanation={explanation} /> : undefined
        }
        renderNoBountiesComponent={NoRewards}
      />
    </Screen>
  );
}
