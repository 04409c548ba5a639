/*
 * Lets a member who is logged in fill in a new entry. The route names the model, useEntryForm
 * holds the values, and createEntry sends them.
 */
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { useOrderList } from '~/extensions/marivo.pelnova/app/services/requests/orderLists';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { EntryFormView } from '../components/EntryFormView';
import { createEntry, entriesOf } from '../services/createEntry';
import { useEntryForm } from '../services/useEntryForm';

interface Params {
  cmsModelKey?: string;
  activeFilter?: string;
}

/** A new entry. */
export const CmsCreateScreen = loginRequired((props: ScreenProps) => {
  const { cmsModelKey = '', activeFilter } = getRouteParams<Params>(props);
  // Hooks have to run on every render, so a missing key is passed on as undefined instead of
  // skipping the call.
  useOrderList(cmsModelKey ? entriesOf(cmsModelKey) : undefined);
  const form = useEntryForm({
    cmsModelKey,
    activeFilter,
    texts: 'cmsCreateScreen',
    save: (data, onLate) => createEntry(cmsModelKey, data, onLate),
  });
  return <EntryFormView form={form} />;
});
