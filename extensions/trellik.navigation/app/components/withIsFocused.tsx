import { useIsFocused } from '@react-navigation/native';
import type { ComponentType } from 'react';

/** Tells the component whether its screen is in front. */
export function withIsFocused<Props extends object>(
  Component: ComponentType<Props & { isFocused: boolean }>,
): ComponentType<Props> {
  return function WithIsFocused(props: Props) {
    return <Component {...props} isFocused={useIsFocused()} />;
  };
}
