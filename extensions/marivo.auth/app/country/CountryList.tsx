/*
 * Shows a full-screen list of countries that narrows as the user types, and reports the one
 * pressed. The full list is derived from the locale and the codes, then filtered at each render by
 * the search text, the only state held here. Visibility belongs to the caller: both ways out
 * merely call back, and the list stays open until `isVisible` turns false.
 */
import { useMemo, useState } from 'react';
import { FullScreenModalWrapper } from '~/extensions/marivo.pelnova/app/components/FullScreenModalWrapper';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Divider, PlainList, SearchField, type Style, Text, Touchable, View } from '~/platform/kit';
import { ext } from '../const';
import { getCountries, getCountryFlag } from './countryNames';
import type { CountryInfo } from './getCurrentCountry';

interface CountryListProps {
  isVisible: boolean;
  /** Offers all countries when empty. */
  codes: readonly string[];
  locale: string;
  onSelect(country: CountryInfo): void;
  onClose(): void;
  /** Colours and font. */
  look?: Style;
}

const FLAG = { fontSize: 25, lineHeight: 32 };
const ROW = { paddingVertical: 12 };

/** "o" finds "Österreich". */
const simplify = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

/** All over the screen: countries to search and choose from. */
export function CountryList({
  isVisible,
  codes,
  locale,
  onSelect,
  onClose,
  look = {},
}: CountryListProps) {
  const [search, setSearch] = useState('');
  // Memoised by identity, so the caller should pass the same `codes` array from render to render;
  // a new one with equal contents rebuilds the list.
  const countries = useMemo(() => getCountries(locale, codes), [locale, codes]);
  // Both sides are simplified alike: " öst" becomes "ost" and is found in "osterreich". The match
  // may start anywhere in the name, and blank input keeps all countries.
  const found = countries.filter(({ name }) => simplify(name).includes(simplify(search.trim())));
  // The component can stay mounted while hidden, so the search has to be reset on the way out.
  const close = () => {
    setSearch('');
    onClose();
  };
  // Choosing does not call `onClose`; the caller has to hide the list in `onSelect`.
  const select = (country: CountryInfo) => {
    setSearch('');
    onSelect(country);
  };
  const { color, backgroundColor, fontFamily, fontSize, placeholderTextColor, dividerColor } = look;

  return (
    <FullScreenModalWrapper
      isModalVisible={isVisible}
      closeModal={close}
      navBarTitle={I18n.t(ext('countryPicker.buttonText'))}
    >
      <View styleName="flexible" style={{ backgroundColor }}>
        <SearchField
          value={search}
          onChangeText={setSearch}
          onClear={() => setSearch('')}
          placeholder={I18n.t(ext('countryPicker.placeholder'))}
          placeholderTextColor={placeholderTextColor}
        />
        <PlainList
          data={found}
          question={search}
          keyExtractor={({ cca2 }: CountryInfo) => cca2}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item }: { item: CountryInfo }) => (
            <>
              <Touchable
                styleName="horizontal v-center md-gutter-horizontal"
                style={ROW}
                accessibilityRole="button"
                onPress={() => select(item)}
              >
                <Text style={FLAG}>{getCountryFlag(item.cca2)}</Text>
                <Text styleName="md-gutter-left" style={{ color, fontFamily, fontSize }}>
                  {item.name}
                </Text>
              </Touchable>
              <Divider styleName="line" style={{ borderColor: dividerColor }} />
            </>
          )}
        />
      </View>
    </FullScreenModalWrapper>
  );
}
