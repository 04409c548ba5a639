export { complete } from './complete';
export { getHeader, setHeader } from './headers';
export { readPath } from './readPath';
export {
  type AnswerListener,
  type Interceptor,
  listenToAnswers,
  type RequestOptions,
  registerInterceptor,
  request,
  setFailureText,
} from './request';
export type { Sent } from './Sent';
export { withoutNull } from './withoutNull';
