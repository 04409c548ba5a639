/*
 * Draws one radio group for the sort field and, once a field is picked, a second one for its
 * direction. The choice lives in a single state object that holds both keys, and an effect reports
 * every new object together with the ordering text that getOrdering makes of it. Nothing is picked
 * at first, and the reset button returns to that state.
 */
import { type ComponentType, useEffect, useRef, useState } from 'react';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import {
  connectStyle,
  type Style,
  Text,
  Title,
  Touchable,
  type TouchableProps,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import {
  getOrdering,
  type SortField,
  type SortOption,
  type SortOptions,
  type SortSettings,
} from '../services/sortOptions';
import { PelnaIcon } from './PelnaIcon';

export interface GenericSortProps {
  /**
   * Without sortFields nothing is drawn, yet the empty choice is still reported once, because the
   * effect runs before that check matters.
   */
  settings?: SortSettings;
  /** Hears of the choice at the start and after each change. */
  onChange?: (sorting: { sortOptions: SortOptions; ordering: string }) => void;
  title?: string;
  /** Sheets hand over one that takes presses inside of them. */
  TouchableComponent?: ComponentType<TouchableProps>;
}

/**
 * One shared object, so setting it while it is already the state changes nothing and causes no
 * second report.
 */
const NOTHING: SortOptions = { sortField: '', sortOrder: '' };

const text = textsOf(ext('genericSort'));

/**
 * A function, so the labels are looked up when they are needed and not when the module loads.
 */
const getDefaultOrders = (): SortOption[] => [
  { key: 'ascending', label: text('orderFields.ascendingLabel') },
  { key: 'descending', label: text('orderFields.descendingLabel') },
];

interface SectionProps<Option> {
  title?: string;
  options: Option[];
  /**
   * The empty text matches no option with a real key, so nothing is ticked.
   */
  pickedKey: string;
  onPick: (option: Option) => void;
  TouchableComponent: ComponentType<TouchableProps>;
  style: Style;
}

const Section = <Option extends SortOption>({
  title,
  options,
  pickedKey,
  onPick,
  TouchableComponent,
  style,
}: SectionProps<Option>) => (
  <View accessibilityRole="radiogroup" style={style.contentSection}>
    {title ? (
      <View style={style.listItem}>
        <Text style={style.contentSectionTitle}>{title}</Text>
      </View>
    ) : null}
    {options.map((option) => {
      // A press on the picked option is ignored. For a field this matters: picking it again would
      // set its direction back to the first one.
      const isPicked = option.key === pickedKey;
      return (
        <TouchableComponent
          key={option.key}
          accessibilityRole="radio"
          aria-checked={isPicked}
          style={style.listItem}
          onPress={() => isPicked || onPick(option)}
        >
          <PelnaIcon
            defaultIcon={isPicked ? 'checkbox-on' : 'checkbox-off'}
            style={{ iconStyle: style.listItemIcon }}
          />
          <Text style={isPicked ? style.activeListItem : undefined}>{option.label}</Text>
        </TouchableComponent>
      );
    })}
  </View>
);

function GenericSortView({
  settings,
  onChange,
  title = text('title'),
  TouchableComponent = Touchable,
  style,
}: GenericSortProps & { style: Style }) {
  const [sortOptions, setSortOptions] = useState(NOTHING);
  // Holds the newest callback, so the effect can depend on sortOptions alone. With onChange as a
  // dependency, a caller that passes an inline function would be told again after each of its
  // renders.
  const report = useRef(onChange);
  report.current = onChange;
  useEffect(() => {
    report.current?.({ sortOptions, ordering: getOrdering(sortOptions) });
  }, [sortOptions]);
  if (!settings?.sortFields) return null;

  const { sortFields, sortFieldsTitle, orderFieldsTitle } = settings;
  const { sortField, sortOrder } = sortOptions;
  // The field's own directions come first if there are any, then those of the settings, then the
  // defaults. A field with an empty orderFields and settings without any thus starts with
  // "ascending", the first default. An empty list in the settings is kept as it is and gives the
  // order ''.
  const getOrders = (field?: SortField) =>
    field?.orderFields?.length ? field.orderFields : (settings.orderFields ?? getDefaultOrders());
  // The state holds only the key, so the field is looked up anew on each render. showOrderFields
  // set to false hides the second group, but picking the field still sets its first direction.
  const pickedField = sortFields.find(({ key }) => key === sortField);
  const { titleButtons = {} } = style;
  const look = { TouchableComponent, style };

  return (
    <View style={style.container}>
      <View style={style.titleSection}>
        <View style={titleButtons.wrapper}>
          {sortField ? (
            <TouchableComponent
              accessibilityRole="button"
              hitSlop={12}
              style={titleButtons.button}
              onPress={() => setSortOptions(NOTHING)}
            >
              <Text style={titleButtons.buttonText}>{text('resetButtonText')}</Text>
            </TouchableComponent>
          ) : null}
        </View>
        {title ? <Title style={style.title}>{title}</Title> : null}
        <View style={titleButtons.wrapper} />
      </View>
      <View style={style.contentWrapper}>
        <Section
          title={sortFieldsTitle}
          options={sortFields}
          pickedKey={sortField}
          onPick={(field) =>
            setSortOptions({ sortField: field.key, sortOrder: getOrders(field)[0]?.key ?? '' })
          }
          {...look}
        />
        {pickedField && pickedField.showOrderFields !== false ? (
          <Section
            title={orderFieldsTitle}
            options={getOrders(pickedField)}
            pickedKey={sortOrder}
            onPick={({ key }) => setSortOptions({ sortField, sortOrder: key })}
            {...look}
          />
        ) : null}
      </View>
    </View>
  );
}

/** Lets the member pick what a list is sorted by, and which way. */
export const GenericSort = connectStyle(ext('GenericSort'))(GenericSortView);
