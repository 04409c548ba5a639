export { getHeader, setHeader } from './headers';
export {
  type Interceptor,
  type RequestOptions,
  registerInterceptor,
  request,
  setFailureText,
} from './request';
