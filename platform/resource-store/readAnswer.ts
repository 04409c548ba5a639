import { withoutNull } from '~/platform/http';
import { getResourceConfig } from './registry';
import type { Schema } from './types';

/** The answer as the store keeps it, and as callers get it. */
export const readAnswer = <T>(answer: T, schema: Schema): T =>
  getResourceConfig(schema)?.keepsNull ? answer : withoutNull(answer);
