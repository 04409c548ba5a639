import type { ComponentType } from 'react';
import { Radio } from '~/extensions/marivo.core-ui/app/components/Radio';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import type { AnyComponent } from '~/platform/app-builder';
import {
  Button,
  describeIcon,
  Icon,
  type Style,
  Text,
  TextInput,
  type TouchableProps,
  View,
} from '~/platform/kit';
import { ext } from '../../const';
import { PelnaIcon } from '../PelnaIcon';
import type { FilterDefinition, FilterOption, FilterRange } from './types';

/** The filter's type decides what its value is. */
export interface FilterControlProps<Value = unknown> {
  filter: FilterDefinition;
  value: Value;
  onChange: (value: Value) => void;
  TouchableComponent: ComponentType<TouchableProps>;
  style: Style;
}

const text = textsOf(ext('genericFilter'));

interface ChoiceProps extends Pick<FilterControlProps, 'TouchableComponent' | 'style'> {
  label?: string;
  isActive: boolean;
  onPress: () => void;
}

const Choice = ({ label, isActive, onPress, TouchableComponent, style }: ChoiceProps) => (
  <TouchableComponent
    accessibilityRole="checkbox"
    aria-checked={isActive}
    onPress={onPress}
    style={[style.filterItemButton, isActive && style.filterItemButtonActive]}
  >
    <Text style={[style.filterText, isActive && style.filterTextActive]}>{label}</Text>
  </TouchableComponent>
);

/** The choice with the option, or without it when it was chosen. */
function toggle(chosen: FilterOption[], option: FilterOption) {
  const others = chosen.filter(({ value }) => value !== option.value);
  return others.length === chosen.length ? [...chosen, option] : others;
}

const MultiSelect = ({ filter, value, onChange, ...look }: FilterControlProps<FilterOption[]>) => (
  <View style={{ ...look.style.multiSelect?.container, flexWrap: 'wrap' }}>
    {filter.options
      ?.filter((option) => option.value && option.name)
      .map((option) => (
        <Choice
          key={option.value}
          label={option.name}
          isActive={value.some((chosen) => chosen.value === option.value)}
          onPress={() => onChange(toggle(value, option))}
          {...look}
        />
      ))}
  </View>
);

const BooleanButton = ({ filter, value, onChange, ...look }: FilterControlProps<boolean>) => (
  <View style={{ flexDirection: 'row' }}>
    <Choice
      label={filter.name ?? filter.attribute}
      isActive={value}
      onPress={() => onChange(!value)}
      {...look}
    />
  </View>
);

const atEdge = (edge: object) => ({
  position: 'absolute',
  top: 0,
  bottom: 0,
  justifyContent: 'center',
  zIndex: 1,
  ...edge,
});

const SearchBox = ({ value, onChange, style }: FilterControlProps<string>) => (
  <View styleName="horizontal">
    <View styleName="horizontal" style={style.searchContainer}>
      <View style={atEdge({ left: 18 })}>
        <PelnaIcon defaultIcon="search" />
      </View>
      <TextInput
        autoCapitalize="none"
        autoCorrect={false}
        placeholder={text('searchFilterPlaceholder')}
        value={value}
        onChangeText={onChange}
        style={style.searchInput}
      />
      {value ? (
        <View style={atEdge({ right: 18 })}>
          <Button
            accessibilityLabel={describeIcon('clear-text')}
            styleName="clear tight"
            onPress={() => onChange('')}
          >
            <Icon name="close" />
          </Button>
        </View>
      ) : null}
    </View>
  </View>
);

const ENDS = [
  { end: 'min', placeholder: 'rangeFilterMinPlaceholder' },
  { end: 'max', placeholder: 'rangeFilterMaxPlaceholder' },
] as const;

const RangeInputs = ({ value, onChange, style }: FilterControlProps<FilterRange>) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
    {ENDS.map(({ end, placeholder }) => (
      <TextInput
        key={end}
        keyboardType="number-pad"
        autoCapitalize="none"
        autoCorrect={false}
        placeholder={text(placeholder)}
        value={value[end]}
        onChangeText={(typed) => onChange({ ...value, [end]: typed })}
        style={[style.rangeFilterInputBox, end === 'max' && { marginRight: 0 }]}
      />
    ))}
  </View>
);

const RadioChoice = ({ filter, value, onChange, style }: FilterControlProps<string | boolean>) => (
  <Radio.Group horizontal value={value} onChange={onChange}>
    {filter.options
      ?.filter((option) => option.value !== null && option.value !== undefined && option.name)
      .map((option) => (
        <Radio key={option.value} value={option.value as string} onPress={onChange}>
          <Text style={style.filterText}>{option.name}</Text>
        </Radio>
      ))}
  </Radio.Group>
);

const CONTROLS: Record<FilterDefinition['type'], AnyComponent> = {
  'multi-select': MultiSelect,
  boolean: BooleanButton,
  text: SearchBox,
  range: RangeInputs,
  radio: RadioChoice,
};

/** What is wrong with a value that settings gave in another form than the control takes. */
const COMPLAINTS: Partial<Record<FilterDefinition['type'], (value: unknown) => string | false>> = {
  boolean: (value) =>
    typeof value !== 'boolean' &&
    `Boolean filter is expecting boolean value, but received ->\n${value} ${typeof value}`,
  text: (value) =>
    typeof value !== 'string' && `Text filter is expecting string value,\n${value} ${typeof value}`,
  range: (value) =>
    typeof value !== 'object' &&
    `Range filter is expecting an object with min and max props,\n${typeof value}`,
};

const takesOptions = ({ type }: FilterDefinition) => type === 'multi-select' || type === 'radio';

/** Whether the panel has something to draw for this filter. */
export function isShown(filter: FilterDefinition, value: unknown): boolean {
  if (!filter.attribute || filter.visible === false || !Object.hasOwn(CONTROLS, filter.type)) {
    return false;
  }
  if (takesOptions(filter) && !filter.options?.length) return false;
  const complaint = COMPLAINTS[filter.type]?.(value);
  if (complaint) console.warn(complaint);
  return !complaint;
}

/** The control of one filter, by its type. */
export function FilterControl(props: FilterControlProps) {
  const Control = CONTROLS[props.filter.type];
  return <Control {...props} />;
}
