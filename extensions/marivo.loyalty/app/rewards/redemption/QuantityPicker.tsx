/*
 * Shows a quantity between a minus and a plus button and reports a new one to its owner, which
 * holds the number. One check decides both whether a button looks usable and whether its press has
 * an effect, so the two can't disagree. The result comes back as a new quantity prop.
 */
import { Button, Caption, connectStyle, Icon, type Style, Text, View } from '~/platform/kit';
import { ext } from '../../const';

interface Props {
  quantity: number;
  onQuantityChange: (quantity: number) => void;
  /** Negative for unlimited. */
  availableQuantity?: number;
  /** What the member can spend. */
  availablePoints?: number;
  /** What one unit costs. */
  neededPoints?: number;
  /** How many are left. */
  timeRangeText?: string;
  style: Style;
}

function QuantityPickerView({
  quantity,
  onQuantityChange,
  availableQuantity = -1,
  availablePoints = 0,
  neededPoints = 0,
  timeRangeText = '',
  style,
}: Props) {
  // Going up needs both enough units and enough points: with 200 points at 100 each, 2 is allowed
  // and 3 isn't, as 300 are needed. Going down is bound by 1 alone, so a member whose quantity has
  // come to exceed the limits can still lower it.
  const canHave = (next: number) =>
    next >= 1 &&
    (next < quantity ||
      ((availableQuantity < 0 || next <= availableQuantity) &&
        availablePoints >= neededPoints * next));
  // The buttons are dimmed but not disabled, so a press still arrives here and has to be checked.
  const step = (next: number) => () => {
    if (canHave(next)) onQuantityChange(next);
  };
  // The text below the buttons is left out for unlimited units and also when none are left.
  return (
    <View styleName="center sm-gutter-vertical">
      <View style={style.container}>
        <Button
          styleName="clear tight"
          style={style.button}
          onPress={step(quantity - 1)}
          testID="quantity.less"
        >
          <Icon
            name="minus-button"
            style={[style.decreaseIcon, SIZE, dim(canHave(quantity - 1))]}
          />
        </Button>
        <Text style={style.text} testID="quantity">
          {quantity}
        </Text>
        <Button
          styleName="clear tight"
          style={style.button}
          onPress={step(quantity + 1)}
          testID="quantity.more"
        >
          <Icon name="plus-button" style={[style.increaseIcon, SIZE, dim(canHave(quantity + 1))]} />
        </Button>
      </View>
      {availableQuantity > 0 ? <Caption styleName="sm-gutter-top">{timeRangeText}</Caption> : null}
    </View>
  );
}

const SIZE = { height: 22, fontSize: 22 };
const dim = (isUsable: boolean) => ({ opacity: isUsable ? 1 : 0.3 });

/** How many units of a reward the member wants, within what is left and affordable. */
export const QuantityPicker = connectStyle(ext('QuantityPicker'))(QuantityPickerView);
