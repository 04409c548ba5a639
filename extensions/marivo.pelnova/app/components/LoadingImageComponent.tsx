import { useState } from 'react';
import { HtmlImage, type HtmlImageProps, Spinner, type Style, View } from '~/platform/kit';

interface Props extends Omit<HtmlImageProps, 'onLoadEnd'> {
  /** Of the area that waits for the picture. */
  spinnerStyle?: Style;
}

/** A picture in a text, with a spinner in its place until it has loaded or failed. */
export function LoadingImageComponent({ spinnerStyle, ...image }: Props) {
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View style={{ flexGrow: 1, minHeight: 20 }}>
      {isLoading ? (
        <View styleName="fill-parent center" style={spinnerStyle}>
          <Spinner size="small" />
        </View>
      ) : null}
      <HtmlImage {...image} onLoadEnd={() => setIsLoading(false)} />
    </View>
  );
}
