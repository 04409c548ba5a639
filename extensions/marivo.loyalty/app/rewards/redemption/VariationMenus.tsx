/*
 * Draws a menu for each group of variations and reports a choice to its owner, which holds the
 * selection.
 */
import { DropDownMenu, type Style } from '~/platform/kit';
import type { VariationGroup } from '../../state/types';
import type { VariationSelection } from './variations';

interface Props {
  groups: VariationGroup[];
  /**
   * Holds the chosen option under the key of its group.
   */
  selection: VariationSelection;
  /**
   * Receives the whole new selection and not just the changed entry, so it can replace the old
   * one.
   */
  onChange: (selection: VariationSelection) => void;
  style?: Style;
}

/** One menu for each choice that a reward offers. */
export const VariationMenus = ({ groups, selection, onChange, style }: Props) => (
  <>
    {groups.map(({ key, options }) => (
      <DropDownMenu
        key={key}
        options={options}
        titleProperty="label"
        selectedOption={selection[key]}
        onOptionSelected={(option) => onChange({ ...selection, [key]: option })}
        style={style}
        testID={`reward.variation.${key}`}
      />
    ))}
  </>
);
