/*
 * Builds the extension's naming helper and the three schema names from it.
 */
import { createExt } from '~/platform/app-builder';

export const ext = createExt('marivo.poll');

export const POLLS_SCHEMA = ext('allPolls');
export const POLL_RESULT_SCHEMA = ext('pollResult');
export const SUBMIT_POLL_SCHEMA = ext('submitPoll');
