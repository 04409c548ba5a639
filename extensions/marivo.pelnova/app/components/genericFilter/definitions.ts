/*
 * Lets filters take their options from CMS models. One function collects the keys of the models to
 * load, and the other copies options and label from the loaded fields into the filters. Both rest
 * on the same check for missing options and the same split of the attribute, so they agree on
 * which filters are concerned.
 */
import { complete } from '~/platform/http';
import type { FilterModel } from './filterModels';
import type { FilterDefinition } from './types';

const needsOptions = ({ type, options }: FilterDefinition) =>
  type === 'multi-select' && !options?.length;

function splitAttribute({ attribute }: FilterDefinition): string[] {
  if (typeof attribute === 'string') return attribute.split('.');
  console.debug('A filter without an attribute is left out');
  return [];
}

/** The CMS models whose fields give options to these filters. */
export function getKeysFromFilterDefinition(definitions?: FilterDefinition[]): Set<string> {
  if (!Array.isArray(definitions)) return new Set();
  // The second part names the model: "any.shops.city" gives "shops". An attribute without a dot
  // gives undefined here, which the next line drops together with empty keys.
  const keys = definitions.filter(needsOptions).map((filter) => splitAttribute(filter)[1]);
  return new Set(keys.filter(Boolean));
}

/** Gives filters without options those of the CMS field that they name, with its label. */
export const completeDefinitions = (
  definitions: FilterDefinition[],
  models: (FilterModel | undefined)[],
): FilterDefinition[] =>
  definitions.map((filter) => {
    if (!needsOptions(filter)) return filter;
    const [, modelKey, fieldKey] = splitAttribute(filter);
    const field = models
      .filter((model) => modelKey && model?.key === modelKey)
      .flatMap((model) => model?.definition?.fields ?? [])
      .findLast(({ key }) => key === fieldKey);
    // The filter is copied because the definitions belong to the caller. While the model or its
    // field isn't there yet, the filter passes through unchanged.
    return field
      ? { ...filter, label: field.name, options: complete(field.options, 'value') }
      : filter;
  });
