import { type Scope, type TranslateOptions, I18n as Translations } from 'i18n-js';
import { getDemoServer } from '~/config/demoServer';

/** A plural group read without a count, as headings do, gives its general form. */
class AppTranslations extends Translations {
  override translate<T = string>(scope: Scope, options?: TranslateOptions): string | T {
    const text = super.translate<T>(scope, options);
    const general = (text as { other?: unknown } | null)?.other;
    return typeof general === 'string' ? this.interpolate(this, general, options ?? {}) : text;
  }
}

/**
 * All texts of the app: `I18n.t(ext('title'), { name })`. Look texts up while
 * rendering, never while a module loads: the tables arrive at the start.
 */
export const I18n = new AppTranslations(
  {},
  { enableFallback: true, placeholder: /\{\{(.*?)\}\}/gm, missingPlaceholder: () => '' },
);
/** Members see nothing in place of a missing text; whoever tries the demo is told. */
I18n.missingTranslation.register('nothing', (_texts, key) => {
  if (getDemoServer()) console.error(`Missing text: ${key}`);
  return null as unknown as string;
});
