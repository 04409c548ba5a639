import { connectStyle } from '~/platform/kit';
import { ext } from '../const';
import { CompactListItem } from './CompactListItem';
import { ListLayout, type ListLayoutProps } from './ListLayout';

export const CompactListLayout = connectStyle(ext('CompactListLayout'))(
  (props: ListLayoutProps) => <ListLayout {...props} Item={CompactListItem} />,
);
