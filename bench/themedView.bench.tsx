/*
 * Compares 1,000 kit views, which take their style by name, with bare views that share one
 * looked-up style. The pages serve two cases: one pair is emptied after a side's turn, so drawing
 * it means mounting; the other stays filled, so drawing it means updating.
 */
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { View as BareView } from 'react-native';
import { getTheme, StyleProvider, useStyle, View } from '~/platform/kit';
import { compare } from './compare';

const COUNT = 1000;
const VARIANTS = 'horizontal md-gutter';
const places = Array.from({ length: COUNT }, (_, place) => place);
const theme = getTheme();

const Themed = () => places.map((place) => <View key={place} styleName={VARIANTS} />);

/** The same thousand boxes, the style looked up once by hand. */
function Bare() {
  const style = useStyle('trellik.ui.View', { styleName: VARIANTS });
  return places.map((place) => <BareView key={place} style={style} />);
}

function makePage(Content: () => React.ReactNode) {
  const place = document.body.appendChild(document.createElement('div'));
  let root = createRoot(place);
  const draw = () =>
    flushSync(() =>
      root.render(
        <StyleProvider style={theme}>
          <Content />
        </StyleProvider>,
      ),
    );
  return {
    draw,
    clear() {
      flushSync(() => root.unmount());
      // An unmounted root can't render again, so the next draw gets a new one.
      root = createRoot(place);
    },
  };
}

const mounted = { ours: makePage(Themed), theirs: makePage(Bare) };
compare({
  title: '1,000 themed views with two variants, mounted',
  against: 'bare View',
  atMost: 1.3,
  ours: mounted.ours.draw,
  theirs: mounted.theirs.draw,
  after() {
    mounted.ours.clear();
    mounted.theirs.clear();
  },
});

const redrawn = { ours: makePage(Themed), theirs: makePage(Bare) };
// Mounts both pages before a comparison runs, as `compare` merely registers them. Without this,
// the first turn of each side would measure mounting; for the same reason this comparison has no
// `after` that clears.
redrawn.ours.draw();
redrawn.theirs.draw();
compare({
  title: '1,000 themed views with two variants, drawn again',
  against: 'bare View',
  atMost: 1.2,
  ours: redrawn.ours.draw,
  theirs: redrawn.theirs.draw,
});
