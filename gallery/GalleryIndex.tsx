/*
 * Draws the gallery's start page: a heading with a theme button, then one pressable row for each
 * name. It keeps no state; a press hands the row's name to onOpen, and the caller decides what a
 * new page or theme means.
 */
import {
  Button,
  Divider,
  Heading,
  Icon,
  Row,
  Screen,
  ScrollView,
  Subtitle,
  Text,
  Touchable,
  View,
} from '~/platform/kit';

interface GalleryIndexProps {
  /**
   * Must be unique: each name is a React key and the end of its row's testID, as in
   * "gallery.Button".
   */
  names: string[];
  onOpen(name: string): void;
  onThemeChange(): void;
}

/** The list of all pages, and the switch between the light and the dark theme. */
export const GalleryIndex = ({ names, onOpen, onThemeChange }: GalleryIndexProps) => (
  <Screen>
    <ScrollView>
      <View styleName="horizontal space-between v-center content">
        <Heading>Components</Heading>
        <Button styleName="secondary" onPress={onThemeChange}>
          <Text>Other theme</Text>
        </Button>
      </View>
      {names.map((name) => (
        <Touchable key={name} onPress={() => onOpen(name)}>
          <Row styleName="small">
            <View styleName="vertical">
              <Subtitle testID={`gallery.${name}`}>{name}</Subtitle>
            </View>
            <Icon name="right-arrow" styleName="disclosure" />
          </Row>
          <Divider styleName="line" />
        </Touchable>
      ))}
    </ScrollView>
  </Screen>
);
