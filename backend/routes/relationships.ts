import { Hono } from 'hono';
import type { Env } from '~/backend/http/env';
import { requireMember } from '~/backend/http/login';
import { APP_ID } from '~/backend/ids';

export const relationships = new Hono<Env>().basePath('/customer-relationships');

relationships.get(`/client/${APP_ID}/`, (call) => call.json(requireMember(call).relationship));
