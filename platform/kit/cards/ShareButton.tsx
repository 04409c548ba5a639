import { share } from '~/platform/device/share';
import type { StyleInput } from '../engine/kit';
import { Button, Icon, type TouchableProps } from '../texts';

export interface ShareButtonProps extends Omit<TouchableProps, 'onPress' | 'children'> {
  title?: string | null;
  url?: string | null;
  iconStyle?: StyleInput;
}

/** Opens the phone's share sheet with a title and an address. */
export function ShareButton({ title, url, iconStyle, ...props }: ShareButtonProps) {
  // Whoever closes the sheet knows it.
  const open = () => {
    share({ title: title ?? '', message: title ?? '', url: url ?? '' }).catch(() => undefined);
  };
  return (
    <Button {...props} onPress={open}>
      <Icon name="share" style={iconStyle} />
    </Button>
  );
}
