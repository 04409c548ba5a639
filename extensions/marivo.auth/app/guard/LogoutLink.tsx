import { useEffect, useState } from 'react';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { TextLink } from '../login/TextLink';
import { logoutAction } from '../services/profile';

/** Milliseconds: on a day when no member's record loads, nobody who logs out gets in again. */
const PATIENCE = 10_000;

/** The way out for members whose record doesn't load. */
export function LogoutLink() {
  const dispatch = useAppDispatch();
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  if (!isShown) return null;
  return (
    <TextLink
      textKey="emailVerificationScreen.logoutButtonText"
      onPress={() => dispatch(logoutAction())}
      testID="button.logout"
    />
  );
}
