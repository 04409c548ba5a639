/*
 * Shows a PDF address either in a web viewer with turning pages or in the native PDF view, and
 * draws nothing for another address.
 */
import { useEffect } from 'react';
import { navigateToWebviewScreen } from '~/extensions/marivo.pelnova/app/services/links/webViewUrls';
import { PdfView, ProgressBar, Spinner, type Style, View, WebView } from '~/platform/kit';
import { PAGE_TURN_VIEWER_URL } from '../const';

interface Props {
  file: string;
  /** Shows it in a viewer whose pages can be turned. */
  enablePageTurnEffect: boolean;
  style: Style;
}

const openLink = (address: string) => navigateToWebviewScreen(address);

/** A page that is a document. */
export function PdfPage({ file, enablePageTurnEffect, style }: Props) {
  // The test is case-sensitive and looks anywhere in the address, so "a.pdf?v=2" passes and
  // "a.PDF" does not.
  const isPdf = file.includes('.pdf');
  // Logging in an effect reports an address once, not at each render. The hook has to stay above
  // the early return.
  useEffect(() => {
    if (!isPdf) console.debug(`Expected .pdf file, but received -> ${file}`);
  }, [isPdf, file]);

  if (!isPdf) return null;
  if (enablePageTurnEffect) {
    return (
      <WebView
        source={{ uri: `${PAGE_TURN_VIEWER_URL}?pdf_url=${file}` }}
        startInLoadingState
        renderLoading={() => <Spinner />}
        style={style.pdf}
      />
    );
  }
  return (
    <PdfView
      source={{ uri: file }}
      trustAllCerts={false}
      onPressLink={openLink}
      renderActivityIndicator={(progress) => (
        <View style={style.progress}>
          <ProgressBar progress={progress} width={null} />
        </View>
      )}
      style={style.pdf}
    />
  );
}
