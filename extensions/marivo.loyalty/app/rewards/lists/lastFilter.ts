import { generateFilterKey } from '~/extensions/marivo.pelnova/app/services/generateFilterKey';

let filter = '{}';

/** The filter that was applied last: all reward lists with a filter show its rewards. */
export const lastFilter = {
  getText: () => filter,
  getKey: () => generateFilterKey(filter),
  set(next: string) {
    filter = next;
  },
};
