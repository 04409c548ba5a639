/*
 * Tries the screen's scroll driver with two scrolling areas and a header whose opacity comes from
 * the scroll position. The header takes the driver through a hook, so it has to be rendered inside
 * the screen. Both areas show the same offers.
 */
import { useState } from 'react';
import {
  Caption,
  Image,
  PlainList,
  RefreshControl,
  Screen,
  ScrollView,
  Subtitle,
  Text,
  useScrollDriver,
  View,
} from '~/platform/kit';
import { samplePicture } from '../samplePicture';

/**
 * Thirty offers fill ten rows in the list's three columns, and the titles count from 1 while the
 * ids count from 0.
 */
const offers = Array.from({ length: 30 }, (_, index) => ({
  id: index,
  title: `Offer ${index + 1}`,
}));

/** Fades in while the first 100 points of the screen scroll away. */
function Header() {
  // At a position of 50 the opacity is 0.5. Clamping holds it at 1 beyond 100 and at 0 when a pull
  // goes above the top.
  const opacity = useScrollDriver().interpolate({
    inputRange: [0, 100],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  return (
    <View styleName="paper content" style={{ opacity }}>
      <Subtitle>The scroll driver shows this</Subtitle>
    </View>
  );
}

/** Above a scroll view that reloads, below a list in columns; the bar follows whichever moves. */
export function ScrollingPage() {
  const [refreshing, setRefreshing] = useState(false);
  const refresh = () => {
    // The flag has to go up first, since it drives the spinner; the timer stands in for a request
    // and lowers it after one second.
    setRefreshing(true);
    setTimeout(() => setRefreshing(false), 1000);
  };
  return (
    <Screen>
      <Header />
      <ScrollView refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}>
        <View styleName="content">
          {offers.map(({ id, title }) => (
            <Text key={id} styleName="sm-gutter-vertical">
              {title}
            </Text>
          ))}
        </View>
      </ScrollView>
      <PlainList
        data={offers}
        numColumns={3}
        renderItem={({ item }) => (
          <View styleName="flexible sm-gutter h-center">
            <Image source={samplePicture} styleName="small" />
            <Caption>{item.title}</Caption>
          </View>
        )}
      />
    </Screen>
  );
}
