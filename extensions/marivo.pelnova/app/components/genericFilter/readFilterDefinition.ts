import { complete, withoutNull } from '~/platform/http';
import type { FilterDefinition, FilterSettings } from './types';

interface ListFilters {
  filters: FilterDefinition[];
  filterSettings: FilterSettings;
}

function parse(definition: string): ListFilters {
  try {
    const { filters, settings = {} } = withoutNull(JSON.parse(definition)) ?? {};
    return { filters: complete(filters), filterSettings: settings };
  } catch {
    console.debug('The filters of a list could not be read');
    return { filters: [], filterSettings: {} };
  }
}

const known = new Map<string, ListFilters>();

/**
 * The filters that a menu entry gives its list, as JSON text. The same text gives the same record:
 * reading it again must not look like new filters.
 */
export function readFilterDefinition(definition = ''): ListFilters {
  const found = known.get(definition) ?? parse(definition || '{}');
  known.set(definition, found);
  return found;
}
