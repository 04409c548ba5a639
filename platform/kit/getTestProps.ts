import { os } from '~/platform/device/system';

/** Marks an element for UI automation, which finds it by its label outside iOS. */
export const getTestProps = (id: string) =>
  os() === 'ios' ? { testID: id } : { accessibilityLabel: id, testID: id };
