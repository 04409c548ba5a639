/*
 * Wraps a component and hands it the member's record together with the custom fields to show. Both
 * come from the store, so the component renders anew when the selected definitions or the record
 * change.
 */
import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import { getCustomUserFields, getUser } from '~/extensions/marivo.auth/app/state/selectors';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { getCustomUserFieldsToShow, type ShownCustomField } from './getCustomUserFieldsToShow';

export interface CustomUserFieldsProps {
  user?: UserRecord;
  customUserFieldsToShow: ShownCustomField[];
}

/** Gives a screen the member's record, and what the custom fields say. */
export function withGetCustomUserFields<Props extends object>(
  Component: ComponentType<Props & CustomUserFieldsProps>,
) {
  function WithGetCustomUserFields(props: Props) {
    const definitions = useSelector(getCustomUserFields);
    const user = useSelector(getUser);
    // Worked out at each render from the definitions and the record.
    const customUserFieldsToShow = getCustomUserFieldsToShow(definitions, user);
    // Standing after the spread, the store's user wins over one passed in.
    return <Component {...props} user={user} customUserFieldsToShow={customUserFieldsToShow} />;
  }
  return Object.assign(WithGetCustomUserFields, {
    displayName: `withGetCustomUserFields(${Component.displayName || Component.name})`,
    WrappedComponent: Component,
  });
}
