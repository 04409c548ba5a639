/*
 * Lets the member answer a custom field by choosing a shop. The picker comes from getShopPicker,
 * shows the category named in the field's metadata, and hands each choice to the owner. No answer
 * is stored here: the shop shown as selected is the `value` that the owner passes back in.
 */
import { useState } from 'react';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { isNonEmptyString } from '~/extensions/marivo.pelnova/app/services/format/text';
import { getShopPicker } from '~/extensions/marivo.pelnova/app/services/getShopPicker';
import { Caption, Divider, FormGroup, type Style } from '~/platform/kit';
import type { CustomUserField, ShopAnswer } from '../state/types';

/** The shop that answers a field of type location. */
export interface LocationCustomUserFieldProps {
  customUserField: CustomUserField;
  /**
   * Gets the field's key and the shop's name, id and logo. The id is repeated as `value`, and a
   * missing name becomes an empty text.
   */
  setCustomUserFieldValue: (key: string, value: ShopAnswer) => void;
  value?: ShopAnswer;
  placeholder?: string;
  label?: string;
  /** Of the explanation above the shop. */
  descriptionStyleName?: string;
  style?: Style;
}

/** One shop of a category; nothing without a category or the shop directory. */
export function LocationCustomUserField({
  customUserField: { key, metadata },
  setCustomUserFieldValue,
  value,
  placeholder,
  label,
  descriptionStyleName = 'sm-gutter-vertical',
  style,
}: LocationCustomUserFieldProps) {
  // Passed uncalled, so that React runs it once and keeps the component it returns. A different
  // component type on a later render would make React discard the picker along with its state.
  const [ShopPicker] = useState(getShopPicker);
  if (!ShopPicker || !metadata?.shop_category_id) return null;
  return (
    <>
      <FormGroup>
        {isNonEmptyString(label) ? <Caption>{label}</Caption> : null}
        {metadata.description ? (
          <PelnaHtml styleName={descriptionStyleName} html={metadata.description} />
        ) : null}
        <ShopPicker
          style={style}
          placeholder={placeholder}
          selectedShop={value}
          queryParams={{ category: metadata.shop_category_id }}
          onShopSelect={({ name = '', id, logo }) =>
            setCustomUserFieldValue(key, { name, id, logo, value: id })
          }
        />
      </FormGroup>
      <Divider styleName="line" />
    </>
  );
}
