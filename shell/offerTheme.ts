/*
 * Lets the simulated device read and change the theme through the app's store.
 */
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { getApp } from '~/extensions/trellik.state/app/getApp';
import { selectTheme } from '~/extensions/trellik.theme/app/state/actions';
import { getSelectedTheme } from '~/extensions/trellik.theme/app/state/selectors';
import { device } from '~/platform/device/simulated-device';

/**
 * Looked up at each call, not on import: launch.web.ts requires this module before it runs the
 * application.
 */
const getStore = () => getApp().getStore()!;

/** Tests look at every screen in every theme, without a restart. */
device.theme = {
  getWorn: () => getSelectedTheme(getStore().getState())?.id,
  wear: (id) => (getStore().dispatch as AppDispatch)(selectTheme(id)),
};
