import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { expire } from '~/platform/resource-store';
import * as schemas from '../schemas';

const dependent = new Set([
  schemas.ACTIVITY_FEED_SCHEMA,
  schemas.FAVOURITE_REWARDS,
  schemas.FILTERED_BOUNTIES_SCHEMA,
  schemas.FILTERED_CONTESTS_SCHEMA,
  schemas.POINT_POOL_RELATIONSHIP_SCHEMA,
  schemas.SHOP_BOUNTIES_SCHEMA,
  schemas.SHOP_CUSTOMER_RELATIONSHIP_SCHEMA,
]);

/** For extensions whose data changes with the member's points. */
export function registerPointsData(...names: string[]) {
  for (const name of names) dependent.add(name);
}

/** Makes due all that a points event may have changed. What is in view loads again at once. */
export const expirePointsData = () => (dispatch: AppDispatch) => {
  for (const schema of dependent) dispatch(expire(schema));
};
