import { loginRequired } from '~/extensions/marivo.auth/app/components/loginRequired';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { Screen } from '~/platform/kit';
import { CmsHTMLItem } from '../components/CmsHTMLItem';

/** An entry with all that its web page tells of it. */
export const CmsDetailsScreen = loginRequired((props: ScreenProps) => {
  const { model, instanceData } = getRouteParams(props);
  const page: string | undefined = model?.html_layout;
  return (
    <Screen>
      {page ? (
        <CmsHTMLItem source={{ uri: `${page}?screen=details` }} webviewProps={instanceData} />
      ) : null}
    </Screen>
  );
});
