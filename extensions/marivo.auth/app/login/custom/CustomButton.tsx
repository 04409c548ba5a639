/*
 * Draws one button of a backend-defined login screen and leaves the meaning of a press to the
 * caller.
 */
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { getTestProps, Text } from '~/platform/kit';
import type { CustomComponent } from './types';

interface Props {
  component: CustomComponent;
  /** Some field of the login is empty. */
  isIncomplete: boolean;
  onPress: () => void;
}

/**
 * An incomplete login disables the button unless skipDisable is exactly true; the string "true"
 * would not count. An absent testID spreads nothing.
 */
export const CustomButton = ({ component, isIncomplete, onPress }: Props) => (
  <PelnaButton
    iconName={component.iconName}
    defaultIcon={component.defaultIcon}
    fullWidth={component.fullWidth}
    buttonStyle={component.buttonStyle}
    disabled={isIncomplete && component.skipDisable !== true}
    onPress={onPress}
    {...(component.testID && getTestProps(component.testID))}
  >
    <Text style={component.textStyle}>{component.text}</Text>
  </PelnaButton>
);
