import type { ReactElement } from 'react';
import type { KitProps } from '../engine/kit';

export interface PdfViewProps extends Omit<KitProps, 'children'> {
  source: { uri: string; headers?: Record<string, string> };
  /** From 0 to 1. */
  onLoadProgress?: (progress: number) => void;
  renderActivityIndicator?: (progress: number) => ReactElement;
  /** Links open outside of the app without it. */
  onPressLink?: (url: string) => void;
  /** Also from a server whose certificate nobody vouches for. */
  trustAllCerts?: boolean;
  /** Without it, the document's place says that it could not be loaded, and offers another try. */
  onError?: (error: Error) => void;
}
