import type { ComponentType } from 'react';
import { useLeaveScreen } from '~/extensions/trellik.navigation/app/services/leaveScreen';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { Route } from '~/extensions/trellik.navigation/app/types';
import { type EditProfileProps, useProfileEditing } from './useProfileEditing';

interface OwnProps {
  route?: Route;
  /** Of a form inside another view, to which it returns after a save. */
  onClose?: () => void;
}

interface Params {
  newEditProfileLayout?: string;
  onClose?: () => void;
}

/** Gives a profile form what the member may edit, and saves what comes of it. */
export function BaseEditProfileScreen<Props extends object>(
  Form: ComponentType<Props & EditProfileProps>,
) {
  function EnhancedEditProfileScreen(props: Props & OwnProps) {
    const { newEditProfileLayout, onClose } = getRouteParams<Params>(props);
    const leaveScreen = useLeaveScreen();
    const leave = (navigatesBack: boolean) => {
      if (props.onClose) props.onClose();
      else if (newEditProfileLayout === 'yes' || navigatesBack) leaveScreen();
      else if (onClose) leaveScreen(onClose);
    };
    const { user, ...editing } = useProfileEditing(leave);
    return user ? <Form {...props} {...editing} user={user} /> : null;
  }
  return EnhancedEditProfileScreen;
}
