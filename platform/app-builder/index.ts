export { AppBuilder } from './AppBuilder';
export { AppContextProvider } from './AppContextProvider';
export { createExt } from './createExt';
export { FailureBoundary } from './FailureBoundary';
export { holdStart } from './holdStart';
export { lazyRecord } from './lazyRecord';
export {
  assertNotEmpty,
  extractFlattenedNamedExports,
  extractNamedExports,
} from './namedExports';
export { after, before, priorities, prioritizeItems, setPriority } from './priorities';
export type { AnyComponent, App, AppContext, ExtensionRoot, Registry } from './types';
