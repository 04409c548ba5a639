/*
 * Draws pictures the whole way from style name to native props and checks what the element with
 * the test id ends up with. The transformer is state that all pictures share, so it is removed
 * after each test. Loading is played by firing its event by hand.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { hasAddress, Image, ImageBackground, setImagePropsTransformer, Text } from '~/platform/kit';
import type { PictureSource } from './pictureProps';

const picture = () => screen.getByTestId('picture');

afterEach(() => setImagePropsTransformer(null));

test('every picture passes through the transformer with its size, and none after its removal', () => {
  setImagePropsTransformer(({ source, ...props }) => ({
    ...props,
    source: hasAddress(source) ? { uri: `${source.uri}?w=${props.style.width}` } : source,
  }));
  // A new element at each call: React skips the redraw when it gets the very element it drew
  // before, and setting the transformer draws nothing by itself.
  const draw = () => (
    <Image testID="picture" styleName="small" source={{ uri: 'https://a.at/b' }} />
  );
  const { rerender } = render(draw());
  expect(picture().props.source).toEqual({ uri: 'https://a.at/b?w=65' });
  setImagePropsTransformer(null);
  rerender(draw());
  expect(picture().props.source).toEqual({ uri: 'https://a.at/b' });
});

// An address that isn't a filled string counts as missing, so the placeholder 7 becomes the source
// and the area keeps its 65 by 65.
test.each<[object | null | undefined]>([
  [null],
  [undefined],
  [{ uri: '' }],
  [{ uri: null }],
  [{ uri: [] }],
  [{ uri: { url: 'https://a.at/b' } }],
])('%j is no source', (source) => {
  render(
    <Image
      testID="picture"
      styleName="small"
      source={source as PictureSource}
      placeholderSource={7}
    />,
  );
  expect(picture().props).toMatchObject({ source: 7, style: { width: 65, height: 65 } });
});

test('the grey area stays until its own picture has loaded', () => {
  const draw = (uri: string) => <Image testID="picture" styleName="placeholder" source={{ uri }} />;
  const { rerender } = render(draw('a'));
  expect(picture().props.style.backgroundColor).toBeTruthy();
  fireEvent(picture(), 'load');
  expect(picture().props.style.backgroundColor).toBeUndefined();
  // Nothing resets the mark of what has loaded: it still holds 'a', which doesn't equal 'b', and
  // so the grey is back.
  rerender(draw('b'));
  expect(picture().props.style.backgroundColor).toBeTruthy();
});

test('a background keeps its area and children without a picture', () => {
  render(
    <ImageBackground testID="picture" styleName="medium-wide placeholder">
      <Text>Summer menu</Text>
    </ImageBackground>,
  );
  expect(picture().props.style).toMatchObject({ width: '100%' });
  expect(screen.getByText('Summer menu')).toBeTruthy();
});
