/*
 * Lists the member's promo records from two resources, the activated and the fetched ones, and
 * opens a tapped record in a modal. Both are loaded together when the screen opens, and the
 * loading screen stays until neither is busy. After that the screen shows a failure, two tabs, an
 * empty state or the fetched records alone, depending on what arrived and on the screen's
 * configuration.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { selectScreenConfig } from '~/extensions/marivo.auth/app/state/selectors';
import { TabBar } from '~/extensions/marivo.core-ui/app/components/TabBar';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { LoadingScreen } from '~/extensions/trellik.application/app/components/LoadingScreen';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import {
  connectStyle,
  EmptyStateView,
  GridRow,
  groupIntoRows,
  PlainList,
  Screen,
  type Style,
  TabView,
  useOnOpen,
} from '~/platform/kit';
import { getListState, isBusy } from '~/platform/resource-store';
import { ext } from '../../const';
import { fetchActivatedPromoBounties, fetchFetchedPromoBounties } from '../../state/actions';
import { getActivatedPromoBounties, getFetchedPromoBounties } from '../../state/selectors';
import type { PromoRecord } from '../../state/types';
import { PromoCard } from './PromoCard';
import { PromoModal } from './PromoModal';

const COLUMNS = 2;

const text = textsOf(ext('promoCodeListScreen'));
/**
 * A resource may hold something other than an array; it then counts as an empty list, so the
 * length checks and the grid can rely on one.
 */
const toList = (records: unknown): PromoRecord[] => (Array.isArray(records) ? records : []);

type PageKey = 'activated' | 'fetched';

const getTabBarStyle = ({
  tabBackgroundColor,
  tabActiveColor,
  inactiveColor,
  fontSize,
}: Style) => ({
  container: { backgroundColor: tabBackgroundColor },
  indicator: { backgroundColor: tabActiveColor },
  activeColor: tabActiveColor,
  inactiveColor,
  label: { fontSize },
});

interface GridProps {
  records: PromoRecord[];
  onOpen: (record: PromoRecord) => void;
  onRefresh?: () => void;
  emptyText?: string;
  /** Asks again for what could not be loaded. */
  onRetry?: () => void;
}

/**
 * A failed load comes before the empty text, since "nothing here" would be wrong when nobody
 * knows. With neither given, the space stays blank.
 */
function EmptyGrid({ onRetry, emptyText }: Pick<GridProps, 'onRetry' | 'emptyText'>) {
  if (onRetry) return <LoadFailedView onRetry={onRetry} />;
  return emptyText ? <EmptyStateView icon="products" message={emptyText} /> : null;
}

/**
 * What remains in `empty` is emptyText and onRetry, used only when there are no rows. A row takes
 * the id of its first record as its key: five records in two columns make three rows, keyed by the
 * first, third and fifth. The list shows no refresh indicator of its own, as the screen switches
 * to the loading screen while a resource is busy.
 */
const PromoGrid = ({ records, onOpen, onRefresh, ...empty }: GridProps) => (
  <PlainList
    data={groupIntoRows(records, COLUMNS)}
    keyExtractor={([first]) => first.id}
    renderItem={({ item }) => (
      <GridRow columns={COLUMNS}>
        {item.map((record) => (
          <PromoCard key={record.id} record={record} onPress={() => onOpen(record)} />
        ))}
      </GridRow>
    )}
    ListEmptyComponent={<EmptyGrid {...empty} />}
    contentContainerStyle={{ flexGrow: 1, paddingBottom: 16 }}
    refreshing={false}
    onRefresh={onRefresh}
  />
);

function PromoCodeListScreenView({ style }: { style: Style }) {
  const dispatch = useAppDispatch();
  const fetchedResource = useSelector(getFetchedPromoBounties);
  const activatedResource = useSelector(getActivatedPromoBounties);
  const configured = useSelector((state) => selectScreenConfig(state, 'PromoCodeListScreen'));
  // The open tab and the opened record are kept here and not in the tabs, so they outlast the
  // loading screen that replaces everything below during a refresh.
  const [index, setIndex] = useState(0);
  const [opened, setOpened] = useState<PromoRecord>();

  const load = () => {
    dispatch(fetchFetchedPromoBounties());
    dispatch(fetchActivatedPromoBounties());
  };
  useOnOpen(load);

  // The order, fetched before activated, has to match the destructuring of the retries further
  // down.
  const resources = [fetchedResource, activatedResource];
  const states = resources.map((resource) => getListState(resource));
  if (states.includes('loading') || resources.some(isBusy)) return <LoadingScreen />;
  const fetched = toList(fetchedResource);
  const activated = toList(activatedResource);
  const isEmpty = fetched.length === 0 && activated.length === 0;
  // The failure fills the screen only when there are no records at all. If one list failed and the
  // other has records, those are shown and the failed list gets its own retry.
  if (isEmpty && states.includes('failed')) {
    return (
      <Screen>
        <LoadFailedView onRetry={load} />
      </Screen>
    );
  }
  // Each failed list gets the common `load`, so a retry asks for both; undefined means that the
  // list did not fail.
  const [retryFetched, retryActivated] = states.map((state) =>
    state === 'failed' ? load : undefined,
  );
  // A configured showTabBar decides, also when it is false. Otherwise tabs appear once there are
  // activated records, or when loading these failed, so that the member can reach the retry.
  const hasTabs: boolean =
    configured?.showTabBar ?? (activated.length > 0 || retryActivated !== undefined);
  // Keyed by the keys of the routes below, by which a scene finds its records; a new tab needs an
  // entry in both.
  const pages = {
    activated: {
      records: activated,
      emptyText: text('noPromoBountiesActive'),
      onRetry: retryActivated,
    },
    fetched: {
      records: fetched,
      emptyText: text('noPromoBountiesRedeemed'),
      onRetry: retryFetched,
    },
  };
  // The position matters: index 0, where the screen starts, is the activated page.
  const routes = [
    { key: 'activated', title: text('tabNameActivated') },
    { key: 'fetched', title: text('tabNameFetched') },
  ];

  return (
    <Screen>
      {hasTabs ? (
        <TabView
          routes={routes}
          index={index}
          onIndexChange={setIndex}
          renderTabBar={(props) => <TabBar {...props} style={getTabBarStyle(style)} />}
          renderScene={({ route }) =>
            // A failure tries again by itself, which must not disturb who reads the other page.
            route.key === routes[index].key || !pages[route.key as PageKey].onRetry ? (
              <PromoGrid {...pages[route.key as PageKey]} onOpen={setOpened} onRefresh={load} />
            ) : null
          }
        />
      ) : isEmpty ? (
        <EmptyStateView icon="error" message={text('noPromoBounties')} />
      ) : (
        <PromoGrid records={fetched} onRetry={retryFetched} onOpen={setOpened} />
      )}
      {opened ? (
        <PromoModal fetchedBounty={opened} onFinishPressed={() => setOpened(undefined)} />
      ) : null}
    </Screen>
  );
}

/** The member's promo codes, activated and redeemed ones. */
export const PromoCodeListScreen = loginRequired(
  connectStyle(ext('PromoCodeListScreen'))(PromoCodeListScreenView),
);
