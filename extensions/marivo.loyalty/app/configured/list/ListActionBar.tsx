import { ButtonGroup } from '~/extensions/marivo.core-ui/app/components/ButtonGroup';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Button, Icon, resolveVariable, type Style, Text, TextLimit, View } from '~/platform/kit';
import { ext } from '../../const';

interface ActionProps {
  iconName: string;
  label: string;
  /** Whether the list is not as it was at first. */
  isActive: boolean;
  onPress: () => void;
  /** The group's margins. */
  style?: Style;
  parts: Style;
}

const Action = ({ iconName, label, isActive, onPress, style, parts }: ActionProps) => (
  <Button styleName="clear" style={style} onPress={onPress}>
    <View>
      <Icon name={iconName} color={resolveVariable('text.color')} />
      {isActive ? <View styleName="badge" style={parts.notificationBadge} /> : null}
    </View>
    <Text style={parts.buttonGroupText}>{label}</Text>
  </Button>
);

interface Props {
  onFilterPress?: () => void;
  isFiltered: boolean;
  onSortPress?: () => void;
  isSorted: boolean;
  style: Style;
}

/** Opens the filters and the orders of a list, where it has them. */
export const ListActionBar = ({
  onFilterPress,
  isFiltered,
  onSortPress,
  isSorted,
  style,
}: Props) => (
  <TextLimit value={1.3}>
    <ButtonGroup
      styleName="horizontal h-end v-center md-gutter-horizontal"
      gutter="md"
      shadow
      style={style.actionButtonGroup}
    >
      {onFilterPress ? (
        <Action
          iconName="filter"
          label={I18n.t(ext('genericListScreen.filterButtonText'))}
          isActive={isFiltered}
          onPress={onFilterPress}
          parts={style}
        />
      ) : null}
      {onSortPress ? (
        <Action
          iconName="sort-ascending-letters"
          label={I18n.t(ext('genericListScreen.sortButtonText'))}
          isActive={isSorted}
          onPress={onSortPress}
          parts={style}
        />
      ) : null}
    </ButtonGroup>
  </TextLimit>
);
