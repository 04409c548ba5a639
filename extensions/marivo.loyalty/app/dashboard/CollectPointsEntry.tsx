import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { PelnaCardSection } from '~/extensions/marivo.pelnova/app/components/PelnaCardSection';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { type Style, Text } from '~/platform/kit';
import { ext } from '../const';

interface Props {
  /** "button", or a card for anything else. */
  layout?: string;
  /** What the names of the entry's texts begin with. */
  texts: string;
  buttonText?: string;
  action?: string;
  /** Points that the description promises. */
  count?: number;
  iconName: string;
  defaultIcon: string;
  /** Packaged picture for the card in place of the icon. */
  cardPicture?: number;
  loading?: boolean;
  onPress(): void;
  testID: string;
  /** Parts of the button: `button`, `icon` and `text`. */
  style?: Style;
}

const gap = { marginBottom: 8 };

/** A way to collect points: a button, or a card that explains it. */
export function CollectPointsEntry({
  layout = 'button',
  texts,
  buttonText = `${texts}ButtonText`,
  action = `${texts}CardSectionAction`,
  count,
  iconName,
  defaultIcon,
  cardPicture,
  loading,
  onPress,
  testID,
  style = {},
}: Props) {
  if (layout === 'button') {
    return (
      <PelnaButton
        iconName={iconName}
        defaultIcon={defaultIcon}
        loading={loading}
        onPress={onPress}
        viewStyle={gap}
        buttonStyle={style.button}
        iconStyle={style.icon}
        testID={testID}
      >
        <Text style={style.text}>{I18n.t(ext(buttonText))}</Text>
      </PelnaButton>
    );
  }
  return (
    <PelnaCardSection
      iconName={iconName}
      {...(cardPicture ? { iconPath: cardPicture } : { defaultIcon })}
      title={I18n.t(ext(`${texts}CardSectionTitle`))}
      description={I18n.t(ext(`${texts}CardSectionDescription`), { count })}
      action={I18n.t(ext(action))}
      onPress={onPress}
    />
  );
}
