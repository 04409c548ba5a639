/*
 * Draws a button that reads from the store whether a record is marked and, when pressed,
 * dispatches the action for the opposite. It keeps no state of its own: the reducer changes the
 * marks, and the selector then brings the new icon.
 */
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { animateLayout } from '~/extensions/trellik.layouts/app/services/animateLayout';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Button, connectStyle, Icon, type IconProps, type Style } from '~/platform/kit';
import { ext } from '../const';
import { deleteFavorite, saveFavorite } from '../state/actions';
import { isFavoriteItem, isFavoritesSchema } from '../state/selectors';

interface Props {
  item: { id: string };
  schema: string;
  /** Stands in the navigation bar. */
  navBarButton?: boolean;
  /**
   * Spread after the icon's own name, so a `name` in here replaces both the filled and the empty
   * heart.
   */
  iconProps?: IconProps;
  /** In place of the heart. */
  children?: ReactNode;
  style: Style;
}

/** The heart that marks a record as a favourite. */
export const Favorite = connectStyle(ext('Favorite'))(
  ({ item, schema, navBarButton = false, iconProps, children, style }: Props) => {
    const dispatch = useAppDispatch();
    const hasFavorites = useSelector((state) => isFavoritesSchema(state, schema));
    const isFavorite = useSelector((state) => isFavoriteItem(state, schema, item.id));
    // The menu has not enabled the schema. This return must stay below the hooks, which React
    // needs in the same order at each render.
    if (!hasFavorites) return null;

    const toggle = () => {
      animateLayout();
      dispatch(
        isFavorite
          ? deleteFavorite(item.id, schema)
          : saveFavorite({ id: item.id, timestamp: Date.now() }, schema),
      );
    };
    return (
      <Button
        styleName={navBarButton ? 'clear' : 'clear tight'}
        onPress={toggle}
        style={style}
        testID={`favorite.${item.id}`}
      >
        {children ?? (
          <Icon name={isFavorite ? 'add-to-favorites-on' : 'add-to-favorites-off'} {...iconProps} />
        )}
      </Button>
    );
  },
);
