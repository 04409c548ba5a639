import { createContext, type ReactElement, useContext } from 'react';
import { getTheme } from '../getTheme';
import { type ResolvedStyle, type StyleConnection, StyleScope } from './StyleScope';
import type { StyleInput } from './types';
import { getThemeVariables } from './variables';

export const StyleContext = createContext<StyleScope | null>(null);

let baseScope: { variables: unknown; scope: StyleScope } | undefined;

// Without a provider, as in tests of single components, the base theme holds.
function getBaseScope(): StyleScope {
  const variables = getThemeVariables();
  if (baseScope?.variables !== variables) {
    baseScope = { variables, scope: new StyleScope(getTheme()) };
  }
  return baseScope.scope;
}

/** Resolves a component's style where it stands; the result is remembered and keeps its identity. */
export const useResolvedStyle = (
  connection: StyleConnection,
  styleName: string | undefined,
  style: StyleInput,
): ResolvedStyle =>
  (useContext(StyleContext) ?? getBaseScope()).resolve(connection, styleName ?? '', style);

/**
 * Draws a component's root so that its style reaches what is inside. The provider stays as long as
 * any variant may need it: putting it in later would mount the children anew.
 */
export const drawInside = (
  resolved: ResolvedStyle,
  root: ReactElement,
  always = false,
): ReactElement =>
  always || resolved.mayStyleInside ? (
    <StyleContext value={resolved.inner}>{root}</StyleContext>
  ) : (
    root
  );
