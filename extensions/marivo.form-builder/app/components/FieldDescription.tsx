import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { connectStyle, ScrollView, type Style } from '~/platform/kit';
import { ext } from '../const';

interface Props {
  html?: string;
  /** "beside" stands next to a box. */
  styleName?: string;
  /** May bring looks for the links and paragraphs of a dialog. */
  style: Style;
}

function FieldDescriptionView({ html, style }: Props) {
  if (!html) return null;
  const { modalLinkText, modalText, container } = style;
  const tags = { ...(modalLinkText && { a: modalLinkText }), ...(modalText && { p: modalText }) };
  return (
    <ScrollView style={container}>
      <PelnaHtml html={html} customTagStyles={tags} styleName="" />
    </ScrollView>
  );
}

/** What a field says about itself, such as the terms to agree to. */
export const FieldDescription = connectStyle(ext('FieldDescription'))(FieldDescriptionView);
