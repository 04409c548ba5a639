/**
 * The nested keys must match those that openDeviceSettings builds with ext.
 */
export default {
  trellik: {
    permissions: {
      cancel: 'Cancel',
      missingPermissionsTitle: 'Missing Permissions',
      missingPermissionsMessage: 'Please enable necessary permissions in device settings',
      openSettings: 'Go to Settings',
    },
  },
};
