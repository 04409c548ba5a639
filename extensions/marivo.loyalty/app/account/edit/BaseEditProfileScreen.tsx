import type { ComponentType } from 'react';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { Route } from '~/extensions/trellik.navigation/app/types';
import { type EditProfileProps, useProfileEditing } from './useProfileEditing';

interface OwnProps {
  route?: Route;
  /** After a save that doesn't go back. */
  onClose?: () => void;
}

/** Gives a profile form what the member may edit, and saves what comes of it. */
export function BaseEditProfileScreen<Props extends object>(
  Form: ComponentType<Props & EditProfileProps>,
) {
  function EnhancedEditProfileScreen(props: Props & OwnProps) {
    const { user, ...editing } = useProfileEditing({ ...props, ...getRouteParams(props) });
    return user ? <Form {...props} {...editing} user={user} /> : null;
  }
  return EnhancedEditProfileScreen;
}
