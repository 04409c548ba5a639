export interface FieldOption {
  key: string;
  name: string;
}

export interface FormField {
  /** Of the field's value; a field without one can't be filled in. */
  key: string;
  name: string;
  /** "text", "multiline-text", "number", "date", "select", "image", "checkbox" or "file". */
  type: string;
  required?: boolean;
  /** Of a drop-down; shown unless it says otherwise. */
  show_title?: boolean;
  /** Name of a first option that stands for no choice. */
  placeholder?: string;
  options?: FieldOption[];
  /** "user": the field starts with what the member's record holds at `value_key`. */
  value_type?: string;
  value_key?: string;
  /** HTML */
  description?: string;
  /** Of a file, in MB; -1: none. */
  size_limit?: number;
  /** Of the number of files. */
  limit?: number;
  /** Categories of the document picker. */
  file_types?: string[];
}

export interface FormDefinition {
  sections?: { name?: string; fields?: FormField[] }[];
  hide_form_submission_history?: boolean;
}

/** A form that the club has defined on the backend. */
export interface AppForm {
  id: string;
  title?: string;
  /** HTML */
  description?: string;
  form_definition?: FormDefinition;
}

/** What a member has sent with a form. */
export interface FormSubmission {
  id: string;
  created?: string;
  data?: Record<string, unknown>;
}
