/*
 * Loads the places that match given query parameters into the store and shows them as a plain
 * pressable list. LocationPicker derives a collection key from the parameters, selects that
 * collection and dispatches the request; LocationPickerT just draws what it is handed, so it also
 * serves places from another source.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import noImage from '~/extensions/marivo.loyalty/app/assets/shop-image-fallback.png';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { ScrollView, Spinner, Text, Title } from '~/platform/kit';
import { getListState, type Scalar } from '~/platform/resource-store';
import { fetchFilteredOverviewData } from '../state/actions';
import { createKeyFromQueryParams } from '../state/collectionKeys';
import { getPlacesOverview } from '../state/selectors';
import type { Place } from '../state/types';
import { LocationItem } from './LocationItem';

interface PickerProps {
  onPress: (place: Place) => void;
  title?: string;
  subtitle?: string;
}

interface Props extends PickerProps {
  queryParams?: Record<string, Scalar>;
}

/** The bare list, for places from elsewhere. */
export const LocationPickerT = ({
  onPress,
  title,
  subtitle,
  locations,
  isLoading,
}: PickerProps & { locations: Place[]; isLoading: boolean }) => (
  <ScrollView>
    {title ? <Title styleName="h-center md-gutter">{title}</Title> : null}
    {subtitle ? <Text styleName="md-gutter">{subtitle}</Text> : null}
    {isLoading ? (
      <Spinner styleName="xl-gutter-top" />
    ) : (
      locations.map((place, index) => (
        <LocationItem
          key={place.id}
          title={place.name ?? ''}
          imageSource={place.logo ? { uri: place.logo } : noImage}
          onPress={() => onPress(place)}
          showTopLine={index === 0}
        />
      ))
    )}
  </ScrollView>
);

/** The places of given query parameters in a plain list. */
export function LocationPicker({ queryParams = {}, ...props }: Props) {
  const dispatch = useAppDispatch();
  // The caller's parameters are spread last and can replace both defaults. The key is also what
  // the effect watches, since the parameter object itself may be new at each render and would then
  // load again and again.
  const key = createKeyFromQueryParams({ serializer: 'minimal', sort: 'location', ...queryParams });
  const locations = useSelector((state: unknown) => getPlacesOverview(state, undefined, key));
  const load = () => dispatch(fetchFilteredOverviewData(undefined, queryParams, true));
  // biome-ignore lint/correctness/useExhaustiveDependencies: callers make the parameters anew at every render
  useEffect(() => {
    // The braces matter: a returned dispatch result would be taken by React for a cleanup
    // function.
    load();
  }, [dispatch, key]);
  // A failure replaces the whole view, title included, and its retry sends the same request as the
  // effect.
  const state = getListState(locations);
  if (state === 'failed') return <LoadFailedView onRetry={load} />;
  return (
    <LocationPickerT {...props} locations={locations as Place[]} isLoading={state === 'loading'} />
  );
}
