import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { isNonEmptyString } from '~/extensions/marivo.pelnova/app/services/format/text';
import { Caption, Divider, View } from '~/platform/kit';

interface Props {
  caption: string;
  /** The client's own words, as markup. */
  explanation?: unknown;
}

/** The head of a screen that lists rewards or sweepstakes. */
export const ListExplanation = ({ caption, explanation }: Props) => (
  <>
    <View styleName="md-gutter-vertical">
      <Caption styleName="bold md-gutter-horizontal">{caption}</Caption>
      {isNonEmptyString(explanation) ? <PelnaHtml html={explanation} /> : null}
    </View>
    {isNonEmptyString(explanation) ? <Divider styleName="line" /> : null}
  </>
);
