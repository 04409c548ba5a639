import { useResolvedStyle } from './StyleContext';
import type { StyleConnection } from './StyleScope';
import type { Style, StyleInput } from './types';

const connections = new Map<string, StyleConnection>();

function connectionOf(styleName: string): StyleConnection {
  let connection = connections.get(styleName);
  if (!connection) {
    connection = { styleName };
    connections.set(styleName, connection);
  }
  return connection;
}

/** The resolved record of a style name, for function components that are not connected to it. */
export const useStyle = (
  styleName: string,
  own: { style?: StyleInput; styleName?: string } = {},
): Style => useResolvedStyle(connectionOf(styleName), own.styleName, own.style).style;
