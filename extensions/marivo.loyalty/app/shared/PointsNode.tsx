import { useSelector } from 'react-redux';
import { isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import { ext as pelnova } from '~/extensions/marivo.pelnova/app/const';
import { Button, connectStyle, type Style } from '~/platform/kit';
import { getPoints, getUserStatus } from '../state/selectors';
import { LoyaltyPoints } from './LoyaltyPoints';

interface Props {
  /** Ids of statuses whose icon may stand beside the points; the first that the member has. */
  eligibleUserStatus?: (string | number)[];
  onPress?: () => void;
  testID?: string;
  styleName?: string;
  style: Style;
}

/** A status has a coloured picture, unlike the icon for points. */
const OWN_COLOURS = { icon: { tintColor: null } };

function PointsNodeView({
  eligibleUserStatus = [],
  onPress,
  testID,
  styleName = '',
  style,
}: Props) {
  const isLoggedIn = useSelector(isAuthenticated);
  const points = useSelector(getPoints);
  const statuses = useSelector(getUserStatus);
  if (isLoggedIn && points === undefined) return null;
  const status = eligibleUserStatus
    .map((id) => statuses.find((candidate) => candidate.id === id))
    .find(Boolean);
  return (
    <Button
      styleName={`clear ${styleName}`}
      style={{ flexDirection: 'column' }}
      onPress={onPress}
      testID={testID}
    >
      <LoyaltyPoints
        points={points}
        loyaltyImage={status?.icon}
        style={[style.points, status?.icon && OWN_COLOURS]}
      />
    </Button>
  );
}

/** An item of the navigation bar that shows the member's points. */
export const PointsNode = connectStyle(pelnova('navigation.PointsNode'))(PointsNodeView);
