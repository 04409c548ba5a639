import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** Thrown by a handler to refuse a request; the app tells its texts by the code. */
export class Refusal extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    readonly code: string,
    /** Texts by field, or whatever else belongs to the code. */
    readonly data?: Record<string, unknown>,
  ) {
    super(code);
  }

  get body() {
    return { success: false, code: this.code, ...(this.data && { data: this.data }) };
  }
}
