import type { ReactElement } from 'react';
import type { KitProps } from '../engine/kit';

export interface PdfViewProps extends Omit<KitProps, 'children'> {
  source: { uri: string; headers?: Record<string, string> };
  /** From 0 to 1. */
  onLoadProgress?: (progress: number) => void;
  renderActivityIndicator?: (progress: number) => ReactElement;
  onPressLink?: (url: string) => void;
  /** Also from a server whose certificate nobody vouches for. */
  trustAllCerts?: boolean;
  /** Without it, the error's text stands in the document's place. */
  onError?: (error: Error) => void;
}
