export interface PollQuestion {
  key: string;
  /** Another one, from a newer backend, takes no answer. */
  type: 'selection' | 'multiple-selection' | 'text';
  question_text?: string;
  /** HTML */
  description?: string;
  required?: boolean;
  enable_search?: boolean;
  enable_qr_code_scan?: boolean;
  answers?: { key: string; answer: string }[];
}

export interface Poll {
  id: string;
  name?: string;
  image?: string;
  /** HTML */
  description?: string;
  /** What a vote earns. */
  points?: number;
  valid_from?: string;
  valid_until?: string;
  /** The backend takes no vote of this member now. */
  throttled?: boolean;
  show_results?: boolean;
  definition?: {
    questions?: PollQuestion[];
    show_results_with_progress_bar?: boolean;
    show_results_with_vote_count?: boolean;
  };
}

/** By question: the names are the answers, such as {taste: {mild: 1}}. */
export type PollAnswers = Record<string, Record<string, 1>>;

export interface PollResultRow {
  answer_key: string;
  answer_text?: string;
  votes?: number;
}

/** Most votes first. */
export interface PollResults {
  results?: PollResultRow[];
}
