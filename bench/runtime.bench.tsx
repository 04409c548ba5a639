/*
 * Measures what the app builder adds to a start: 47 extensions, one of which renders the screen,
 * against that screen mounted directly. A turn ends when the screen's layout effect calls
 * `onDrawn`, which `draw` has pointed at its own promise. The root is kept outside the turn so
 * that `after` can unmount it.
 */
import { type ComponentType, useLayoutEffect } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { Text, View } from 'react-native';
import { AppBuilder, type ExtensionRoot, type Registry } from '~/platform/app-builder';
import { compare } from './compare';

const ROWS = 100;

let onDrawn = () => {};

/** About as much as the first screen of the app shows. */
function FirstScreen() {
  useLayoutEffect(() => onDrawn(), []);
  return (
    <View style={{ flex: 1 }}>
      {Array.from({ length: ROWS }, (_, row) => (
        <View key={String(row)} style={{ flexDirection: 'row', padding: 8 }}>
          <View style={{ height: 40, width: 40 }} />
          <Text>{`Row ${row}`}</Text>
        </View>
      ))}
    </View>
  );
}

const idle: ExtensionRoot = {
  appWillMount() {},
  appDidMount() {},
  appDidFinishLaunching() {},
  appWillUnmount() {},
};

/**
 * The spread gives each extension an object of its own; with a shared `idle`, the `render` set
 * below would land on all 47.
 */
const extensions: Registry = Object.fromEntries(
  Array.from({ length: 47 }, (_, i) => [`acme.extension-${i}`, { ...idle }]),
);
extensions['acme.extension-0'].render = () => <FirstScreen />;

let root: Root;

const draw = (createApp: () => ComponentType) => () =>
  new Promise<void>((resolve) => {
    // Has to be set before the render, or the screen would call the previous turn's `resolve` and
    // this turn would not end.
    onDrawn = resolve;
    root = createRoot(document.getElementById('root')!);
    // Called within the turn, so building the app counts, too.
    const App = createApp();
    root.render(<App />);
  });

compare({
  title: '47 extensions without work, start to first content',
  against: 'the same screen alone',
  atMost: 1.25,
  ours: draw(() => new AppBuilder().setExtensions(extensions).build()),
  theirs: draw(() => FirstScreen),
  after: () => root.unmount(),
});
