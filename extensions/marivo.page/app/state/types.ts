/** A page that the club edits itself. */
export interface AppPage {
  id: string;
  name?: string;
  subtitle?: string;
  image?: string;
  /** HTML */
  info?: string;
  /** Address of a PDF, shown in place of everything else. */
  file?: string;
  /** Every member has a version of their own, which the backend gives on request. */
  user_specific?: boolean;
}
