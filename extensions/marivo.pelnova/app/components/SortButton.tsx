import { getTestProps, type Style, Text, Touchable } from '~/platform/kit';
import sortIcon from '../assets/sort_icon.png';
import { PelnaIcon } from './PelnaIcon';

interface Props {
  text?: string;
  showIcon?: boolean;
  onPress?: () => void;
  style?: { text?: Style; icon?: Style; button?: Style };
}

const NO_STYLE = {};

/** Opens the sorting of a list; without a text there is no button. */
export const SortButton = ({ text = '', showIcon = true, onPress, style = NO_STYLE }: Props) =>
  text ? (
    <Touchable
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={() => onPress?.()}
      style={[{ flexDirection: 'row', alignItems: 'center', padding: 5 }, style.button]}
      {...getTestProps('button.sort')}
    >
      {showIcon ? (
        <PelnaIcon
          iconPath={sortIcon}
          height={style.icon?.height ?? 20}
          style={{ imageIconStyle: style.icon }}
        />
      ) : null}
      <Text style={style.text}>{text}</Text>
    </Touchable>
  ) : null;
