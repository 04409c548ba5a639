/*
 * Works out which place a details screen is about, fetches it and keeps the outcome in state for a
 * subclass to draw. A place handed over in the props is used as it is; otherwise the id comes from
 * the props, the shortcut or a custom field of the user, in that order. Mounting starts the load,
 * a changed custom field starts another, and `loadPlace` also serves as the retry. When the
 * setting asks for rewards, they are requested once the place is known.
 */
import { PureComponent, type ReactNode } from 'react';
import { getCustomFieldValue } from '~/extensions/marivo.auth/app/services/getCustomFieldValue';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import type { fetchShopBounties } from '~/extensions/marivo.loyalty/app/state/actions';
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { afterInteractions } from '~/platform/device/interactions';
import { Alert, type Style } from '~/platform/kit';
import { ext } from '../const';
import { fetchPlace } from '../services/fetchPlace';
import type { Place } from '../state/types';

type Id = string | number;

export interface PlaceDetailsProps extends ScreenProps {
  place?: Place;
  placeId?: Id;
  /** Its settings may name the place, or the member's field that does. */
  shortcut?: Shortcut;
  /** Draws the card of the place on its own map. */
  renderSelectedMarkerView?: (placeId: string) => ReactNode;
  user?: Partial<UserRecord>;
  authenticated: boolean;
  locationsExtensionSettings?: { show_bounties?: boolean };
  fetchShopBounties: typeof fetchShopBounties;
  style: Style;
}

export interface PlaceDetailsState {
  isLoading: boolean;
  place?: Place;
  /** Why there is no place to show. */
  errorMessage?: string;
  /** What the last load brought in place of one; it can be tried again. */
  problem?: 'error' | 'nothing';
}

/** Finds and loads the place of a details screen. */
export abstract class PlaceLoader<
  Props extends PlaceDetailsProps = PlaceDetailsProps,
> extends PureComponent<Props, PlaceDetailsState> {
  /**
   * Read once when the screen is created, so a later change of the settings has no effect on it.
   * Anything but a literal true counts as off.
   */
  readonly showsBounties = this.props.locationsExtensionSettings?.show_bounties === true;

  /**
   * Stays true after the first failure, so later failures of this screen show no further alert.
   */
  private hasWarned = false;

  override state: PlaceDetailsState = {
    isLoading: false,
    place: this.props.place,
  };

  override componentDidMount() {
    this.loadPlace();
  }

  /** Follows the member's choice of a shop, which may also arrive after the screen. */
  override componentDidUpdate(previous: Props) {
    const key = this.props.shortcut?.settings?.customUserfieldKey;
    if (!key) return;
    // Compares the shop before and after the update: going from 7 to 9 fetches 9, while an emptied
    // field gives no id and leaves the current place showing.
    const id = this.getPlaceIdFromCustomUserFields(this.props.user?.custom_fields, key);
    const previousId = this.getPlaceIdFromCustomUserFields(previous.user?.custom_fields, key);
    if (id && id !== previousId) this.fetchPlaceDetails(id);
  }

  /**
   * An arrow function, so it keeps `this` when handed on as a retry callback.
   */
  loadPlace = () => {
    const { place } = this.props;
    if (place) {
      this.loadBounties(place);
      return;
    }
    const id = this.getPlaceId();
    if (id) this.fetchPlaceDetails(id);
    else this.setState({ errorMessage: I18n.t(ext('errormessage.configError')) });
  };

  getPlaceId(): Id | undefined {
    const { placeId, shortcut, authenticated, user } = this.props;
    const { placeId: configuredId, customUserfieldKey } = shortcut?.settings ?? {};
    // Falls through on falsy values: with no `placeId` and a configured 12 the result is 12, and
    // the user's field isn't read.
    if (placeId || configuredId) return placeId || configuredId;
    return customUserfieldKey && authenticated
      ? this.getPlaceIdFromCustomUserFields(user?.custom_fields, customUserfieldKey)
      : undefined;
  }

  getPlaceIdFromCustomUserFields(fields: UserRecord['custom_fields'], key: string): Id | undefined {
    const shop = getCustomFieldValue({ custom_fields: fields }, key);
    // `typeof null` is also "object", hence the optional chaining.
    return typeof shop === 'object' ? shop?.id : undefined;
  }

  async fetchPlaceDetails(id: Id) {
    // Clearing `problem` lets a retry show the loading screen again in place of the failure view.
    this.setState({ isLoading: true, problem: undefined });
    try {
      const place = await fetchPlace(id);
      if (place) {
        this.setState({ place });
        this.loadBounties(place);
      }
      // Runs with or without a place. An empty answer sets "nothing" and doesn't touch a place
      // loaded earlier.
      this.setState({
        isLoading: false,
        errorMessage: undefined,
        problem: place ? undefined : 'nothing',
      });
    } catch (failure) {
      console.debug('The place could not be loaded', failure);
      this.setState({ isLoading: false, errorMessage: undefined, problem: 'error' });
      // The screen tries again by itself, and says so too.
      if (!this.hasWarned) Alert.alert(getErrorTitle(failure), getErrorMessage(failure));
      this.hasWarned = true;
    }
  }

  private loadBounties({ id }: Place) {
    // Waits for running interactions to finish, so the request doesn't compete with the opening of
    // the screen.
    if (this.showsBounties) afterInteractions(() => this.props.fetchShopBounties(id));
  }
}
