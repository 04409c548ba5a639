import { type ComponentType, useState } from 'react';
import { useSelector } from 'react-redux';
import { getUser } from '~/extensions/marivo.auth/app/state/selectors';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { useLeaveScreen } from '~/extensions/trellik.navigation/app/services/leaveScreen';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { Route } from '~/extensions/trellik.navigation/app/types';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { useComeback, useOnOpen } from '~/platform/kit';
import { loadMember } from './loadMember';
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

interface FormOfMemberProps<Props> {
  formProps: Props;
  user: UserRecord;
  leave: (navigatesBack: boolean) => void;
}

/** Gives a profile form what the member may edit, and saves what comes of it. */
export function BaseEditProfileScreen<Props extends object>(
  Form: ComponentType<Props & EditProfileProps>,
) {
  function FormOfMember({ formProps, user, leave }: FormOfMemberProps<Props>) {
    return <Form {...formProps} {...useProfileEditing(user, leave)} />;
  }

  function EnhancedEditProfileScreen(props: Props & OwnProps) {
    const { newEditProfileLayout, onClose } = getRouteParams<Params>(props);
    const dispatch = useAppDispatch();
    const leaveScreen = useLeaveScreen();
    const user = useSelector(getUser);
    const [saves, setSaves] = useState(0);
    // The account may have changed on another phone.
    const refresh = () => {
      dispatch(loadMember).catch(() => console.debug('The profile is loaded before it is saved'));
    };
    useOnOpen(refresh);
    useComeback(refresh);

    const leave = (navigatesBack: boolean) => {
      // A form that stays in view begins anew: what was entered is no change any more.
      setSaves((count) => count + 1);
      if (props.onClose) props.onClose();
      else if (newEditProfileLayout === 'yes' || navigatesBack) leaveScreen();
      else if (onClose) leaveScreen(onClose);
    };
    return user ? <FormOfMember key={saves} formProps={props} user={user} leave={leave} /> : null;
  }
  return EnhancedEditProfileScreen;
}
