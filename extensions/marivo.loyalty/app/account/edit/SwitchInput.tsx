/*
 * Puts a switch beside optional markup; the caller holds the value and learns of a change through
 * onChange.
 */
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { type Style, Switch, View } from '~/platform/kit';

interface Props {
  name: string;
  /** Read to members who can't see the page. */
  label: string;
  /**
   * Only true itself turns the switch on: undefined, '' and the text "true" all show it off.
   */
  value: unknown;
  onChange: (value: boolean) => void;
  /** Markup beside the switch. */
  description: string;
  customTagStyles?: Record<string, Style>;
  /** The switch's colours. */
  style?: Style;
}

/**
 * The style is spread as props of the Switch, ahead of the others, so it can't replace the value
 * or the handler.
 */
export const SwitchInput = ({
  name,
  label,
  value,
  onChange,
  description,
  customTagStyles,
  style,
}: Props) => (
  <View styleName="horizontal v-center">
    <Switch
      {...style}
      value={value === true}
      onValueChange={onChange}
      accessibilityLabel={label}
      testID={`switch.${name}`}
    />
    {description ? (
      <View styleName="flexible">
        <PelnaHtml html={description} customTagStyles={customTagStyles} />
      </View>
    ) : null}
  </View>
);
