import {
  connectStyle,
  growWithText,
  hasLargeText,
  type Style,
  Text,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { PelnaIcon, type PelnaIconProps } from './PelnaIcon';

export interface PelnaCardSectionProps
  extends Pick<PelnaIconProps, 'defaultIcon' | 'iconName' | 'iconPath'> {
  title?: string;
  description?: string;
  /** What a press does, underlined. */
  action?: string;
  onPress?: () => void;
}

/** Gives way in a card of fixed height. */
const Gap = ({ height }: { height: number }) => (
  <View style={hasLargeText() ? { height } : { flex: 1, height }} />
);

const line = { flex: 1, minHeight: 25, marginHorizontal: 16 };

const PelnaCardSectionView = ({
  title = '',
  description = '',
  action = '',
  onPress,
  style,
  ...icon
}: PelnaCardSectionProps & { style: Style }) => (
  <Touchable accessibilityRole="button" onPress={onPress}>
    <View style={growWithText(style.cardSectionViewStyle)}>
      <Gap height={16} />
      <View styleName="horizontal v-center" style={line}>
        <PelnaIcon {...icon} color={style.iconStyle?.color} height={style.iconStyle?.height} />
        <Text numberOfLines={1} style={[style.titleStyle, { flexShrink: 1 }]}>
          {title}
        </Text>
      </View>
      <Gap height={16} />
      <Text numberOfLines={4} style={style.descriptionStyle}>
        {description}
      </Text>
      <Gap height={20} />
      <View styleName="v-center" style={line}>
        <View style={style.underlineStyle}>
          <Text numberOfLines={1} style={style.actionStyle}>
            {action}
          </Text>
        </View>
      </View>
      <Gap height={16} />
    </View>
  </Touchable>
);

/** A card that leads on: an icon with a title, a few lines and what comes next. */
export const PelnaCardSection = connectStyle(ext('PelnaCardSection'))(PelnaCardSectionView);
