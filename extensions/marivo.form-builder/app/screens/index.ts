export { FormScreen } from './FormScreen';
export { FormSubmissionDetailScreen } from './FormSubmissionDetailScreen';
