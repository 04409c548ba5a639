/*
 * Lays out one scrolling screen with a large picture and its title above a run of numbered
 * paragraphs. The picture and the tile over it name the same animation, and the paragraphs give
 * the page the length it needs to scroll.
 */
import {
  Caption,
  ImageBackground,
  Screen,
  ScrollView,
  Text,
  Tile,
  Title,
  View,
} from '~/platform/kit';
import { samplePicture } from '../samplePicture';

/**
 * Turns the indexes 0 to 11 into 1 to 12, which serve both as React keys and as printed numbers.
 */
const paragraphs = Array.from({ length: 12 }, (_, index) => index + 1);

/** Scrolled, the picture moves at half the speed and its title fades. */
export const HeroPage = () => (
  <Screen styleName="paper">
    <ScrollView>
      <ImageBackground source={samplePicture} styleName="large-square" animationName="hero">
        <Tile styleName="text-centric" animationName="hero">
          <Title>SUMMER MENU</Title>
          <Caption>animationName="hero"</Caption>
        </Tile>
      </ImageBackground>
      <View styleName="content">
        {paragraphs.map((paragraph) => (
          <Text key={paragraph} styleName="multiline sm-gutter-bottom">
            {`${paragraph}. Scroll the page: the picture stays behind, and its title fades away before it has left the screen.`}
          </Text>
        ))}
      </View>
    </ScrollView>
  </Screen>
);
