import { render, screen } from '@testing-library/react-native';
import { setKitDefaults } from '../engine';
import { WINDOW_WIDTH } from '../engine/dimensions';
import { SoftHyphens } from './SoftHyphens';
import { Text, Title } from './texts';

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
  expect(await screen.findByText(divided.replaceAll(/(?<!Pre)-/g, '\u00ad'))).toBeTruthy();
});

test('what the data lack is no text', () => {
  render(
    <Text testID="name">
      <SoftHyphens>{null}</SoftHyphens>
    </Text>,
  );
  expect(screen.getByTestId('name')).toHaveTextContent('');
});

test.each([
  [1, ['title', 'large']],
  [1.1, ['title', 'one line', 'large']],
])(
  'titles break words that can be wider than a screen (letters of the size %d: %j)',
  async (fontScale, broken) => {
    setKitDefaults({ getLanguage: () => 'de' });
    globalThis.device?.set({ info: { fontScale } });
    const word = 'Donaudampfschifffahrtsgesellschaft';
    render(
      <>
        <Title testID="title">{word}</Title>
        <Title testID="one line" numberOfLines={1}>
          {word}
        </Title>
        <Title testID="fitting">Unsere Nutzungsbedingungen</Title>
        <Title testID="large" style={{ fontSize: WINDOW_WIDTH / 13 }}>
          Unsere Nutzungsbedingungen
        </Title>
      </>,
    );
    const found = await screen.findAllByText(/\u00ad/);
    expect(found).toEqual(broken.map((id) => screen.getByTestId(id)));
    globalThis.device?.set({ info: { fontScale: 1 } });
  },
);
