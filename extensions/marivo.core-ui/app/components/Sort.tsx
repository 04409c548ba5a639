/*
 * Lists the sortable fields and, where the current field asks for it, its directions. The current
 * order comes in as one text, is split into field and direction to mark the rows, and each choice
 * goes out as a new text through `onChange`. No state is kept here, so the marks move only once
 * the owner passes the new value back.
 */
import type { ComponentType } from 'react';
import {
  connectStyle,
  Icon,
  type Style,
  Text,
  Touchable,
  type TouchableProps,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import {
  denormalizeSortValue,
  getOrderFields,
  normalizeSortValue,
  type Ordering,
  type SortSettings,
  type SortValue,
  shouldShowOrdering,
} from '../services/sortValue';

interface Props {
  value: SortValue;
  settings: SortSettings;
  onChange?: (value: SortValue) => void;
  /** Draws the rows; a sheet passes the one that gets its presses there. */
  TouchableComponent?: ComponentType<TouchableProps>;
  style: Style;
}

interface Choice {
  key: string;
  label: string;
}

/**
 * One shared object for absent settings; with it the list of fields is empty and no directions are
 * shown.
 */
const NO_SETTINGS: SortSettings = {};

function SortView({
  value,
  settings = NO_SETTINGS,
  onChange,
  TouchableComponent = Touchable,
  style,
}: Props) {
  // An empty value gives an empty key and direction, so before the first choice no named field is
  // marked.
  const { sortKey, ordering } = denormalizeSortValue(value);

  // Used for fields and directions alike; only the chosen key and the reaction differ. Pressing
  // the marked row does nothing, so `onChange` hears of changes only.
  const drawChoices = (choices: Choice[], chosen: string, choose: (key: string) => void) =>
    choices.map(({ key, label }) => {
      const isChosen = key === chosen;
      return (
        <TouchableComponent
          key={key}
          style={style.listItem}
          accessibilityRole="radio"
          aria-checked={isChosen}
          onPress={() => !isChosen && choose(key)}
        >
          <Icon name={isChosen ? 'checkbox-on' : 'checkbox-off'} style={style.listItemIcon} />
          <Text style={isChosen ? style.activeListItem : undefined}>{label}</Text>
        </TouchableComponent>
      );
    });

  // A new field starts with its own first direction, not the one in use: if "points" lists
  // descending first, the result is "-points". Index 0 exists, as `getOrderFields` falls back to
  // the default pair when a field has an empty list or none.
  const chooseField = (key: string) =>
    onChange?.(normalizeSortValue(key, getOrderFields(settings, key)[0].key));
  const chooseOrdering = (key: string) => onChange?.(normalizeSortValue(sortKey, key as Ordering));

  return (
    <View style={style.container}>
      <View styleName="md-gutter-bottom" style={style.contentSection}>
        {settings.sortFieldsTitle ? (
          <View style={style.listItem}>
            <Text style={style.contentSectionTitle}>{settings.sortFieldsTitle}</Text>
          </View>
        ) : null}
        {drawChoices(settings.sortFields ?? [], sortKey, chooseField)}
      </View>
      {shouldShowOrdering(settings, sortKey) ? (
        <View style={style.contentSection}>
          {drawChoices(getOrderFields(settings, sortKey), ordering, chooseOrdering)}
        </View>
      ) : null}
    </View>
  );
}

/** The fields that a list can be sorted by, and the direction. The owner keeps the value. */
export const Sort = connectStyle(ext('Sort'))(SortView);
