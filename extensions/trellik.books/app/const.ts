/*
 * Names the extension and the schema of its books.
 */
import { createExt } from '~/platform/app-builder';

export const ext = createExt('trellik.books');

export const BOOKS_SCHEMA = ext('Books');
