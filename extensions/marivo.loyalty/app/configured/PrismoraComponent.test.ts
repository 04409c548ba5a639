import { getInitialImageIndex } from './PrismoraComponent';

const images = [5, 7, 9].map((id) => ({ id, image: `${id}.png`, display_until: id }));
const status = [3, 12].map((id) => ({ id, name: '' }));

test.each([
  ['12', 7, 1],
  ['12', '9', 2],
  [12 as never, 7, 0],
  ['4', 7, 0],
  ['12', 8, 0],
])('status %p with picture %p shows the one at %p', (status_id, point_pool_image_id, index) => {
  const statusMapping = [{ status_id, point_pool_image_id }];
  expect(getInitialImageIndex({ images, statusMapping }, status)).toBe(index);
});
