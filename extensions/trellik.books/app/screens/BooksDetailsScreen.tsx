/*
 * Shows one book in full: picture, title, caption, shop button and description. The book arrives
 * whole in the route parameters, so nothing is fetched here. Its `buyUrl` decides both whether the
 * shop button is drawn and whether the header offers sharing, since that is the address shared.
 */
import { Favorite } from '~/extensions/trellik.favorites/app/components/Favorite';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { drawHeaderShareButton } from '~/extensions/trellik.layouts/app/components/drawHeaderShareButton';
import { HeroImage } from '~/extensions/trellik.layouts/app/components/HeroImage';
import { useHeroHeader } from '~/extensions/trellik.layouts/app/services/useHeroHeader';
import type { HeaderButtonProps } from '~/extensions/trellik.navigation/app/components/header/HeaderIconButton';
import { needsRecord } from '~/extensions/trellik.navigation/app/components/needsRecord';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { openURL } from '~/extensions/trellik.web-view/app/services/openURL';
import { Button, Caption, Icon, Screen, ScrollView, SimpleHtml, Text, View } from '~/platform/kit';
import { ext } from '../const';
import { formatBookCaption } from '../services/formatBookCaption';
import type { Book } from '../state/types';

/**
 * The label is the book's own `buyLinkTitle` in capitals. A missing or an empty title falls back
 * to the translated text, because `||` passes over both.
 */
function LinkButton({ book: { buyUrl, buyLinkTitle, title } }: { book: Book }) {
  if (!buyUrl) return null;
  return (
    <Button styleName="md-gutter-top" onPress={() => openURL(buyUrl, title)}>
      <Icon name="cart" />
      <Text>{buyLinkTitle?.toUpperCase() || I18n.t(ext('buyButtonText'))}</Text>
    </Button>
  );
}

interface Params {
  book: Book;
  /**
   * When left out, the header has no favourite mark.
   */
  hasFavoriteButton?: boolean;
}

function BooksDetails(props: ScreenProps) {
  const { book, hasFavoriteButton } = getRouteParams<Params>(props);
  const { title, buyUrl, type } = book;
  // The title handed to the header is empty; the hero image carries it. The header passes its
  // button properties in, and both buttons take them from there, so that they share its tint.
  useHeroHeader(props.navigation, '', (button: HeaderButtonProps) => (
    <View styleName="container">
      {hasFavoriteButton ? (
        <Favorite item={book} schema={type} navBarButton iconProps={{ style: button.tintColor }} />
      ) : null}
      {buyUrl ? drawHeaderShareButton({ title, url: buyUrl })(button) : null}
    </View>
  ));
  return (
    <Screen styleName="paper">
      <ScrollView>
        <HeroImage url={book.image?.url} title={title}>
          <Caption styleName="sm-gutter-top">{formatBookCaption(book)}</Caption>
          <LinkButton book={book} />
        </HeroImage>
        <SimpleHtml body={book.description} />
      </ScrollView>
    </Screen>
  );
}

/**
 * `BooksDetails` takes the book apart at once and would throw without one, so only the wrapped
 * screen is exported, with the name of the parameter it depends on.
 */
export const BooksDetailsScreen = needsRecord('book', BooksDetails);
