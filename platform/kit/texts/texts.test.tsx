/*
 * Renders the kit's icons, texts and press areas and checks the props that reach the native views.
 * Styles go in through `style`, a `styleName` or a merged theme, and come out resolved on the
 * drawn element. The system and the font scale belong to a device shared by the tests, so a test
 * that changes them puts them back at its end: later ones count on Android and a scale of 1.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View as NativeView } from 'react-native';
import {
  Button,
  connectStyle,
  getTheme,
  Icon,
  Modal,
  mergeStyles,
  registerFontFaces,
  registerIcons,
  type Style,
  StyleProvider,
  setKitDefaults,
  Text,
  TextLimit,
  Touchable,
  View,
} from '~/platform/kit';

/**
 * A native view that keeps the props it is given, so that tests can read size and color from it.
 */
const Drawing = (props: object) => <NativeView testID="drawing" {...props} />;
/**
 * Also finds what is hidden from screen readers, and gives null instead of throwing when nothing
 * is drawn.
 */
const drawing = () => screen.queryByTestId('drawing', { includeHiddenElements: true });

describe('Icon', () => {
  beforeAll(() =>
    registerIcons([
      { name: 'circle', icon: Drawing },
      { name: 'share', icon: Drawing },
    ]),
  );

  // `fontSize` goes before `height`, and that before `width`: of 16, 20 and 30 the 16 counts. A
  // percentage is no number to draw with, so 24 is taken.
  test.each([
    [{ fontSize: 16, height: 20, width: 30 }, 16],
    [{ height: 20, width: 30 }, 20],
    [{ width: 12 }, 12],
    [{ width: '50%' }, 24],
  ])('takes the size from %j', (style, size) => {
    render(<Icon name="circle" color="red" style={style} />);
    expect(drawing()?.props).toMatchObject({
      width: size,
      height: size,
      color: 'red',
      stroke: 'red',
    });
  });

  // Plain objects inherit a `constructor`, so a bare lookup in `drawings` would find a function
  // under that name and try to draw it.
  test.each(['nothing', '', undefined, 'constructor'])(
    'draws nothing for the name "%s"',
    (name) => {
      expect(render(<Icon name={name} />).toJSON()).toBeNull();
    },
  );

  test('gives a registered drawing precedence over the glyph of its name', () => {
    render(<Icon name="share" />);
    expect(drawing()).not.toBeNull();
  });

  test('takes a variant that an entry sets for icons in buttons in views', () => {
    // The nesting follows the tree drawn below: icons in buttons in views in `bar`. The variant
    // has to win over the blue beside it.
    const entry = {
      bar: {
        'trellik.ui.View': {
          'trellik.ui.Button': {
            'trellik.ui.Icon': { color: 'blue', '.disabled': { color: 'grey' } },
          },
        },
      },
    };
    const Bar = connectStyle('bar')((_props: { style: Style }) => (
      <View>
        <Button styleName="clear">
          <Icon name="circle" styleName="disabled" />
        </Button>
      </View>
    ));
    render(
      <StyleProvider style={mergeStyles(getTheme(), entry)}>
        <Bar />
      </StyleProvider>,
    );
    expect(drawing()?.props.color).toBe('grey');
  });
});

describe('Text', () => {
  // A weight or a slant beside such a face would be drawn twice; Android takes another font.
  test.each([
    ['B', { fontFamily: 'Rubik', fontWeight: '700' }],
    ['B', { fontFamily: 'R', fontWeight: 'bold' }],
    ['B', { fontFamily: 'B', fontWeight: 'bold' }],
    ['I', { fontFamily: 'R', fontStyle: 'italic' }],
    ['BI', { fontFamily: 'B', fontStyle: 'italic' }],
  ] as const)('draws with the face %s alone: %j', (fontFamily, style) => {
    // A style may name the family or one of its faces. From `R`, bold leads to `B`; from `B`,
    // italic leads to `BI`, so the weight that the face stands for isn't lost.
    registerFontFaces({ Rubik: { regular: 'R', bold: 'B', italic: 'I', boldItalic: 'BI' } });
    render(<Text testID="text" style={style} />);
    const { style: drawn } = screen.getByTestId('text').props;
    expect(drawn).toMatchObject({ fontFamily, fontWeight: 'normal', fontStyle: 'normal' });
  });

  // 5 and the reserve of 0.1 make 5.1. `paddingVertical` outranks `padding` even when it is 0,
  // which leaves 0.1 alone. With a fixed height the style stays as it is.
  test.each([
    [{ padding: 5 }, 5.1],
    [{ padding: 5, paddingVertical: 0 }, 0.1],
    [{ height: 20 }, undefined],
  ])('gets a little room below on iPhones, beside its own space: %j', (style, paddingBottom) => {
    globalThis.device?.set({ os: 'ios' });
    render(<Text testID="text" style={style} />);
    expect(screen.getByTestId('text').props.style.paddingBottom).toBe(paddingBottom);
    globalThis.device?.set({ os: 'android' });
  });

  test('takes no height while it is empty and collapsible', () => {
    const { rerender, toJSON } = render(<Text styleName="collapsible">{''}</Text>);
    expect(toJSON()).toBeNull();
    // 0 is content, though falsy: a plain truth check would make a count of zero vanish.
    rerender(<Text styleName="collapsible">{0}</Text>);
    expect(toJSON()).not.toBeNull();
  });
});

// At a scale of 1.2 two lines become max(3, 2 × 2) = 4. In the bar the limit of 1 holds the
// letters at their usual size, so the 2 lines stay and no word is divided. The modal lies inside
// the bar in the tree but gets the room of a page. A selectable text gets the lines without the
// hyphens.
test('large letters get more lines and break long words; a bar holds its own small, not its modals', async () => {
  setKitDefaults({ getLanguage: () => 'de' });
  globalThis.device?.set({ info: { fontScale: 1.2 } });
  const drawText = (testID: string, selectable = false) => (
    <Text testID={testID} numberOfLines={2} selectable={selectable}>
      Rechnungsarchiv
    </Text>
  );
  render(
    <>
      {drawText('on the page')}
      {drawText('to be copied', true)}
      <TextLimit value={1}>
        {drawText('in a bar')}
        <Modal>{drawText('in its modal')}</Modal>
      </TextLimit>
    </>,
  );
  // Waits for the first divided text, so hyphens that come after the first render count, too.
  const broken = await screen.findAllByText(/\u00ad/);
  const drawn = ['on the page', 'to be copied', 'in a bar', 'in its modal'].map((place) => {
    const text = screen.getByTestId(place);
    return [text.props.numberOfLines, broken.includes(text)];
  });
  expect(drawn).toEqual([
    [4, true],
    [4, false],
    [2, false],
    [4, true],
  ]);
  globalThis.device?.set({ info: { fontScale: 1 } });
});

// The sentence is longer than the 30 characters below which nothing is bound. "Online-" stays as
// it is, since the letter before its hyphen follows another letter.
test('"E-Mail" stays whole at the end of a line; what can be copied holds no further signs', () => {
  const words = 'Wir haben dir eine E-Mail mit einem Online-Gutschein geschickt.';
  render(
    <>
      <Text testID="shown">{words}</Text>
      <Text testID="copied" selectable>
        {words}
      </Text>
    </>,
  );
  expect(screen.getByTestId('shown').props.children).toBe(words.replace('E-', 'E-\u2060'));
  expect(screen.getByTestId('copied').props.children).toBe(words);
});

describe('Touchable', () => {
  test('takes no presses without a handler or while disabled', () => {
    const outer = jest.fn();
    const inner = jest.fn();
    render(
      <Touchable onPress={outer}>
        <Touchable>
          <Text>plain</Text>
        </Touchable>
        <Touchable disabled onPress={inner}>
          <Text>disabled</Text>
        </Touchable>
      </Touchable>,
    );
    // The area around this text has no handler and is a plain view, so the press goes on to the
    // outer one.
    fireEvent.press(screen.getByText('plain'));
    fireEvent.press(screen.getByText('disabled'));
    expect(outer).toHaveBeenCalled();
    expect(inner).not.toHaveBeenCalled();
  });
});

test('on iPhones a screen reader offers the buttons of a row as its actions', () => {
  globalThis.device?.set({ os: 'ios' });
  const open = jest.fn();
  const like = jest.fn();
  const drawRow = (isOffered: boolean) => (
    <Touchable testID="row" onPress={open}>
      <Text>Kaffee</Text>
      <Button disabled={!isOffered} onPress={like}>
        <Text>Merken</Text>
      </Button>
    </Touchable>
  );
  render(drawRow(true));
  const row = screen.getByTestId('row');
  // The button adds itself in an effect after the first render; the row then renders again with
  // the action. Its name and label are both the text in the button.
  expect(row.props.accessibilityActions).toEqual([{ name: 'Merken', label: 'Merken' }]);
  fireEvent(row, 'accessibilityAction', { nativeEvent: { actionName: 'Merken' } });
  expect(like).toHaveBeenCalledTimes(1);
  expect(open).not.toHaveBeenCalled();

  // A disabled button has no label to register, so the effect's cleanup takes it out of the row.
  screen.rerender(drawRow(false));
  expect(screen.getByTestId('row').props.accessibilityActions).toBeUndefined();
  globalThis.device?.set({ os: 'android' });
});
