/*
 * Shows the three reward cards with the same sample reward, so that their layouts can be compared.
 * Each example spreads the shared props and adds what only it shows, such as a chip, an arrow or a
 * last day. Nothing here holds state, and a press has no effect.
 */
import { RewardCard } from '~/extensions/marivo.core-ui/app/components/RewardCard';
import { RewardGridItemCard } from '~/extensions/marivo.core-ui/app/components/RewardGridItemCard';
import { RewardLargeCard } from '~/extensions/marivo.core-ui/app/components/RewardLargeCard';
import { GridRow, Icon } from '~/platform/kit';
import { Example, Page } from '../Page';
import { samplePicture } from '../samplePicture';

const press = () => undefined;
/**
 * Props written after the spread win: the second grid cell takes its picture from here but is
 * titled Coffee. The progress isn't shared, since each card shows another fraction, such as 0.6
 * for a bar filled to 60 %.
 */
const bread = {
  imageSource: samplePicture,
  title: 'A loaf of farmhouse bread',
  subtitle: '120 points',
  onPress: press,
};

export const RewardCardsPage = () => (
  <Page title="Reward cards" about="Rewards in a row, over the full width and in a grid.">
    <Example name="RewardCard" says="For lists; room for an arrow at the end.">
      <RewardCard {...bread} progress={0.6} right={<Icon name="right-arrow" />} />
      <RewardCard
        title="Points for a purchase"
        subtitle="Yesterday"
        showProgressBar={false}
        style={{ cardStyle: { padding: 8 } }}
      />
    </Example>
    <Example name="RewardLargeCard" says="With a tall picture and a chip.">
      <RewardLargeCard {...bread} progress={1} chipText="New" />
    </Example>
    <Example name="RewardGridItemCard" says="Cells of one height, with or without a last day.">
      <GridRow columns={2}>
        <RewardGridItemCard {...bread} progress={0.3} chipText="-20 %" validUntil="until 31 May" />
        <RewardGridItemCard {...bread} title="Coffee" showProgressBar={false} />
      </GridRow>
    </Example>
  </Page>
);
