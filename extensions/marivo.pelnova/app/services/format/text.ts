/*
 * Helpers for text: checks for empty values, HTML entities, query strings and templates filled
 * from the member's record. parseTemplate runs in three steps: it finds the placeholders, looks up
 * a value for each in the user of the current store state, and puts the values into the text.
 */
import { getCustomFieldValue } from '~/extensions/marivo.auth/app/services/getCustomFieldValue';
import { getUser } from '~/extensions/marivo.auth/app/state/selectors';
import { getStore } from '~/extensions/trellik.state/app/store';
import { readPath } from '~/platform/http';

export const isNonEmptyString = (value: unknown): value is string =>
  typeof value === 'string' && value.trim() !== '';
export const isNonEmptyArray = (value: unknown): value is unknown[] =>
  Array.isArray(value) && value.length > 0;

const ENTITIES: Record<string, string> = {
  amp: '&',
  apos: "'",
  lt: '<',
  gt: '>',
  quot: '"',
  nbsp: '\u00a0',
};

/**
 * An entity that isn't in the table, such as &euro;, stays as it is.
 */
export const decodeHtmlEntities = (text: string) =>
  text.replace(/&([a-z]+);/gi, (entity, name) => ENTITIES[name.toLowerCase()] ?? entity);

export function getQueryParams(params: Record<string, unknown> = {}) {
  // The default parameter covers undefined only, so null has to be caught here.
  if (typeof params !== 'object' || params === null || Array.isArray(params)) return '';
  // Names and values are both encoded: { a: 1, b: 'x y' } gives a=1&b=x%20y.
  return Object.entries(params)
    .map((pair) => pair.map((part) => encodeURIComponent(String(part))).join('='))
    .join('&');
}

interface Replacement {
  placeholder: string;
  path: string;
}

/**
 * "{% first_name %}" gives the path first_name; the placeholder keeps its signs and spaces, since
 * it is searched for literally later. A placeholder used twice gives two entries.
 */
export const getReplacementObjects = (template: string): Replacement[] =>
  [...template.matchAll(/\{%([^{%}]+)%\}/g)].map(([placeholder, path]) => ({
    placeholder,
    path: path.trim(),
  }));

function getUserValue(path: string) {
  const user = getUser(getStore()?.getState());
  const [group, key] = path.split('.');
  if (group !== 'custom_user_field') return readPath(user, path) ?? '';
  const value = getCustomFieldValue(user, key);
  // typeof null is 'object' too, hence the `?.`; a missing value ends as empty text.
  return (typeof value === 'object' ? value?.name : value) ?? '';
}

export const getReplacementValues = (replacements: Replacement[]) =>
  replacements.map((replacement) => ({ ...replacement, value: getUserValue(replacement.path) }));

/**
 * Each entry replaces the first match still in the text, so a repeated placeholder needs one entry
 * per occurrence. The value comes from a function because replace would otherwise interpret signs
 * such as $& in it.
 */
export const replacePlaceholders = (
  template: string,
  values: { placeholder: string; value: unknown }[],
) =>
  values.reduce(
    (text, { placeholder, value }) => text.replace(placeholder, () => String(value)),
    template,
  );

/** Fills "{% first_name %}" and "{% custom_user_field.key %}" from the member's record. */
export const parseTemplate = (template: string) =>
  isNonEmptyString(template)
    ? replacePlaceholders(template, getReplacementValues(getReplacementObjects(template)))
    : '';

/** Markup without its tags, for what is read out. */
export const getSpokenText = (html = '') => decodeHtmlEntities(html.replace(/<[^>]+>/g, '')).trim();
