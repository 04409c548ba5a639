import { View } from 'react-native';
import Pdf from 'react-native-pdf';
import { Spinner } from '../containers';
import { type StyleConnection, useResolvedStyle } from '../engine/kit';
import type { PdfViewProps } from './pdfTypes';
import { usePdfError } from './usePdfError';

const connection: StyleConnection = { styleName: 'trellik.ui.PdfView' };
const fill = { flex: 1, backgroundColor: 'transparent' };

/** A document of any number of pages. */
export function PdfView({
  source,
  style,
  styleName,
  testID,
  renderActivityIndicator = () => <Spinner />,
  trustAllCerts = false,
  onError,
  ...props
}: PdfViewProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const { report, notice } = usePdfError(onError);
  return (
    <View style={resolved.native} testID={testID}>
      {notice ?? (
        <Pdf
          {...props}
          source={source}
          trustAllCerts={trustAllCerts}
          renderActivityIndicator={renderActivityIndicator}
          onError={report}
          style={fill}
        />
      )}
    </View>
  );
}
