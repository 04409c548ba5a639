import { Children, type ReactElement, type ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { StyleProvider } from '~/platform/kit';
import { getAppStyle } from '../state/selectors';

/** Gives the theme in use to its first child. */
export function ThemeStyleProvider({ children }: { children: ReactNode }) {
  const [child] = Children.toArray(children);
  return <StyleProvider style={useSelector(getAppStyle)}>{child as ReactElement}</StyleProvider>;
}
