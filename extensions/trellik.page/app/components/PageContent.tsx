import { Caption, Divider, Image, SimpleHtml, Title, View } from '~/platform/kit';
import type { PageItem } from '../state/types';

interface Props {
  page: PageItem;
  imageSize?: string;
}

export const PageContent = ({ page, imageSize = 'large' }: Props) => {
  const { image, name = '', subtitle, info } = page;
  return (
    <>
      {image ? (
        <Image
          source={{ uri: image.url }}
          styleName={`${imageSize} placeholder`}
          animationName="hero"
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
