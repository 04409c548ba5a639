/*
 * Compares mounting a list of 1,000 rows in the kit's list with mounting it in a plain `FlatList`.
 * Each list has a page of its own, which is drawn in the timed turn and emptied after it. The rows
 * keep a shared count of how many are mounted, and a one-time scroll check fails the run if the
 * kit's list holds too many.
 */
import { useEffect } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { FlatList, Text, View } from 'react-native';
import { getTheme, ListView, StyleProvider } from '~/platform/kit';
import { compare } from './compare';

const ROWS = 1000;
const items = Array.from({ length: ROWS }, (_, id) => ({ id }));
const theme = getTheme();
let mountedRows = 0;

function Row({ id }: { id: number }) {
  useEffect(() => {
    mountedRows += 1;
    return () => {
      mountedRows -= 1;
    };
  }, []);
  return (
    <View style={{ height: 60 }}>
      <Text>{`Row ${id}`}</Text>
    </View>
  );
}

const Ours = () => <ListView data={items} renderRow={({ id }) => <Row id={id} />} />;
const Theirs = () => (
  <FlatList
    data={items}
    keyExtractor={({ id }) => String(id)}
    renderItem={({ item }) => <Row id={item.id} />}
  />
);

function makePage(List: () => React.ReactNode) {
  const place = document.body.appendChild(document.createElement('div'));
  place.style.cssText = 'display: flex; position: absolute; inset: 0';
  let root = createRoot(place);
  return {
    place,
    // `flushSync` commits the rows before `draw` returns, so their work falls inside the timed
    // turn.
    draw: () =>
      flushSync(() =>
        root.render(
          <StyleProvider style={theme}>
            <List />
          </StyleProvider>,
        ),
      ),
    clear() {
      flushSync(() => root.unmount());
      root = createRoot(place);
    },
  };
}

const ours = makePage(Ours);
const theirs = makePage(Theirs);
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Scrolls through the whole list; only what lies around the window may be there at any time. */
async function checkRowsStayBounded() {
  ours.draw();
  const scroller = [...ours.place.querySelectorAll('div')].find(
    (element) => getComputedStyle(element).overflowY === 'auto',
  );
  let most = 0;
  for (let step = 0; step < 60; step += 1) {
    scroller?.scrollBy(0, 1000);
    await wait(50);
    most = Math.max(most, mountedRows);
  }
  // Read before `clear` takes the scroller out of the document. If no scroller was found it is 0,
  // and the check fails.
  const end = scroller?.scrollTop ?? 0;
  ours.clear();
  // 60 steps of 1,000 points would cover 1,000 rows of 60 points. A list that came less than
  // 20,000 points, about 333 rows, has hardly scrolled, and then a low count says nothing.
  if (end < 20_000 || most > 300) {
    throw new Error(`${most} rows mounted while scrolling ${end} points`);
  }
}

let isChecked = false;
compare({
  title: `list view with ${ROWS} rows, mounted`,
  against: 'bare FlatList',
  atMost: 1.5,
  ours: ours.draw,
  theirs: theirs.draw,
  // The check runs after the very first turn, whose pair `run` discards. Both pages are empty by
  // then, so the count holds just the rows of the check.
  async after() {
    ours.clear();
    theirs.clear();
    if (isChecked) return;
    isChecked = true;
    await checkRowsStayBounded();
  },
});
