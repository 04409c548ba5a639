/*
 * Looks the barcode component up at each call and gives its props a type; callers must cope with
 * undefined.
 */
import type { ComponentType } from 'react';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';

interface BarcodeProps {
  value: string;
  format: string;
  maxWidth: number;
  singleBarWidth: number;
  height?: number;
}

/** The component of the optional extension `marivo.barcode`. */
export const getBarcode = () =>
  getExtension('marivo.barcode')?.Barcode as ComponentType<BarcodeProps> | undefined;
