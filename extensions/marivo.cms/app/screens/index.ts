export { CmsCreateScreen } from './CmsCreateScreen';
export { CmsDetailsScreen } from './CmsDetailsScreen';
export { CmsEditScreen } from './CmsEditScreen';
export { GenericListScreen } from './GenericListScreen';
