/*
 * Shows a BannerSwiper with three slides and, below it, a PelnaCardSection whose press does
 * nothing. All data are fixed, and the page keeps no state.
 */
import { BannerSwiper } from '~/extensions/marivo.pelnova/app/components/BannerSwiper';
import { PelnaCardSection } from '~/extensions/marivo.pelnova/app/components/PelnaCardSection';
import { Example, Page } from '../Page';
import { samplePicture } from '../samplePicture';

/**
 * The slides share one picture and differ only in their order, 1 to 3.
 */
const slides = [1, 2, 3].map((order) => ({ order, image: samplePicture.uri }));

/**
 * The dimensions given with the slides stand at two to one, so a width of 300 goes with a height
 * of 150.
 */
export const BannerSwiperPage = () => (
  <Page title="BannerSwiper" about="Pictures that turn by themselves and lead to their targets.">
    <Example name="horizontalOffset" says="As high as the pictures' proportions ask for.">
      <BannerSwiper
        horizontalOffset={15}
        bannerData={{ id: '1', key: 'summer', slides, dimensions: { width: 1000, height: 500 } }}
      />
    </Example>
    <Example name="PelnaCardSection" says="A card that leads on.">
      <PelnaCardSection
        defaultIcon="take-a-photo"
        title="Upload a receipt"
        description="Forgot to show your code? Take a picture of your receipt, and your points are added within a day."
        action="Take a picture"
        onPress={() => undefined}
      />
    </Example>
  </Page>
);
