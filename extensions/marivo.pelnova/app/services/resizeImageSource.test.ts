/*
 * Checks which address a picture ends up with: the resizing service's, filled in with the box in
 * pixels, or its own, untouched.
 */
import { PixelRatio } from 'react-native';
import { hasAddress } from '~/platform/kit';
import { resizeImageSource, setResizeImageSourceFormatString } from './resizeImageSource';

/**
 * In a plain replacement string "$&" would stand for the matched text; here it has to arrive
 * encoded, as %24%26.
 */
const uri = 'https://example.com/bread.jpg?size=$&';
const resize = (props: object) => {
  const { source } = resizeImageSource({ style: {}, ...props });
  return hasAddress(source) ? source.uri : undefined;
};

test.each([
  ['a square box', { width: 100, height: 100 }, '300x300/square'],
  ['another box', { width: 100, height: 50 }, '300x150/fit'],
])('asks for the pixels of %s', (_, style, expected) => {
  jest.spyOn(PixelRatio, 'getPixelSizeForLayoutSize').mockImplementation((points) => points * 3);
  setResizeImageSourceFormatString(
    'https://resize.example/{{width}}x{{height}}/{{transformation}}/{{url}}',
  );
  expect(resize({ source: { uri }, style })).toBe(
    `https://resize.example/${expected}/${encodeURIComponent(uri)}`,
  );
});

// The format string set by the table above is still in place here. Without it every address would
// be left alone, whatever the props say.
test.each([
  ['asked to', { source: { uri }, skipTransform: true }, uri],
  ['the box is measured in percent', { source: { uri }, style: { width: '100%' } }, uri],
  ['the picture is in the address', { source: { uri: 'data:image/png,' } }, 'data:image/png,'],
  ['it is packaged with the app', { source: { uri: '/assets/gift.png' } }, '/assets/gift.png'],
  ['there is none', {}, undefined],
])('leaves the address alone where %s', (_, props, expected) => {
  expect(resize(props)).toBe(expected);
});
