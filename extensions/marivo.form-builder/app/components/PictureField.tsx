/*
 * Draws the caption, the optional description, a row of removable pictures and, below, either an
 * add button or a text about the limit. It keeps no list of its own: presses go out through onAdd
 * and onRemove, and the owner, ImageInput or FormPictureField, answers with new pictures.
 */
import type { ReactNode } from 'react';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import {
  Button,
  Caption,
  connectStyle,
  Divider,
  describeIcon,
  Icon,
  Image,
  ScrollView,
  type Style,
  Text,
  View,
} from '~/platform/kit';
import { ext } from '../const';

interface Props {
  caption: string;
  /** Between the caption and the pictures. */
  description?: ReactNode;
  pictures: string[];
  /**
   * With a limit of 10, nine pictures still leave the add button and ten replace it with the text.
   * A longer list is shown in full.
   */
  limit: number;
  onAdd: () => void;
  /**
   * Gets the position in pictures, not the address, because an address that occurs twice wouldn't
   * tell which one to remove.
   */
  onRemove: (index: number) => void;
  style: Style;
}

const text = textsOf(ext('formScreen'));

function PictureFieldView({
  caption,
  description,
  pictures,
  limit,
  onAdd,
  onRemove,
  style,
}: Props) {
  // Keys are positions as well: once the first picture is removed, the second takes over key 0.
  // The row is left out while there are no pictures, and the button's text changes with the first
  // one.
  return (
    <View style={style.field}>
      <Caption style={style.caption}>{caption}</Caption>
      {description}
      <View style={style.content}>
        {pictures.length > 0 ? (
          <ScrollView horizontal contentContainerStyle={style.pictures}>
            {pictures.map((uri, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may be there twice
              <View key={index} styleName="h-center">
                <Image source={{ uri }} skipTransform style={style.picture} />
                <Button
                  accessibilityLabel={describeIcon('trash')}
                  style={style.removeButton}
                  onPress={() => onRemove(index)}
                >
                  <Icon name="close" />
                </Button>
              </View>
            ))}
          </ScrollView>
        ) : null}
        {pictures.length >= limit ? (
          <Text styleName="h-center md-gutter-horizontal">
            {text('maxPhotosButtonText', { count: limit, limit })}
          </Text>
        ) : (
          <PelnaButton onPress={onAdd}>
            <Text>
              {text(pictures.length > 0 ? 'addMorePhotosButtonText' : 'addPhotoButtonText')}
            </Text>
          </PelnaButton>
        )}
      </View>
      <Divider styleName="line" />
    </View>
  );
}

/** Pictures in a row, with a button for another one as long as there is room. */
export const PictureField = connectStyle(ext('PictureField'))(PictureFieldView);
