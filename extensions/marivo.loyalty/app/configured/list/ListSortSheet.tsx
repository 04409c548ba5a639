import { type RefObject, useState } from 'react';
import { BottomSheetSort } from '~/extensions/marivo.core-ui/app/components/BottomSheetSort';
import type { SortSettings, SortValue } from '~/extensions/marivo.core-ui/app/services/sortValue';
import type { SheetRef } from '~/platform/kit';

interface Props {
  ref: RefObject<SheetRef | null>;
  settings: SortSettings;
  /** The order that the list has. */
  current: SortValue;
  onSort: (value: SortValue) => void;
}

/** The orders of a list, in a sheet; nothing is chosen when the screen opens. */
export function ListSortSheet({ ref, settings, current, onSort }: Props) {
  const [selection, setSelection] = useState<SortValue>('');
  return (
    <BottomSheetSort
      ref={ref}
      settings={settings}
      value={selection}
      onSortChange={setSelection}
      disableConfirmButton={selection === '' || selection === current}
      onConfirmPress={() => onSort(selection)}
      onResetPress={() => {
        setSelection('');
        onSort('');
      }}
    />
  );
}
