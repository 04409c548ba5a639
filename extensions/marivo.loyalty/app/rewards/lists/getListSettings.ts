import type { FilterDefinition } from '~/extensions/marivo.pelnova/app/components/genericFilter/types';
import type { Shortcut } from '~/extensions/trellik.application/app/types';

interface ListSettings {
  categoryName: string;
  filters: FilterDefinition[];
  filterSettings: { isCollapsible?: boolean; autoChangeTrigger?: boolean };
}

/** What the menu item of a reward list asks for; a broken filter definition is none. */
export function getListSettings(shortcut?: Shortcut): ListSettings {
  const { categoryName = '', filterDefinition } = shortcut?.settings ?? {};
  try {
    const { filters = [], settings = {} } = JSON.parse(filterDefinition || '{}');
    return { categoryName, filters, filterSettings: settings };
  } catch {
    console.debug('The filter definition of the reward list is no JSON');
    return { categoryName, filters: [], filterSettings: {} };
  }
}
