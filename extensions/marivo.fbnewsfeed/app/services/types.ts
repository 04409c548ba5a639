/**
 * Describes posts, pages and comments as the services read them. Nearly everything is optional, so
 * readers go down with `?.` and supply their own fallback.
 */
export interface GraphList<Item> {
  data?: Item[];
  paging?: Paging;
}

export interface Paging {
  /** Address of the following page. */
  next?: string;
}

export interface PageInfo {
  id?: string;
  name?: string;
  fan_count?: number;
  picture?: { data?: { url?: string } };
}

interface Media {
  image?: { src?: string };
}

export interface Attachment {
  media?: Media;
  subattachments?: { data?: { type?: string; media?: Media }[] };
}

interface Author {
  id?: string;
  name?: string;
}

export interface PostComment {
  id: string;
  message?: string;
  created_time?: string;
  from?: Author;
}

export interface Post {
  id: string;
  message?: string;
  created_time?: string;
  from?: Author;
  attachments?: { data?: Attachment[] };
  likes?: { summary?: { total_count?: number } };
  /**
   * The comments are a list that may carry a total as well; getCounts reads that total, not the
   * length of `data`.
   */
  comments?: GraphList<PostComment> & { summary?: { total_count?: number } };
}
