import type { RefObject } from 'react';
import { BottomSheet } from '~/extensions/marivo.core-ui/app/components/BottomSheet';
import { GenericFilter } from '~/extensions/marivo.pelnova/app/components/GenericFilter';
import type { FilterDefinition } from '~/extensions/marivo.pelnova/app/components/genericFilter/types';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { SheetRef, Style } from '~/platform/kit';
import { ext } from '../../const';

interface Props {
  ref: RefObject<SheetRef | null>;
  filters: FilterDefinition[];
  isLoading: boolean;
  /** Hears of the filter at the start, too. */
  onFilterChange: (filterText: string) => void;
  style?: Style;
}

/** The filters of a list, in a sheet. */
export const ListFilterSheet = ({ ref, filters, isLoading, onFilterChange, style }: Props) => (
  <BottomSheet ref={ref} headerText={I18n.t(ext('genericListScreen.filterWindowTitle'))}>
    <GenericFilter
      filters={filters}
      onFilterChange={onFilterChange}
      autoChangeTrigger={false}
      loadingInProgress={isLoading}
      style={style}
    />
  </BottomSheet>
);
