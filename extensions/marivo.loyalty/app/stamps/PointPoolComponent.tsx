/*
 * Renders configured markup with the member's balance in one point pool filled in. With a pool id
 * it has the point pool relationships loaded into the store, then picks the one for that id. It
 * shows nothing until that relationship is there and a text is configured.
 */
import { useSelector } from 'react-redux';
import {
  PelnaHtml,
  type PelnaHtmlProps,
} from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { formatNumberWithLocale } from '~/extensions/marivo.pelnova/app/services/format/formatNumberWithLocale';
import { useLoadWhenDue } from '~/extensions/marivo.pelnova/app/services/requests/useLoadWhenDue';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { type Style, View } from '~/platform/kit';
import { type TreeComponentProps, useTreeLoads } from '../configured/treeComponents';
import { fetchPointPoolRelationships } from '../state/actions';
import {
  getPointPoolRelationshipByPointPoolId,
  getPointPoolRelationships,
} from '../state/selectors';

interface Props extends TreeComponentProps, Partial<PelnaHtmlProps> {
  /**
   * The id can come under either name; when both are set, pointPoolId wins.
   */
  pointPoolId?: string;
  point_pool_id?: string;
  /** Markup; "{{point_pool_points}}" stands for the member's points. */
  text?: string;
  style?: { container?: Style; customTagStyles?: Record<string, Style> };
}

/** A text with the member's balance in one point pool. */
export function PointPoolComponent({
  pointPoolId,
  point_pool_id = '',
  text,
  style = {},
  testID = 'pointPoolComponent',
  componentMounted,
  reportData: _,
  shortcut: __,
  children: ___,
  ...props
}: Props) {
  // The props renamed to underscores above are taken out on purpose, so that the rest can be
  // spread onto PelnaHtml without them.
  const dispatch = useAppDispatch();
  const id = pointPoolId ?? point_pool_id;
  const relationship = useSelector((state) => getPointPoolRelationshipByPointPoolId(state, id));
  // Without an id there is nothing to look up, so this flag holds back both load hooks.
  const isWanted = Boolean(pointPoolId || point_pool_id);
  const fetch = () => dispatch(fetchPointPoolRelationships());
  useTreeLoads(componentMounted, [{ name: 'fetchPointPoolRelationships', func: fetch }], isWanted);
  useLoadWhenDue(getPointPoolRelationships, fetchPointPoolRelationships, isWanted);
  if (!relationship || typeof text !== 'string') return null;

  // The formatted number goes in through a function, because replace would read "$" sequences in a
  // plain replacement string as patterns.
  const points = formatNumberWithLocale(relationship.points);
  return (
    <View style={style.container} testID={testID}>
      <PelnaHtml
        {...props}
        html={text.replace('{{point_pool_points}}', () => points)}
        customTagStyles={style.customTagStyles}
      />
    </View>
  );
}
