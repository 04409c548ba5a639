/*
 * Prepares what the extensions' components need around them and wraps the children in a Redux
 * Provider. Icons, the points account, texts and the locale are set up once, when this module is
 * first imported, and so before anything renders inside Surroundings.
 */
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { ext as auth } from '~/extensions/marivo.auth/app/const';
import { reducer as authReducer } from '~/extensions/marivo.auth/app/state/reducer';
import { en as authTexts } from '~/extensions/marivo.auth/app/translations/en';
import { icons } from '~/extensions/marivo.core-ui/app/icons';
import coreUiTexts from '~/extensions/marivo.core-ui/app/translations/en';
import { ext as loyalty } from '~/extensions/marivo.loyalty/app/const';
import { reducer as loyaltyReducer } from '~/extensions/marivo.loyalty/app/state/reducer';
import { registerPointsAccount } from '~/extensions/marivo.loyalty/app/state/registerPointsAccount';
import { ext as pelnova } from '~/extensions/marivo.pelnova/app/const';
import { reducer as pelnovaReducer } from '~/extensions/marivo.pelnova/app/state/reducer';
import { en as pelnovaTexts } from '~/extensions/marivo.pelnova/app/translations/en';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { registerIcons } from '~/platform/kit';

registerIcons(icons);
registerPointsAccount();
for (const en of [authTexts, coreUiTexts, pelnovaTexts]) I18n.store({ en });
I18n.locale = 'en';

/**
 * Made once for the module, not for each page, so state that one page changes is still there on
 * the next until the browser reloads. Each slice starts with its reducer's own initial state,
 * under the key that its extension's ext() returns. The cast switches off the type check of the
 * combined reducer.
 */
const store = createStore(
  combineReducers({
    [auth()]: authReducer,
    [loyalty()]: loyaltyReducer,
    [pelnova()]: pelnovaReducer,
  }) as never,
);

/** What the extensions' components find in the app: texts, icons and a store, still empty. */
export const Surroundings = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);
