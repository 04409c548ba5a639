import { SimpleHtml, View } from '~/platform/kit';
import { SectionHeader } from './SectionHeader';

interface Props {
  title: string;
  body?: string | null;
}

/** A titled part of a details page; nothing without a text. */
export const HtmlSection = ({ title, body }: Props) =>
  body ? (
    <View>
      <SectionHeader title={title} />
      <View styleName="solid">
        <SimpleHtml body={body} />
      </View>
    </View>
  ) : null;
