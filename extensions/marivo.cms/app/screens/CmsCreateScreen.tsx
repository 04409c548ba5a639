import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { EntryFormView } from '../components/EntryFormView';
import { useEntryForm } from '../services/useEntryForm';
import { createInstance } from '../state/actions';

interface Params {
  cmsModelKey?: string;
  activeFilter?: string;
}

/** A new entry. */
export const CmsCreateScreen = loginRequired((props: ScreenProps) => {
  const { cmsModelKey = '', activeFilter } = getRouteParams<Params>(props);
  const form = useEntryForm({
    cmsModelKey,
    activeFilter,
    texts: 'cmsCreateScreen',
    save: (data) => createInstance(cmsModelKey, data),
  });
  return <EntryFormView form={form} />;
});
