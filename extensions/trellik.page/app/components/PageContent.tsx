/*
 * Draws one page from top to bottom: its picture or, without one, a divider, then name and
 * subtitle, then the HTML body. It holds no state and loads nothing; PageScreen passes in the
 * record and places the result inside its scroll view.
 */
import { LeadImage } from '~/extensions/trellik.layouts/app/components/LeadImage';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { Caption, Divider, SimpleHtml, Title, View } from '~/platform/kit';
import type { PageItem } from '../state/types';

interface Props {
  navigation: ScreenProps['navigation'];
  /** Whether the header lies clear over the picture. */
  isUnderHeader: boolean;
  /**
   * Needs a loaded record, since its fields are read at once.
   */
  page: PageItem;
  imageSize?: string;
}

export const PageContent = ({ navigation, isUnderHeader, page, imageSize }: Props) => {
  // The default gives toUpperCase a string to work on when the name is undefined.
  const { image, name = '', subtitle, info } = page;
  return (
    <>
      {image ? (
        <LeadImage
          navigation={navigation}
          isUnderHeader={isUnderHeader}
          url={image.url}
          size={imageSize}
        />
      ) : (
        <Divider />
      )}
      <View styleName="solid">
        <View
          styleName={`xl-gutter-top md-gutter-horizontal ${image ? 'lg-gutter-bottom' : 'xl-gutter-bottom'}`}
        >
          <Title styleName="h-center">{name.toUpperCase()}</Title>
          <Caption styleName="h-center sm-gutter-top">{subtitle}</Caption>
        </View>
        {info ? <SimpleHtml body={info} /> : null}
      </View>
    </>
  );
};
