/** A kind of entry that the club defines itself, and what members may do with its entries. */
export interface CmsModel {
  key: string;
  /** Address of a page that shows one entry. */
  html_layout?: string;
  definition: {
    fields: CmsField[];
    title: string;
    description: string;
    header_components?: { name: string; props: Record<string, unknown> }[];
    style?: {
      height?: number;
      background_color?: string | { key: string; values: Record<string, string> };
      name_text?: object;
      value_text?: object;
    };
    enable_instance_edit_by_user?: boolean;
    enable_instance_remove_by_user?: boolean;
    disable_detail_screen?: boolean;
    show_details_requirements?: {
      source: 'user_status';
      /** Path in the entry to the id of the status. */
      key: string;
      alert: { title: string; message: string };
    }[];
  };
}

interface CmsField {
  key: string;
  name: string;
  type:
    | 'text'
    | 'multiline-text'
    | 'number'
    | 'date'
    | 'datetime'
    | 'select'
    | 'image'
    | 'file'
    | 'url';
  required?: boolean;
  hide_on_create?: boolean;
  options?: { name: string; value: string }[];
}

export interface CmsInstance {
  id: string;
  /** Only for the server: the key of its model. */
  model: string;
  data: Record<string, unknown>;
  images: { key: string; image: string }[];
  files: { key: string; file: string }[];
}
