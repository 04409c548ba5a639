import type { ComponentType } from 'react';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import type { Style } from '~/platform/kit';

interface PickedShop {
  id: string;
  name?: string;
  logo?: string;
}

export interface ShopPickerProps {
  onShopSelect: (shop: PickedShop) => void;
  selectedShop?: { name?: string } | null;
  placeholder?: string;
  /** Sent with every request. */
  queryParams?: Record<string, string | number>;
  /** Stand in front of the others. */
  preferredShops?: { id?: string | number; value?: string | number }[];
  style?: Style;
}

/** A field that opens the list of all shops; nothing without the shop directory. */
export const getShopPicker = () =>
  getExtension('marivo.locations')?.LocationPickerModal as
    | ComponentType<ShopPickerProps>
    | undefined;
