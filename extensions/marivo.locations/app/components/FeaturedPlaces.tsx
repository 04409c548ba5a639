import { useWindowDimensions } from 'react-native';
import type { Navigation } from '~/extensions/trellik.navigation/app/types';
import { Carousel } from '~/platform/kit';
import type { Place } from '../state/types';
import { PlaceFeaturedView } from './PlaceFeaturedView';

interface Props {
  places: Place[];
  /** Of the pictures, on a phone 375 points wide. */
  height: number;
  navigation: Navigation;
}

const DOT = { width: 8, height: 8, borderRadius: 4, margin: 3, backgroundColor: 'rgba(0,0,0,.2)' };
const ACTIVE_DOT = { backgroundColor: 'red' };

/** The recommended places, one after the other, as wide as the window. */
export function FeaturedPlaces({ places, height, navigation }: Props) {
  const { width } = useWindowDimensions();
  return (
    <Carousel
      data={places}
      renderItem={(place) => <PlaceFeaturedView place={place} navigation={navigation} />}
      keyExtractor={({ id }) => id}
      width={width}
      height={(width * height) / 375}
      autoplayTimeout={5}
      dotStyle={DOT}
      activeDotStyle={ACTIVE_DOT}
      testID="locations.featured"
    />
  );
}
