import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { icons } from '~/extensions/marivo.core-ui/app/icons';
import en from '~/extensions/marivo.core-ui/app/translations/en';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { registerIcons } from '~/platform/kit';

registerIcons(icons);
I18n.translations = { en };
I18n.locale = 'en';

const store = createStore(() => ({}));

/** What the extensions' components find in the app: texts, icons and a store, here an empty one. */
export const Surroundings = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);
