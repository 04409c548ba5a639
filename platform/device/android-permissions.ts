import { type TurboModule, TurboModuleRegistry } from 'react-native';

// For the phones' files of other services; browsers have no such module.
interface SystemPermissions extends TurboModule {
  shouldShowRequestPermissionRationale(permission: string): Promise<boolean>;
}

/** Whether the member has refused it once, and Android would ask again. */
export const wasRefusedOnce = async (permission: string): Promise<boolean> => {
  const system = TurboModuleRegistry.get<SystemPermissions>('PermissionsAndroid');
  return (await system?.shouldShowRequestPermissionRationale(permission)) ?? false;
};
