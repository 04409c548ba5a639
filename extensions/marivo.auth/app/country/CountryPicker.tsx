/*
 * Renders a button with the chosen country's flag and name, or a placeholder, and opens the
 * country list on a press. The choice is held by the parent: it comes in through `selectedCountry`
 * and goes out through `onChange`, while only the open state is kept here.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { getSelectedLocale } from '~/extensions/trellik.i18n/app/state/selectors';
import { connectStyle, type Style, Text, Touchable } from '~/platform/kit';
import { ext } from '../const';
import { CountryList } from './CountryList';
import { getCountryFlag } from './countryNames';
import type { CountryInfo } from './getCurrentCountry';

export interface CountryPickerProps {
  selectedCountry?: CountryInfo;
  /** Codes of the countries on offer; all when empty. */
  allowedCountryCodes?: readonly string[];
  onChange?: (country: CountryInfo) => void;
  onClose?: () => void;
  placeholder?: string;
  /** The language of the country names; the app's by default. */
  selectedLocale?: string;
  testID?: string;
}

const NO_COUNTRY: CountryInfo = { cca2: '', name: '' };
/**
 * One shared array, since the list memoises its countries by the identity of `codes`; a literal as
 * the parameter's default would be new at each render.
 */
const ALL_COUNTRIES: string[] = [];
const FLAG = { fontSize: 25, lineHeight: 32, marginRight: 10 };

function CountryPickerView({
  selectedCountry: { cca2, name } = NO_COUNTRY,
  allowedCountryCodes = ALL_COUNTRIES,
  onChange,
  onClose,
  placeholder = I18n.t(ext('countryPicker.buttonText')),
  selectedLocale,
  style,
  testID,
}: CountryPickerProps & { style: Style }) {
  // Country names follow `selectedLocale` if given, then the app's language, then German.
  const appLocale = useSelector(getSelectedLocale);
  const [isOpen, setIsOpen] = useState(false);
  const close = () => {
    setIsOpen(false);
    onClose?.();
  };
  // A pick reports the country first and then closes, so `onClose` runs after `onChange` here, and
  // alone when the list is dismissed.
  const select = (country: CountryInfo) => {
    onChange?.(country);
    close();
  };
  return (
    <>
      <Touchable
        activeOpacity={1}
        accessibilityRole="button"
        accessibilityLabel={name ? `${placeholder}: ${name}` : placeholder}
        onPress={() => setIsOpen(true)}
        style={style.button}
        testID={testID}
      >
        {cca2 ? <Text style={FLAG}>{getCountryFlag(cca2)}</Text> : null}
        <Text style={cca2 ? undefined : style.notSelectedTextStyle}>{name || placeholder}</Text>
      </Touchable>
      <CountryList
        isVisible={isOpen}
        codes={allowedCountryCodes}
        locale={selectedLocale ?? (appLocale || 'de')}
        onSelect={select}
        onClose={close}
        look={style.countryPickerStyle}
      />
    </>
  );
}

/** A form field for a country. */
export const CountryPicker = connectStyle(ext('CountryPicker'))(CountryPickerView);
