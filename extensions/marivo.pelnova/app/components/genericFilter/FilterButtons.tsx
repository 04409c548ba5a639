import type { ComponentType } from 'react';
import { BottomSheetButton } from '~/extensions/marivo.core-ui/app/components/BottomSheetButton';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { type Style, Text, type TouchableProps, View } from '~/platform/kit';
import { ext } from '../../const';
import { PelnaButton } from '../PelnaButton';

interface Props {
  isChanged: boolean;
  isLoading: boolean;
  isInSheet: boolean;
  onConfirm: () => void;
  onReset: () => void;
  TouchableComponent: ComponentType<TouchableProps>;
  style: Style;
}

/** Applies the filter, or sets it back. */
export function FilterButtons({
  isChanged,
  isLoading,
  isInSheet,
  onConfirm,
  onReset,
  TouchableComponent,
  style,
}: Props) {
  const label = I18n.t(ext('genericFilter.confirmFilterButtonText'));
  const labelStyle = isChanged ? style.confirmButtonActiveText : style.confirmButtonNeutralText;
  return (
    <>
      {isInSheet ? (
        <BottomSheetButton
          label={label}
          labelStyle={style.filterText}
          disabled={!isChanged}
          onPress={onConfirm}
        />
      ) : (
        <PelnaButton
          fullWidth
          loading={isLoading}
          isButtonActive={isChanged}
          deactivatedStyle={style.confirmButtonNeutral}
          onPress={onConfirm}
        >
          <Text style={[style.filterText, labelStyle]}>{label}</Text>
        </PelnaButton>
      )}
      <View styleName="h-center md-gutter-top">
        <TouchableComponent accessibilityRole="button" hitSlop={12} onPress={onReset}>
          <Text style={style.filterText}>{I18n.t(ext('genericFilter.resetFilterText'))}</Text>
        </TouchableComponent>
      </View>
    </>
  );
}
