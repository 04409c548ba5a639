export * as screens from './screens';
