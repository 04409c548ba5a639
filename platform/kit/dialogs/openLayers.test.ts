/*
 * Checks that the function from takeOpenLayers closes neither a layer noted after the call nor one
 * whose isInFront gives false.
 */
import { noteLayer, takeOpenLayers } from './openLayers';

test('what has opened since stays, as does what lies over another screen', () => {
  const closed: string[] = [];
  const note = (name: string, isInFront = true) =>
    noteLayer({ isInFront: () => isInFront, close: () => closed.push(name) });
  note('over the screen');
  note('elsewhere', false);
  const closeLayers = takeOpenLayers();
  note('opened since');
  closeLayers();
  expect(closed).toEqual(['over the screen']);
});
