/*
 * Makes the menu's extension name and its schema's name.
 */
import { createExt } from '~/platform/app-builder';

export const ext = createExt('trellik.menu');

export const MENU_SCHEMA = ext('Menu');
