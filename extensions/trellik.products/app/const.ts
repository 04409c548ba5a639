/*
 * Names the extension and derives its product schema from that name.
 */
import { createExt } from '~/platform/app-builder';

export const ext = createExt('trellik.products');

export const PRODUCTS_SCHEMA = ext('Products');
