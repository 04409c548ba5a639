/*
 * Shows one entry through the details view of its model's web page. The entry itself comes with
 * the route, while the address of the page is looked up in the store.
 */
import { useSelector } from 'react-redux';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { ContentUnavailable } from '~/extensions/trellik.navigation/app/components/ContentUnavailable';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { Screen } from '~/platform/kit';
import { CmsHTMLItem } from '../components/CmsHTMLItem';
import { getEntryPage } from '../state/selectors';
import type { CmsModel, CmsModelInstance } from '../state/types';

interface Params {
  model?: CmsModel;
  instanceData?: CmsModelInstance;
}

/** An entry with all that its web page tells of it. */
export const CmsDetailsScreen = loginRequired((props: ScreenProps) => {
  const { model, instanceData } = getRouteParams<Params>(props);
  // Only the id of the model from the route is used; without a page for it, or without an entry,
  // the screen says that the content is unavailable.
  const page = useSelector((state) => getEntryPage(state, model?.id));
  if (!page || !instanceData) return <ContentUnavailable />;
  return (
    <Screen>
      <CmsHTMLItem source={{ uri: `${page}?screen=details` }} webviewProps={instanceData} />
    </Screen>
  );
});
