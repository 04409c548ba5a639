const NAME = 'marivo.poll';

/** The extension's name, or the name of something that belongs to it. */
export const ext = (resource?: string) => (resource ? `${NAME}.${resource}` : NAME);

export const POLLS_SCHEMA = ext('allPolls');
export const POLL_RESULT_SCHEMA = ext('pollResult');
export const SUBMIT_POLL_SCHEMA = ext('submitPoll');
