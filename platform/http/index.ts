export type Interceptor = (url: string, options: RequestInit) => [string, RequestInit];

const missing = (): never => {
  throw new Error('not built yet');
};

export const request: (
  url: string,
  options?: RequestInit & { timeoutMs?: number },
) => Promise<Response> = missing;
export const registerInterceptor: (interceptor: Interceptor) => () => void = missing;
export const getHeader: (headers: HeadersInit | undefined, name: string) => string | undefined =
  missing;
export const setHeader: (options: RequestInit, name: string, value: string) => void = missing;
