/*
 * Checks how style records merge, how entries resolve with their includes and variants, and how
 * the results reach components. Most cases put a small tree into StyleProvider, draw a probe or a
 * kit component under it and compare the style that arrives. Short keys and plain numbers make
 * visible which layer a value came from.
 */
import { render, renderHook, screen } from '@testing-library/react-native';
import { createRef, memo, type ReactNode } from 'react';
import { TextInput as NativeInput, View as NativeView } from 'react-native';
import {
  connectStyle,
  INCLUDE,
  mergeStyles,
  type Style,
  StyleProvider,
  Text,
  useStyle,
  View,
} from '~/platform/kit';

/** Resolves a style name inside the given tree, as a component there would see it. */
function resolve(tree: Style, styleName: string, own: { style?: any; styleName?: string } = {}) {
  // Filled while render runs, so the record is there to return right after it.
  let seen: Style = {};
  const Probe = connectStyle(styleName)(({ style }: { style: Style }) => {
    seen = style;
    return null;
  });
  render(
    <StyleProvider style={tree}>
      <Probe {...own} />
    </StyleProvider>,
  );
  return seen;
}

const styleOf = (testID: string) => screen.getByTestId(testID).props.style;

// Lists merge by position, and the tail of a longer lower list stays, as the 3 does here. A
// transform is replaced instead: by position, the old rotate would remain behind the new scale.
describe('mergeStyles', () => {
  test.each([
    ['records key by key', { a: { b: 1, c: 2 } }, { a: { c: 3 } }, { a: { b: 1, c: 3 } }],
    [
      'lists position by position',
      { a: [1, { b: 2 }, 3] },
      { a: [9, { c: 4 }] },
      { a: [9, { b: 2, c: 4 }, 3] },
    ],
    [
      'a transform as a whole',
      { transform: [{ scale: 2 }, { rotate: 1 }] },
      { transform: [{ scale: 3 }] },
      { transform: [{ scale: 3 }] },
    ],
    ['nothing for an unset value', { a: 1 }, { a: undefined }, { a: 1 }],
    [
      'null, 0 and false as values',
      { a: 1, b: 1, c: 1 },
      { a: null, b: 0, c: false },
      { a: null, b: 0, c: false },
    ],
    ['a list over a record', { a: { b: 1 } }, { a: [1] }, { a: [1] }],
  ])('takes %s', (_rule, under, over, merged) => {
    // flattenStyle remembers merges by the identity of their inputs, so mergeStyles must leave
    // both records unchanged.
    const before = JSON.stringify([under, over]);
    expect(mergeStyles(under, over)).toEqual(merged);
    expect(JSON.stringify([under, over])).toBe(before);
  });
});

describe('an entry', () => {
  test('takes over fragments at every depth, its own keys winning', () => {
    const tree = {
      base: { icon: { color: 'grey', size: 1 }, '.selected': { icon: { color: 'blue' } } },
      dot: { width: 8, height: 8 },
      entry: {
        [INCLUDE]: ['base'],
        icon: { size: 2 },
        badge: { [INCLUDE]: ['dot'], height: 9 },
        '.selected': { badge: { [INCLUDE]: ['dot'] }, icon: { weight: 3 } },
      },
    };
    // Grey comes from base and size 2 from the entry itself; the badge takes width 8 from dot but
    // keeps its own height 9.
    expect(resolve(tree, 'entry')).toEqual({
      icon: { color: 'grey', size: 2 },
      badge: { width: 8, height: 9 },
    });
    // The variant lies over the plain entry, so the height 8 that it includes from dot beats the 9
    // there.
    expect(resolve(tree, 'entry', { styleName: 'selected' })).toEqual({
      icon: { color: 'blue', size: 2, weight: 3 },
      badge: { width: 8, height: 8 },
    });
  });

  test('survives fragments that are missing or include themselves', () => {
    const warn = jest.spyOn(console, 'warn').mockImplementation();
    const tree = { a: { [INCLUDE]: ['b', 'gone'], x: 1 }, b: { [INCLUDE]: ['a'], y: 2 } };
    expect(resolve(tree, 'a')).toEqual({ x: 1, y: 2 });
    // Only the missing fragment warns. The way back from b to a is filtered out before expandEntry
    // is called, as a is already among the names being expanded.
    expect(warn).toHaveBeenCalledTimes(1);
    warn.mockRestore();
  });

  // The later of two names sets the size. The nested .b needs both names but not their order, so
  // colour appears in the first two rows. Extra spaces, repeats and unknown names change nothing.
  test.each([
    ['a b', { size: 2, colour: 'both' }],
    ['b a', { size: 1, colour: 'both' }],
    [' a   a unknown', { size: 1 }],
    ['b', { size: 2 }],
    ['', { size: 0 }],
  ])('with the variants "%s"', (styleName, expected) => {
    const entry = {
      size: 0,
      '.a': { size: 1, '.b': { colour: 'both' } },
      '.b': { size: 2 },
    };
    expect(resolve({ entry }, 'entry', { styleName })).toEqual(expected);
  });

  test('keeps functions, flags and animated values as they are', () => {
    const renderBar = () => null;
    const entry = { renderBar, featuredColor: '#123', '.clear': { flag: false } };
    expect(resolve({ entry }, 'entry', { styleName: 'clear' })).toEqual({
      renderBar,
      featuredColor: '#123',
      flag: false,
    });
    expect(resolve({ entry }, 'missing')).toEqual({});
  });
});

describe('a connected component', () => {
  test('lays default style, the entry beneath, its entry and its own style over one another', () => {
    let seen: Style = {};
    const Cluster = connectStyle('map.Cluster', {
      defaultStyle: { a: 0, b: 0, c: 0, d: 0 },
      over: 'map.Plain',
      mapPropsToStyleNames: (names, props: { selected?: boolean }) =>
        props.selected ? [...names, 'selected'] : names,
    })(({ style }: { style: Style; selected?: boolean }) => {
      seen = style;
      return null;
    });
    const tree = {
      'map.Plain': { b: 1, c: 1, d: 1 },
      'map.Cluster': { c: 2, d: 2, '.selected': { d: 3, e: 3 } },
    };
    render(
      <StyleProvider style={tree}>
        <Cluster selected style={[{ e: 4 }, null, false, { f: 5, '.selected': { g: 6 } }]} />
      </StyleProvider>,
    );
    // The keys tell the layers apart: a is left from the default style, b from the entry beneath,
    // c from the component's own entry, d from its variant, and e to g from the style prop, whose
    // own variant follows the mapped name too.
    expect(seen).toEqual({ a: 0, b: 1, c: 2, d: 3, e: 4, f: 5, g: 6 });
  });

  test('gets the same record until the tree changes, and then a new one at once', () => {
    const seen: Style[] = [];
    // memo draws again only for a changed prop, so the length of seen tells how often a new record
    // was handed down.
    const Probe = connectStyle('entry')(
      memo(({ style }: { style: Style; children?: ReactNode }) => {
        seen.push(style);
        return null;
      }),
    );
    // The list around it is new at every draw, but flattenStyle skips null and returns this same
    // record.
    const own = { margin: 1 };
    const draw = (style: Style) => (
      <StyleProvider style={style}>
        <Probe style={[own, null]} styleName="a" />
      </StyleProvider>
    );
    const first = { entry: { size: 1 } };
    const { rerender } = render(draw(first));
    rerender(draw(first));
    expect(seen).toHaveLength(1);
    rerender(draw({ entry: { size: 2 } }));
    expect(seen).toEqual([
      { size: 1, margin: 1 },
      { size: 2, margin: 1 },
    ]);
  });

  test('keeps statics, hands on refs and leaves styleName to the component', () => {
    class Field extends NativeInput {
      static validate = () => true;
    }
    const Connected: any = connectStyle('field')(Field as any);
    const ref = createRef<any>();
    render(<Connected ref={ref} styleName="wide" testID="field" />);
    expect(Connected.validate()).toBe(true);
    expect(Connected.WrappedComponent).toBe(Field);
    expect(ref.current).toBeInstanceOf(Field);
    expect(ref.current.props.styleName).toBe('wide');
  });

  test('passes on parts with variants, which the kit component resolves', () => {
    // The text part keeps its .bright variant unresolved until Text picks it by its own styleName.
    // The letterSpacing comes another way, as a component entry that holds inside Item.
    const tree = {
      mainNavigation: { icon: { tintColor: '#666' }, '.selected': { icon: { tintColor: '#06c' } } },
      item: {
        [INCLUDE]: ['mainNavigation'],
        text: { margin: 0, '.bright': { color: '#fff' } },
        'trellik.ui.Text': { letterSpacing: 0 },
      },
    };
    const Item = connectStyle('item')(({ style }: { style: Style }) => (
      <Text style={style.text} styleName="bright" testID="text">
        Home
      </Text>
    ));
    render(
      <StyleProvider style={tree}>
        <Item />
      </StyleProvider>,
    );
    expect(styleOf('text')).toEqual({ margin: 0, color: '#fff', letterSpacing: 0 });
  });
});

describe('component entries', () => {
  const tree = {
    screen: {
      'trellik.ui.View': {
        'trellik.ui.Text': { color: 'grey', '.disabled': { opacity: 0.5 } },
      },
      'trellik.ui.Text': { size: 1 },
    },
    'trellik.ui.Text': { size: 0, weight: 4 },
  };
  const Screen = connectStyle('screen')(({ children }: { style: Style; children?: ReactNode }) => (
    <NativeView>{children}</NativeView>
  ));

  test('reach kit components at any distance, outermost first, below their own style', () => {
    render(
      <StyleProvider style={tree}>
        <Screen>
          <Text testID="outer">a</Text>
          <View>
            <NativeView>
              <View style={{ 'trellik.ui.Text': { size: 7 } }}>
                <Text testID="inner" styleName="disabled" style={{ weight: 9 }}>
                  b
                </Text>
              </View>
            </NativeView>
          </View>
        </Screen>
      </StyleProvider>,
    );
    // Outside the View two entries apply: size 0 and weight 4 from the top of the tree, then size
    // 1 from screen.
    expect(styleOf('outer')).toEqual({ size: 1, weight: 4 });
    // Size goes from 0 over 1 to 7, which the nearest View's style sets; grey and the disabled
    // opacity come from the View entry of screen, and weight 9 is the text's own.
    expect(styleOf('inner')).toEqual({ size: 7, weight: 9, color: 'grey', opacity: 0.5 });
  });

  test('leave a text inside a text its surroundings, variants apart', () => {
    const theme = { 'trellik.ui.Text': { color: 'black', '.bold': { fontWeight: 'bold' } } };
    render(
      <StyleProvider style={theme}>
        <Text style={{ color: 'red' }}>
          Read the{' '}
          <Text testID="word" styleName="bold" style={{ margin: 1 }}>
            terms
          </Text>
        </Text>
      </StyleProvider>,
    );
    // The theme's black must not appear here: on the inner text it would cover the red inherited
    // from the outer one. The entry's bold variant and the text's own margin remain.
    expect(styleOf('word')).toEqual({ fontWeight: 'bold', margin: 1 });
  });
});

test('useStyle reads an entry without connecting a component', () => {
  const { result } = renderHook(() => useStyle('entry', { styleName: 'a', style: { b: 2 } }), {
    wrapper: ({ children }) => (
      <StyleProvider style={{ entry: { '.a': { a: 1 } } }}>{children}</StyleProvider>
    ),
  });
  expect(result.current).toEqual({ a: 1, b: 2 });
});
