import type { ComponentType, Ref } from 'react';
import { drawInside, useResolvedStyle } from './StyleContext';
import type { Style, StyleInput } from './types';
import { splitNames } from './variants';

export interface ConnectOptions {
  /** Lies beneath everything else. */
  defaultStyle?: Style;
  /** A style name whose entry lies beneath this one's. */
  over?: string;
  /** Adds or removes names of variants according to the component's props. */
  mapPropsToStyleNames?(names: string[], props: object): string[];
}

type StyledProps<Props> = Omit<Props, 'style'> & {
  style?: StyleInput;
  styleName?: string;
  ref?: Ref<unknown>;
};

export type Connected<Props> = ComponentType<StyledProps<Props>> & {
  WrappedComponent: ComponentType<Props>;
};

const REACT_STATICS = new Set([
  ...['$$typeof', 'render', 'type', 'compare', 'displayName', 'defaultProps', 'propTypes'],
  ...['contextType', 'getDerivedStateFromProps', 'getDerivedStateFromError'],
  ...['name', 'length', 'prototype', 'caller', 'callee', 'arguments', 'arity'],
]);

function copyStatics(from: object, to: object): void {
  for (const key of Object.getOwnPropertyNames(from)) {
    if (REACT_STATICS.has(key)) continue;
    Object.defineProperty(to, key, Object.getOwnPropertyDescriptor(from, key)!);
  }
}

/**
 * Connects a component to its entry in the style tree: it gets the resolved record as `style`,
 * and the component entries of that record hold for the kit components it draws.
 */
export const connectStyle =
  (styleName: string, { mapPropsToStyleNames, ...layers }: ConnectOptions = {}) =>
  <Props extends { style: Style; styleName?: string }>(
    Component: ComponentType<Props>,
  ): Connected<Props> => {
    const connection = { styleName, ...layers };

    const Styled = (props: StyledProps<Props>) => {
      const names = mapPropsToStyleNames
        ? mapPropsToStyleNames(splitNames(props.styleName), props).join(' ')
        : props.styleName;
      const resolved = useResolvedStyle(connection, names, props.style);
      return drawInside(
        resolved,
        <Component {...({ ...props, style: resolved.style } as Props)} />,
      );
    };

    copyStatics(Component, Styled);
    Styled.displayName = `Styled(${Component.displayName || Component.name || 'Component'})`;
    return Object.assign(Styled, { WrappedComponent: Component }) as Connected<Props>;
  };
