/*
 * Draws a translated caption in one of two frames, picked by the layout setting.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Caption, Divider, View } from '~/platform/kit';
import { ext } from '../const';

interface Props {
  text: string;
  newBountyLayout: string;
}

const row = { marginLeft: 24, marginTop: 20, marginBottom: 5 };

/** What stands above the dashboard's rewards and sweepstakes. */
export function ListCaption({ text, newBountyLayout }: Props) {
  const caption = <Caption styleName="bold">{I18n.t(ext(text))}</Caption>;
  // Only the exact value 'no' gives the section header; every other value, a missing one included,
  // gives the plain row.
  return newBountyLayout === 'no' ? (
    <Divider styleName="section-header">{caption}</Divider>
  ) : (
    <View styleName="horizontal" style={row}>
      {caption}
    </View>
  );
}
