/*
 * Checks where long words may break, first in plain texts by language, then in titles by the size
 * of their letters. The patterns load on demand, so these tests wait for the divided text to
 * appear.
 */
import { render, screen } from '@testing-library/react-native';
import { setKitDefaults } from '../engine';
import { WINDOW_WIDTH } from '../engine/dimensions';
import { SoftHyphens } from './SoftHyphens';
import { Text, Title } from './texts';

// Hyphens in the third column mark soft ones. Words under eleven letters, such as "Bäckerei", stay
// whole, and so do codes with digits and addresses.
test.each([
  ['de', 'Einladungspunkte', 'Ein-la-dungs-punkte'],
  ['de', 'Bäckerei Landstraßenfest', 'Bäckerei Land-stra-ßen-fest'],
  ['en', 'Pre-existing participation', 'Pre-existing par-tici-pa-tion'],
  ['de', 'Treuepunkte', 'Treue-punkte'],
  ['de', 'Der Code KIPFERLTAGE10 gilt', 'Der Code KIPFERLTAGE10 gilt'],
  ['de', 'bestellungen@backstuben.example', 'bestellungen@backstuben.example'],
])('in "%s", "%s" may break as in "%s"', async (language, text, divided) => {
  setKitDefaults({ getLanguage: () => language });
  render(
    <Text>
      <SoftHyphens>{text}</SoftHyphens>
    </Text>,
  );
  // The hyphen after "Pre" is a real one and stays.
  expect(await screen.findByText(divided.replaceAll(/(?<!Pre)-/g, '\u00ad'))).toBeTruthy();
});

// An empty text has no long word, so nothing is loaded and there is nothing to wait for.
test('what the data lack is no text', () => {
  render(
    <Text testID="name">
      <SoftHyphens>{null}</SoftHyphens>
    </Text>,
  );
  expect(screen.getByTestId('name')).toHaveTextContent('');
});

// At a twentieth of the window's width, a line is 20 letter sizes wide, but only 12.5 at a scale
// of 1.6. There even "Nutzungsbedingungen" with its 19 letters is divided.
test.each([
  [1, ['long', 'large']],
  [1.2, ['long', 'one line', 'large']],
  [1.6, ['long', 'one line', 'large', 'fitting']],
])(
  'in letters of the size %d, titles break words that can be wider than the screen: %j',
  async (fontScale, broken) => {
    setKitDefaults({ getLanguage: () => 'de' });
    globalThis.device?.set({ info: { fontScale } });
    const long = 'Donaudampfschifffahrtsgesellschaft';
    const style = { fontSize: WINDOW_WIDTH / 20 };
    render(
      <>
        <Title testID="long" style={style}>
          {long}
        </Title>
        <Title testID="one line" style={style} numberOfLines={1}>
          {long}
        </Title>
        <Title testID="large" style={{ fontSize: WINDOW_WIDTH / 13 }}>
          Unsere Nutzungsbedingungen
        </Title>
        <Title testID="fitting" style={style}>
          Unsere Nutzungsbedingungen
        </Title>
      </>,
    );
    const found = await screen.findAllByText(/\u00ad/);
    // Set back before the expectation, which would throw past it and leave large letters to later
    // tests.
    globalThis.device?.set({ info: { fontScale: 1 } });
    expect(found.map(({ props }) => props.testID)).toEqual(broken);
  },
);
