/*
 * Prepares the texts and the locale at the start, and wraps the app in the provider that hands the
 * locale on.
 */
import type { ReactElement } from 'react';
import { isDevelopment } from '~/config/isDevelopment';
import { type App, after, priorities, setPriority } from '~/platform/app-builder';
import { getResolvedLocaleForApp } from './appLocale';
import { LocalizationProvider } from './components/LocalizationProvider';
import { I18n } from './I18n';
import { mergeTranslations } from './services/mergeTranslations';
import { setLocale } from './state/actions';
import appTranslations from './translations/appTranslations';

export const appWillMount = setPriority(async (app: App) => {
  const tables = mergeTranslations(app.getExtensions(), appTranslations);
  // The spread is shallow: a merged table replaces the whole one that I18n held for that language.
  I18n.translations = { ...I18n.translations, ...tables };
  const locale = await getResolvedLocaleForApp();
  // Going through the store lets changeLocaleMiddleware set I18n and compare with the locale
  // already in the state.
  app.getStore()!.dispatch(setLocale(locale));
  if (!isDevelopment()) I18n.missingBehavior = 'nothing';
}, after(priorities.INIT));

export const renderProvider = setPriority(
  (children: ReactElement) => <LocalizationProvider>{children}</LocalizationProvider>,
  after(priorities.STORE),
);
