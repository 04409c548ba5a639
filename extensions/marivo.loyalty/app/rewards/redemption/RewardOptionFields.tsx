/*
 * Draws the choices of a reward as menus and, where asked for, a quantity picker. The selection
 * and the quantity belong to the options object, so both redeeming screens can share these fields
 * and still read the result from their own redemption.
 */
import { DropDownMenu, type Style } from '~/platform/kit';
import type { Bounty } from '../../state/types';
import { getAvailableQuantityForBounty } from '../rewardRecord';
import { getTimeRangeTextForBounty } from '../rewardTexts';
import { QuantityPicker } from './QuantityPicker';
import type { RewardOptions } from './useRewardOptions';

interface Props {
  reward: Bounty;
  options: RewardOptions;
  /**
   * Decided by the screen, since the shipping screen leaves the quantity out for stamp rewards.
   */
  hasQuantity: boolean;
  /** What the member can spend. */
  points: number;
  /** The look of the menus. */
  style?: Style;
}

/** One menu for each choice that a reward offers, and how many the member wants. */
export function RewardOptionFields({ reward, options, hasQuantity, points, style }: Props) {
  // A choice copies the selection and replaces the entry of its group, so the other menus keep
  // theirs.
  const { groups, selection, setSelection, quantity, setQuantity } = options;
  // The text below the picker tells what remains after the order: with 5 available and 2 chosen it
  // is made for 3. For a negative number, which the picker takes as unlimited, it isn't shown.
  const available = getAvailableQuantityForBounty(reward);
  return (
    <>
      {groups.map(({ key, options: choices }) => (
        <DropDownMenu
          key={key}
          options={choices}
          titleProperty="label"
          selectedOption={selection[key]}
          onOptionSelected={(option) => setSelection({ ...selection, [key]: option })}
          style={style}
          testID={`reward.variation.${key}`}
        />
      ))}
      {hasQuantity ? (
        <QuantityPicker
          quantity={quantity}
          onQuantityChange={setQuantity}
          availableQuantity={available}
          availablePoints={points}
          neededPoints={reward.needed_points ?? 0}
          timeRangeText={getTimeRangeTextForBounty(reward, available - quantity)}
        />
      ) : null}
    </>
  );
}
