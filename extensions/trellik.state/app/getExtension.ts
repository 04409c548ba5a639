import type { ExtensionRoot } from '~/platform/app-builder';
import { getApp } from './getApp';

/** The exports of an installed extension; optional extensions are reached only through this. */
export const getExtension = (name: string): ExtensionRoot | undefined =>
  getApp()?.getExtensions()[name];

export const hasExtension = (name: string) => Object.hasOwn(getApp()?.getExtensions() ?? {}, name);
