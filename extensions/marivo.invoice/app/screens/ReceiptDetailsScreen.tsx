/*
 * Shows the image of one receipt in a web view and offers it for download in the header. The
 * receipt comes with the route or is fetched by the id in the metadata of a points entry; one that
 * comes with the route wins. The image taken from it feeds both the header button and the page.
 */
import { useEffect, useState } from 'react';
import type { Activity } from '~/extensions/marivo.loyalty/app/state/types';
import { FileDownloadButton } from '~/extensions/marivo.pelnova/app/components/FileDownloadButton';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { afterInteractions } from '~/platform/device/interactions';
import { connectStyle, EmptyStateView, Screen, Spinner, type Style, WebView } from '~/platform/kit';
import { ext } from '../const';
import { getReceipt } from '../services/getReceipt';

interface Receipt {
  image?: string;
}

/**
 * With neither field set nothing is fetched, and the screen goes straight to its message for a
 * missing image.
 */
interface Params {
  receipt?: Receipt;
  /** The entry of the points history that the receipt belongs to. */
  activity?: Activity;
}

const text = textsOf(ext('receiptDetailsScreen'));
/**
 * The ampersand has to go first, or those of the new entities would be escaped again. A value
 * a"b&c becomes a&quot;b&amp;c; in another order the quote would end as &amp;quot;.
 */
const escapeAttribute = (value: string) =>
  value.replaceAll('&', '&amp;').replaceAll('"', '&quot;').replaceAll('<', '&lt;');

const createPage = (image: string, color: string) =>
  `<!DOCTYPE html><html><head><meta name="viewport" content="width=device-width"></head>` +
  `<body style="margin:0;background-color:${color}"><img src="${escapeAttribute(image)}" width="100%"></body></html>`;

/** The receipt of the route, or the one behind an entry of the points history. */
function useReceipt(given?: Receipt, receiptId?: string) {
  const [receipt, setReceipt] = useState(given);
  // True from the first render when a fetch will follow, so the message for a missing image
  // doesn't flash up before the effect runs. The effect tests the same condition.
  const [isLoading, setIsLoading] = useState(!given && Boolean(receiptId));
  useEffect(() => {
    if (given || !receiptId) return;
    afterInteractions(async () => {
      // getReceipt turns its failures into undefined, so the next line is reached and the spinner
      // ends even without a receipt.
      setReceipt(await getReceipt(receiptId));
      setIsLoading(false);
    });
  }, [given, receiptId]);
  return { receipt, isLoading };
}

function ReceiptDetailsView({ style, ...props }: ScreenProps & { style: Style }) {
  const { receipt: given, activity } = getRouteParams<Params>(props);
  const { receipt, isLoading } = useReceipt(given, activity?.metadata?.receipt_id);
  const { navigation } = props;
  const image = receipt?.image ?? '';

  // Runs again when a fetched image arrives; otherwise the button would keep the value from before
  // the load.
  useEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <FileDownloadButton fileUrl={image} name={`receipt_${Date.now()}`} type="png" />
      ),
    });
  }, [navigation, image]);

  const renderContent = () => {
    if (isLoading) return <Spinner styleName="xl-gutter-top" />;
    // Asked before the image, so a refund entry gets its own message whether or not an image was
    // found.
    if (activity?.metadata?.type === 'vat_refund') {
      return <EmptyStateView icon="about" message={text('vatRefundReceipt')} />;
    }
    if (!image) {
      return <EmptyStateView icon="close" message={text('receiptNotLoadedErrorMessage')} />;
    }
    return (
      <WebView
        source={{ html: createPage(image, style.webViewStyle.backgroundColor) }}
        style={style.webViewStyle}
        cacheEnabled={false}
        scalesPageToFit
      />
    );
  };
  return <Screen>{renderContent()}</Screen>;
}

export const ReceiptDetailsScreen = connectStyle(ext('ReceiptDetailsScreen'))(ReceiptDetailsView);
