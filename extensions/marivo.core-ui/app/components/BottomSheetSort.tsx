/*
 * Puts `Sort` into a `BottomSheet`, with a reset button in the header and a confirm button in the
 * footer. It keeps no state: a choice goes out through `onSortChange` and shows once the owner
 * passes it back as `value`.
 */
import type { RefObject } from 'react';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { type SheetRef, View } from '~/platform/kit';
import { ext } from '../const';
import type { SortSettings, SortValue } from '../services/sortValue';
import { BottomSheet } from './BottomSheet';
import { BottomSheetButton } from './BottomSheetButton';
import { Sort } from './Sort';

interface Props {
  /**
   * Confirming and resetting only call the owner, who closes the sheet through this ref if it
   * should close then.
   */
  ref: RefObject<SheetRef | null>;
  onResetPress: () => void;
  onConfirmPress: () => void;
  onSortChange: (value: SortValue) => void;
  settings: SortSettings;
  /** The pending order; the owner decides what becomes of it. */
  value: SortValue;
  /**
   * The translated default applies only when this is undefined; an empty string is kept.
   */
  headerTitle?: string;
  confirmButtonText?: string;
  /**
   * Affects the confirm button alone; resetting stays possible.
   */
  disableConfirmButton?: boolean;
}

/** A sheet to choose a list's order. */
export const BottomSheetSort = ({
  ref,
  onResetPress,
  onConfirmPress,
  onSortChange,
  settings,
  value,
  headerTitle = I18n.t(ext('bottomSheet.sort.headerTitle')),
  confirmButtonText = I18n.t(ext('bottomSheet.sort.confirmButtonText')),
  disableConfirmButton = false,
}: Props) => (
  <BottomSheet
    ref={ref}
    headerText={headerTitle}
    HeaderRightComponent={
      <BottomSheetButton
        styleName="textual"
        iconName="replay"
        accessibilityLabel={I18n.t(ext('bottomSheet.sort.resetLabel'))}
        onPress={onResetPress}
      />
    }
    FooterComponent={
      <View styleName="md-gutter-horizontal">
        <BottomSheetButton
          label={confirmButtonText}
          disabled={disableConfirmButton}
          onPress={onConfirmPress}
        />
      </View>
    }
  >
    <Sort value={value} settings={settings} onChange={onSortChange} />
  </BottomSheet>
);
