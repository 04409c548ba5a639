/*
 * Turns filter definitions into a panel of controls and reports the chosen filter to the caller.
 * useDefinitions loads the CMS models that the definitions refer to and completes the definitions
 * with them; useFilterValues keeps the values for those definitions and calls onFilterChange. Each
 * control hands its new value to change, which either leads to a report by itself or waits for the
 * buttons, depending on autoChangeTrigger.
 */
import { type ComponentType, Fragment, useMemo } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import { pointsAccount } from '~/extensions/marivo.auth/app/services/pointsAccount';
import { getUser } from '~/extensions/marivo.auth/app/state/selectors';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import {
  connectStyle,
  Divider,
  Icon,
  Spinner,
  type Style,
  Text,
  Touchable,
  type TouchableProps,
  useOnOpen,
  View,
} from '~/platform/kit';
import { isBusy, isInitialized } from '~/platform/resource-store';
import { ext } from '../const';
import { generateFilterKey } from '../services/generateFilterKey';
import { completeDefinitions, getKeysFromFilterDefinition } from './genericFilter/definitions';
import { FilterButtons } from './genericFilter/FilterButtons';
import { FilterControl, isShown } from './genericFilter/FilterControl';
import { filterModels } from './genericFilter/filterModels';
import { generateFilterQuery } from './genericFilter/filterValues';
import type { FilterDefinition } from './genericFilter/types';
import { useFilterValues } from './genericFilter/useFilterValues';

export interface GenericFilterProps {
  filters: FilterDefinition[];
  /** Hears of the filter at the start and after changes, as JSON text for the backend. */
  onFilterChange: (filterText: string) => void;
  /** Shows a control that closes the panel. */
  isCollapsible?: boolean;
  /**
   * Hides the panel without unmounting it, so the chosen values outlive a collapse.
   */
  isCollapsed?: boolean;
  toggleFilter?: () => void;
  /** Reports by itself; otherwise there are buttons to apply and to reset the filter. */
  autoChangeTrigger?: boolean;
  /** The list is loading. */
  loadingInProgress?: boolean;
  /** Sheets hand over one that takes presses inside of them. */
  TouchableComponent?: ComponentType<TouchableProps>;
  /**
   * Passed on to the buttons only; the controls don't depend on it.
   */
  isChildOfBottomSheet?: boolean;
}

/**
 * A translation for the attribute wins over the definition's own label. With neither, the text is
 * empty and the view draws no label: the attribute "city" looks up genericFilter.city first, then
 * takes label, then ''.
 */
const getLabel = ({ attribute, label = '' }: FilterDefinition) =>
  I18n.t(ext(`genericFilter.${attribute}`), { defaultValue: label });

/**
 * The filters array should keep its identity between renders: a fresh array each time makes both
 * memos below compute anew and hands new definitions to useFilterValues.
 */
function useDefinitions(filters: FilterDefinition[]) {
  const dispatch = useAppDispatch();
  const modelKeys = useMemo(() => [...getKeysFromFilterDefinition(filters)], [filters]);
  // The map builds a new array on every run of the selector. shallowEqual compares its items
  // instead, so the panel renders again only when one of the models changes.
  const models = useSelector(
    (state: unknown) => modelKeys.map((key) => filterModels.getCmsModel(state, key)),
    shallowEqual,
  );
  // One request per distinct key. A failed one is swallowed here, so it neither raises an
  // unhandled rejection nor holds up the others.
  useOnOpen(() => {
    for (const key of modelKeys) dispatch(filterModels.fetchCmsModel(key)).catch(() => undefined);
  });
  // Only a model without a key can count as loading. Once it has one, a later refetch leaves the
  // controls in place instead of swapping them for the spinner. A single missing model is enough
  // to make the whole panel wait.
  return {
    definitions: useMemo(() => completeDefinitions(filters, models), [filters, models]),
    isLoading: models.some((model) => !model?.key && (isBusy(model) || !isInitialized(model))),
  };
}

function GenericFilterView({
  filters,
  onFilterChange,
  isCollapsible = false,
  isCollapsed = false,
  toggleFilter,
  autoChangeTrigger = true,
  loadingInProgress = false,
  TouchableComponent = Touchable,
  isChildOfBottomSheet = false,
  style,
}: GenericFilterProps & { style: Style }) {
  // All hooks run before the early return below, as React requires the same hooks on each render.
  // It also means that useFilterValues keeps working while the panel is collapsed or has no
  // definitions.
  const user = useSelector(getUser);
  const shopCustomerRelationships = useSelector(pointsAccount.getShopCustomerRelationships);
  const { definitions, isLoading } = useDefinitions(filters);
  const { values, isChanged, change, report, reset } = useFilterValues({
    definitions,
    member: { user, shopCustomerRelationships },
    reportsChanges: autoChangeTrigger,
    onReport: onFilterChange,
  });
  if (isCollapsed || definitions.length === 0) return null;

  // Hidden filters are dropped before the dividers are placed, so the index counts visible ones:
  // if the first of three is hidden, the second comes without a divider above it.
  const shown = definitions.filter((filter) => isShown(filter, values[filter.attribute]));
  const divider = <Divider style={style.divider} />;
  return (
    <View style={style.container}>
      {isCollapsible ? (
        <View style={{ position: 'absolute', top: 0, right: 0, zIndex: 1 }}>
          <TouchableComponent hitSlop={12} onPress={toggleFilter}>
            <Icon name="close" color={style.closeIcon?.color} />
          </TouchableComponent>
        </View>
      ) : null}
      <View style={style.innerContainer}>
        {isLoading ? (
          <Spinner styleName="md-gutter" />
        ) : (
          shown.map((filter, index) => (
            <Fragment key={filter.attribute}>
              {index > 0 ? divider : null}
              {getLabel(filter) ? <Text style={style.filterLabel}>{getLabel(filter)}</Text> : null}
              <FilterControl
                filter={filter}
                value={values[filter.attribute]}
                onChange={(value) => change(filter, value)}
                TouchableComponent={TouchableComponent}
                style={style}
              />
            </Fragment>
          ))
        )}
        {autoChangeTrigger ? null : (
          <>
            {divider}
            <FilterButtons
              isChanged={isChanged}
              isLoading={loadingInProgress}
              isInSheet={isChildOfBottomSheet}
              onConfirm={report}
              onReset={reset}
              TouchableComponent={TouchableComponent}
              style={style}
            />
          </>
        )}
      </View>
    </View>
  );
}

/** The filters of a list, and the filter text that its requests carry. */
export const GenericFilter = Object.assign(connectStyle(ext('GenericFilter'))(GenericFilterView), {
  generateFilterKey,
  generateFilterQuery,
});
