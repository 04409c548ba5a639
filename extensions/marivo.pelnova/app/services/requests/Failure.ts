interface Refusal {
  code?: string | number;
  /** The body: a code, or the backend's texts by field. */
  data?: { code?: string; detail?: string; [field: string]: unknown };
}

/** What a failed request rejects with: the action that reports it, an answer or an error. */
export interface Failure {
  message?: string;
  code?: string | number;
  status?: number;
  payload?: { status?: number; response?: Refusal };
}

/** Whatever was thrown, to look for what a failed request tells. */
export const toFailure = (thrown: unknown): Failure => thrown ?? {};
