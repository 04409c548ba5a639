import { Spinner } from '~/platform/kit';

/** The end of a list while its next page loads. */
export const ListFooterIndicator = ({ loading }: { loading: boolean }) =>
  loading ? <Spinner styleName="xl-gutter-top xl-gutter-bottom" /> : null;
