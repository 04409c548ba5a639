import { appThemeAssets } from './AppThemeAssets';

export const customIconUrlRegex = /^theme:\/\//;

/** The address of an icon that the active theme carries; any other address as it is. */
export const resolveIconUrl = (address?: string) =>
  address && customIconUrlRegex.test(address)
    ? appThemeAssets.getIconUrl(address.replace(customIconUrlRegex, ''))
    : address;

export function resolveIconSource(address?: string) {
  const uri = resolveIconUrl(address);
  return uri ? { uri } : undefined;
}
