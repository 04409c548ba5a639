import { openURL } from '~/extensions/trellik.web-view/app/services/openURL';
import { Button, Icon } from '~/platform/kit';
import type { Book } from '../state/types';

/** The way to the shop, for books that have one. */
export const LinkIconButton = ({ book: { buyUrl, title } }: { book: Book }) =>
  buyUrl ? (
    <Button styleName="clear tight sm-gutter-left" onPress={() => openURL(buyUrl, title)}>
      <Icon name="cart" />
    </Button>
  ) : null;
