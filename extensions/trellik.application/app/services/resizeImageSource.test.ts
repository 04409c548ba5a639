/*
 * Checks the proxy address that `resizeImageSource` builds, and which sources it leaves alone.
 */
import { resizeImageSource } from './resizeImageSource';

test.each([
  ['https://files.example/a b.png', 'ssl:files.example/a b.png'],
  ['http://files.example/a.png', 'files.example/a.png'],
])('the picture %s comes from the proxy in the size in which it is shown', (uri, address) => {
  const { source } = resizeImageSource({ source: { uri }, style: { width: 50, height: 20 } });
  const { searchParams } = new URL((source as { uri: string }).uri);
  expect([...searchParams.keys()]).toEqual(['url', 'w', 't', 'h']);
  expect(searchParams.get('url')).toBe(address);
  // 50 by 20 gives 2.5. The ratio is compared because the pixel numbers themselves depend on the
  // screen's density.
  expect(Number(searchParams.get('w')) / Number(searchParams.get('h'))).toBe(2.5);
});

test('a picture without an address, or with its content in it, stays as it is', () => {
  for (const source of [undefined, {}, { uri: 'data:image/png;base64,AA==' }]) {
    const props = { source, style: {} };
    // `toBe` asks for the same object, not an equal copy.
    expect(resizeImageSource(props)).toBe(props);
  }
});
