import { CommonActions, type NavigationState, StackActions } from '@react-navigation/native';
import { performReload } from '~/extensions/marivo.loyalty/app/shared/performReload';
import { hasScreen } from '~/extensions/marivo.pelnova/app/services/navigation/screens';
import { NAV_APP_SCREENS_STACK } from '~/extensions/trellik.navigation/app/const';
import { leaveScreen } from '~/extensions/trellik.navigation/app/services/leaveScreen';
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { goBackTo } from '~/extensions/trellik.navigation/app/services/navigation';
import type { Navigation } from '~/extensions/trellik.navigation/app/types';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { getStore } from '~/extensions/trellik.state/app/store';
import { ext } from '../const';
import { fetchArchivedReceipts } from '../state/receipts';

const ARCHIVE = ext('ReceiptArchiveListScreen');
const START = ext('InvoiceStartScreen');
const SCANNERS = [ext('RksvScanScreen'), ext('ScanInvoiceScreen')];

/** Whether the photo was taken above the menu, after a link or a congratulation. */
function isAboveMenu(navigation: Navigation) {
  const parent = navigation.getParent()?.getState();
  return parent?.routes[parent.index]?.name === NAV_APP_SCREENS_STACK;
}

/** Below the photo and the scanners that have led to it; another photo, not sent yet, may lie there. */
function countBelow({ routes, index }: NavigationState) {
  let count = index;
  while (count > 0 && SCANNERS.includes(routes[count - 1].name)) count -= 1;
  return count;
}

/** The receipts' start in place of the photo's screens: the way back must not lead into them. */
const replaceByStart = (navigation: Navigation) => (state: NavigationState) => {
  const below = countBelow(state);
  // A menu entry needs the first screen of its stack.
  const kept = state.routes.slice(0, isAboveMenu(navigation) ? below : Math.max(below, 1));
  const routes = [...kept, { name: START }];
  return CommonActions.reset({ ...state, routes, index: kept.length } as NavigationState);
};

const isOpen = (navigation: Navigation, screen: string) =>
  navigation.getState().routes.some(({ name }: { name: string }) => name === screen);

function leave(navigation: Navigation, isOpenInNavStack: boolean) {
  const state: NavigationState = navigation.getState();
  const below = countBelow(state);
  const before = state.routes[below - 1]?.name;
  if (before === ARCHIVE || before === START) goBackTo(navigation, before);
  else if (hasScreen(getStore()!.getState(), START)) {
    navigation.dispatch(replaceByStart(navigation));
  } else if (before && isAboveMenu(navigation)) {
    navigation.dispatch(StackActions.pop(state.routes.length - below));
  } else if (isOpenInNavStack || isAboveMenu(navigation)) {
    NavigationStacks.closeStack(NAV_APP_SCREENS_STACK);
  } else navigation.dispatch(StackActions.popToTop());
}

/** Leaves the photo screens: to the archive, the receipts' start, or where the member came from. */
export function finishInvoiceScan(
  navigation: Navigation,
  isOpenInNavStack = false,
  reload = false,
) {
  const dispatch = getStore()!.dispatch as AppDispatch;
  if (reload) dispatch(performReload()).catch(() => undefined);
  if (isOpen(navigation, ARCHIVE)) dispatch(fetchArchivedReceipts());
  leaveScreen(navigation, () => leave(navigation, isOpenInNavStack));
}
