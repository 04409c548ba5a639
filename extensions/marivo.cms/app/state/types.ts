export interface CmsOption {
  name: string;
  /** Without one, choosing it leaves the field empty. */
  value?: string | number;
}

export interface CmsModelField {
  /** Of the field's value in an entry's `data`, and of its picture or file. */
  key: string;
  name: string;
  type: string;
  required?: boolean;
  options?: CmsOption[];
  hide_on_create?: boolean;
}

/** A condition that an entry must meet before its details open. */
export interface CmsDetailsRequirement {
  source: string;
  key: string;
  alert?: { title?: string; message?: string };
}

/** A kind of entries that the client has defined on the backend. */
export interface CmsModel {
  id: string;
  key: string;
  /** The page that draws an entry; without one, lists show its fields. */
  html_layout?: string;
  definition?: {
    fields?: CmsModelField[];
    title?: string;
    description?: string;
    header_components?: { name: string; props?: { text?: string; type?: string } }[];
    style?: {
      height?: number;
      background_color?: string | { key: string; values: Record<string, string> };
      name_text?: object;
      value_text?: object;
    };
    enable_instance_edit_by_user?: boolean;
    enable_instance_remove_by_user?: boolean;
    disable_detail_screen?: boolean;
    show_details_requirements?: CmsDetailsRequirement[];
  };
}

export interface CmsModelInstance {
  id: string;
  data: Record<string, string | number>;
  images?: { key: string; image: string }[];
  files?: { key: string; file: string }[];
}
