/*
 * Draws the consent as a large check box with its description and up to two links below it. It
 * keeps no state: `checked` comes from the parent, `onChange` reports a press on the box, and
 * `openLink` gets the URL of a pressed link, so the parent decides how to open it.
 */
import { PelnaCheckBox } from '~/extensions/marivo.pelnova/app/components/PelnaCheckBox';
import { PelnaIcon } from '~/extensions/marivo.pelnova/app/components/PelnaIcon';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { getTestProps, type Style, Text, View } from '~/platform/kit';
import { ext } from '../const';
import type { TermsLinks } from '../services/termsLinks';

interface TermsCheckBoxProps {
  checked: boolean;
  onChange: (checked: boolean) => void;
  links: TermsLinks;
  openLink: (url: string) => void;
  style: Style;
}

const text = textsOf(ext('groupedRegisterScreen'));

/** The consent in large, with the two texts it is about. */
export function TermsCheckBox({ checked, onChange, links, openLink, style }: TermsCheckBoxProps) {
  // Without a URL there is nothing to open, so the link is left out. If only `links.terms` is set,
  // the first link appears alone.
  const renderLink = (key: string, testID: string, url: string) =>
    url ? (
      <Text
        style={style.highlightedText}
        styleName="sm-gutter-top"
        accessibilityRole="link"
        onPress={() => openLink(url)}
        {...getTestProps(testID)}
      >
        {text(key)}
      </Text>
    ) : null;
  // The description appears twice: as text beside the box and as the label of the box, which has
  // no text of its own for screen readers.
  return (
    <View styleName="horizontal">
      <PelnaCheckBox
        checked={checked}
        onChange={onChange}
        style={style.checkBox}
        checkedImage={
          <PelnaIcon defaultIcon="checkbox-on" style={{ iconStyle: style.checkedIcon }} />
        }
        unCheckedImage={
          <PelnaIcon defaultIcon="checkbox-off" style={{ iconStyle: style.uncheckedIcon }} />
        }
        {...getTestProps('auth.tos.checkbox')}
        accessibilityLabel={text('tosDescription')}
      />
      <View styleName="flexible md-gutter-left">
        <Text style={style.checkBoxDescription}>{text('tosDescription')}</Text>
        {renderLink('conditionsOfPrticipation', 'auth.tosLink', links.terms)}
        {renderLink('privacyPolicy', 'auth.privacyLink', links.privacyPolicy)}
      </View>
    </View>
  );
}
