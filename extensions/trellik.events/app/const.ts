/*
 * Defines the extension's name helper and its events schema.
 */
import { createExt } from '~/platform/app-builder';

export const ext = createExt('trellik.events');

export const EVENTS_SCHEME = ext('events');
