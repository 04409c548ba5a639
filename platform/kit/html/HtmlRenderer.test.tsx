/*
 * Renders markup through HtmlRenderer, Html and SimpleHtml and checks what reaches the screen: the
 * words, their styles, the sizes of pictures and what a press opens. Two helpers walk the rendered
 * tree, one joining everything into a single string, the other keeping each outermost text apart.
 * Opening links is mocked for the whole module, and the element that one test registers isn't
 * removed afterwards.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image, Text, View } from 'react-native';
import { openURL } from '~/platform/device/links';
import { getHtmlElementStyle } from './getHtmlElementStyle';
import { Html } from './Html';
import { HtmlRenderer } from './HtmlRenderer';
import { registerHtmlElement } from './htmlElements';
import { SimpleHtml } from './SimpleHtml';
import type { PassProps } from './types';

// Jest lifts this call above the imports, so the components get the mock as well.
jest.mock('~/platform/device/links', () => ({ openURL: jest.fn(() => Promise.resolve()) }));

/** The text on the screen, as somebody would read it out. */
const readNode = (node: any): string =>
  typeof node === 'string' ? node : (node?.children ?? []).map(readNode).join('');
/**
 * Blocks are joined with nothing between them: two paragraphs "a" and "b" read as "ab".
 */
const read = () => readNode(screen.toJSON());

/** What stands in each text that isn't inside another. */
const readTexts = (node: any = screen.toJSON()): string[] =>
  node.type === 'Text' ? [readNode(node)] : (node.children ?? []).flatMap(readTexts);

// A break counts only when something follows it: the one after "two" at the end of a paragraph
// vanishes, while the one that closes the bold words stays, since "two" comes next. The names
// __proto__, constructor and valueOf are found on plain objects too, so looking up a style or
// renderer without an own-property check could return something that nobody set.
test.each([
  ['inline markup', '<p>Two <b>free</b> <i>coffees</i></p>', 'Two free coffees'],
  ['lists', '<ul><li>A</li><li>B</li></ul><ol start="3"><li>C</li></ol>', '•A•B3.C'],
  ['entities and blanks', '<p> a &amp;\n b </p>', 'a & b'],
  ['unknown tags', '<foo>shown <bar>all</bar></foo>', 'shown all'],
  ['scripts and styles', '<p>safe</p><script>alert(1)</script><style>p{}</style>', 'safe'],
  ['a break at the end', '<p>one<br>two<br></p>', 'one\ntwo'],
  ['a break at the end of bold words', '<p><b>one<br></b>two</p>', 'one\ntwo'],
  ['a break at the end, in bold', '<p>one<br><b>two<br></b></p>', 'one\ntwo'],
  ['broken markup', '<p>open <b>bold', 'open bold'],
  ['a page inside a text', 'a<html><head><title>b</title></head><body>c</body></html>d', 'acd'],
  [
    'names that records have',
    '<p id="__proto__" class="constructor">a</p><valueOf>b</valueOf>',
    'ab',
  ],
  ['nothing', '', ''],
])('reads %s', (_, html, text) => {
  render(<HtmlRenderer html={html} />);
  expect(read()).toBe(text);
});

// iPhones draw a text as one picture, and leave out one that is too high.
test.each([
  ['a paragraph', (lines: string) => `<p>${lines}</p>`],
  ['bold words in a paragraph', (lines: string) => `<p>a <b>${lines}</b></p>`],
])('many breaks in %s make several texts, with the same lines', (_, wrap) => {
  // Each third line, from 0 on, gets a second break and so a blank line after it: 299 + 100 = 399
  // breaks for 300 numbers. The texts are rejoined with one line break, so a split must use up
  // exactly one; a blank line lost or doubled at a seam fails the comparison.
  const lines = Array.from({ length: 300 }, (_, index) => `${index}${index % 3 ? '' : '<br>'}`);
  render(<HtmlRenderer html={wrap(lines.join('<br>'))} />);
  const texts = readTexts();
  expect(texts.join('\n').replace('a ', '')).toBe(lines.join('\n').replaceAll('<br>', '\n'));
  expect(Math.max(...texts.map((text) => text.split('\n').length))).toBeLessThan(25);
});

// The colours tell the three layers apart: #111111 comes from the base font, #222222 from the tag
// and #00ff00 from the attribute.
test('an inline style wins over the style of the tag, and that over the base font', () => {
  render(
    <HtmlRenderer
      html='<p>plain</p><h1>big</h1><h1 style="color: #00ff00; font-size: 2em">own</h1>'
      baseFontStyle={{ color: '#111111', fontSize: 10 }}
      tagStyles={{ h1: { color: '#222222', fontSize: 20 } }}
      emSize={12}
    />,
  );
  expect(screen.getByText('plain')).toHaveStyle({ color: '#111111', fontSize: 10 });
  expect(screen.getByText('big')).toHaveStyle({ color: '#222222', fontSize: 20 });
  expect(screen.getByText('own')).toHaveStyle({ color: '#00ff00' });
});

test.each([
  ['inherit', '#eeeeee'],
  ['WindowText', '#eeeeee'],
  ['Red !important', 'red'],
  ['rgb(1, 2, 3)', 'rgb(1, 2, 3)'],
])("a pasted colour that phones can't read leaves the theme's: %s", (pasted, color) => {
  // The font size stands beside the colour to show that only the unreadable declaration is
  // dropped, not the whole attribute.
  const style = `color: ${pasted}; font-size: 20px`;
  render(<HtmlRenderer html={`<p style="${style}">a</p>`} baseFontStyle={{ color: '#eeeeee' }} />);
  expect(screen.getByText('a')).toHaveStyle({ color, fontSize: 20 });
});

test('renderers get what the element says and where it stands', () => {
  // This mock draws no children, so "after" can be read only if the self-closing tag has ended
  // before it.
  const attachment = jest.fn((_attributes, _children, _style, _passProps) => <View />);
  const bold = jest.fn((_attributes, children) => <Text>{children}</Text>);
  render(
    <HtmlRenderer
      html='<p>see <b>this</b></p><p><attachment id="7" type="image"/>after</p>'
      renderers={{ attachment, b: bold }}
      alterNode={(node) =>
        node.name === 'attachment' && { ...node, attribs: { ...node.attribs, id: '8' } }
      }
      selectable
    />,
  );
  // The id was 7 in the markup; 8 shows that alterNode ran before the renderer. For other elements
  // it returns false, which leaves them as they are.
  expect(attachment.mock.calls[0][0]).toEqual({ id: '8', type: 'image' });
  expect(attachment.mock.calls[0][3]).toMatchObject({ parentWrapper: 'View', parentTag: 'p' });
  // Children that are words alone arrive as a plain string.
  expect(bold.mock.calls[0][1]).toBe('this');
  expect((bold.mock.calls[0] as unknown[])[3]).toMatchObject({
    parentWrapper: 'Text',
    selectable: true,
  });
  expect(read()).toBe('see thisafter');
});

test('a picture keeps its proportions and fits into the text', () => {
  jest.spyOn(Image, 'getSize').mockImplementation((_uri, succeed) => succeed?.(400, 100) as never);
  render(
    <HtmlRenderer
      html='<img src="https://x.test/a.png" alt="a"><img src="https://x.test/b.png" alt="b" width="200">'
      maxWidth={300}
    />,
  );
  // Without a width, 400 by 100 shrinks by 300 / 400 to 300 by 75. A width of 200 gives a height
  // of 200 / 400 * 100 = 50 and already fits.
  expect(screen.getByLabelText('a')).toHaveStyle({ width: 300, height: 75 });
  expect(screen.getByLabelText('b')).toHaveStyle({ width: 200, height: 50 });
});

test.each([
  ['www.x.test/page', 'http://www.x.test/page'],
  ['javascript:alert(1)', undefined],
])('a press on the link %s opens %s', (href, opened) => {
  // Both rows share the mock, and the whole list of calls is compared below, so calls of the row
  // before must not remain.
  jest.mocked(openURL).mockClear();
  render(<SimpleHtml body={`<p><a href="${href}">here</a></p>`} />);
  fireEvent.press(screen.getByText('here'));
  expect(jest.mocked(openURL).mock.calls).toEqual(opened ? [[opened]] : []);
});

test('registered elements get the content record; the caller comes before them', () => {
  // Registering comes before the render because Html reads the registered names while it renders;
  // a tag that isn't among them would become a span.
  registerHtmlElement('x-shop', ({ element, resource, renderElement }) => (
    <Text>
      {(resource as { shops: Record<string, string> }).shops[element.attribs.id]}
      {element.children.map(renderElement)}
    </Text>
  ));
  // The registered element would draw "Wien" for id 2, so "own" in its place shows that the caller
  // wins. For id 1 the caller returns undefined and the registered element draws "Graz" and the
  // bold child.
  const body = '<p>at</p><x-shop id="1"><b>!</b></x-shop><x-shop id="2"></x-shop>';
  const shops = { 1: 'Graz', 2: 'Wien' };
  render(
    <Html
      body={body}
      resource={{ shops }}
      renderElement={(element) => (element.attribs.id === '2' ? <Text>own</Text> : undefined)}
    />,
  );
  expect(read()).toBe('atGraz!own');
});

test('gives the style that an element would have', () => {
  const passProps = { tagStyles: { img: { marginTop: 4 } } } as unknown as PassProps;
  // The bare "color" has no value and must not spoil the width before it.
  expect(getHtmlElementStyle('img', { style: 'width: 50px; color' }, passProps)).toMatchObject({
    marginTop: 4,
    width: 50,
  });
});
