import type { ComponentType } from 'react';

/** Stands for a component that is still being built: it draws its children. */
export const passThrough = (): ComponentType<any> =>
  (({ children }: any) => children ?? null) as ComponentType<any>;

/** Stands for a function that is still being built. */
export const notYet: (...args: any[]) => any = () => undefined;
