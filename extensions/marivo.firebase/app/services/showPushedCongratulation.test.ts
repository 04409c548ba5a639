/*
 * Checks how the text fields of a push become the values handed to the congratulation's modal.
 */
import { createTestStore } from '~/extensions/marivo.loyalty/app/testing/createTestStore';
import { getModalQueue } from '~/extensions/marivo.pelnova/app/state/selectors';
import { showPushedCongratulation } from './showPushedCongratulation';

test('a push congratulates on what its texts say; null stands for nothing', () => {
  const { dispatch, getState } = createTestStore(() => undefined);
  // "5" becomes a number and the shop an object, while "null" and the broken "{" yield nothing and
  // don't spoil the rest.
  const data = { loyalty_points: 'null', shop_points: '5', shop: '{"value":201}', actions: '{' };
  dispatch(showPushedCongratulation(data));
  const [{ componentProps }] = getModalQueue(getState()).queue;
  expect(componentProps?.responseJson).toEqual({ shop_points: 5, shop: { value: 201 } });
});
