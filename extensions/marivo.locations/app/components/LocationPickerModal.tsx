/*
 * Shows the selected shop in a field and opens a full-screen, searchable list to choose another.
 * Opening starts the position check that CurrentLocation provides, and the list is enabled once
 * that check has ended, with or without a position. useLocations gets the search text, position
 * and parameters and returns the places along with their paging and error state. A pressed place
 * goes to onShopSelect and closes the list.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { RefreshControl } from '~/extensions/marivo.core-ui/app/components/RefreshControl';
import { FullScreenModalWrapper } from '~/extensions/marivo.pelnova/app/components/FullScreenModalWrapper';
import type { ShopPickerProps } from '~/extensions/marivo.pelnova/app/services/getShopPicker';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Keyboard, os } from '~/platform/device/system';
import {
  Button,
  connectStyle,
  Divider,
  EmptyStateView,
  Icon,
  PlainList,
  SearchField,
  type Style,
  Text,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import type { Place } from '../state/types';
import { CurrentLocation, type CurrentLocationProps } from './CurrentLocation';
import { PlaceIconViewPickerItem } from './PlaceIconView';
import { type PreferredShop, useLocations } from './useLocations';

/**
 * Callers supply the picker props; the position props come from CurrentLocation and the style from
 * connectStyle, which is why the export is cast to a type without the position props.
 */
type Props = ShopPickerProps & CurrentLocationProps & { style: Style };

/**
 * Shared defaults keep the same identity between renders; literals in the parameter list would be
 * new objects for useLocations each time.
 */
const NO_PARAMS = {};
const NO_SHOPS: PreferredShop[] = [];
const ROOM_AT_END = { paddingBottom: 60 };

function ShopField({
  onShopSelect,
  selectedShop,
  placeholder = I18n.t(ext('locationPickerModal.placeholder')),
  queryParams = NO_PARAMS,
  preferredShops = NO_SHOPS,
  currentLocation,
  checkPermissionStatus,
  style,
}: Props) {
  const { width } = useWindowDimensions();
  const [isOpen, setOpen] = useState(false);
  const [searchText, setSearchText] = useState('');
  // Stays true after the first check, so opening the list again does not hold it back a second
  // time.
  const [isEnabled, setEnabled] = useState(false);
  const list = useLocations({
    queryParams,
    preferredShops,
    currentLocation,
    searchText,
    isEnabled,
  });

  const open = () => {
    // finally, not then: the list is wanted without a position too. The modal opens at once and
    // does not wait for the member's answer.
    checkPermissionStatus?.().finally(() => setEnabled(true));
    setOpen(true);
  };
  // Clears the search as well, so the next opening starts with the full list.
  const close = () => {
    setSearchText('');
    setOpen(false);
  };
  const select = (place: Place) => {
    Keyboard.dismiss();
    onShopSelect(place);
    close();
  };

  // Takes the window's width because it fills the right slot of the modal's bar, where the
  // built-in close button is switched off; its own button closes instead.
  const searchBar = (
    <View styleName="horizontal v-center" style={{ width, paddingLeft: 15 }}>
      <View styleName="flexible">
        <SearchField
          placeholder={I18n.t(ext('navBarSearchPlaceholder'))}
          value={searchText}
          onChangeText={setSearchText}
          onClear={() => setSearchText('')}
          testID="locationPicker.search"
        />
      </View>
      <Button
        styleName="clear"
        hitSlop={{ top: 20, bottom: 20 }}
        onPress={close}
        testID="locationPicker.close"
      >
        <Text style={style.navBarText}>{I18n.t(ext('searchCancelButton'))}</Text>
      </Button>
    </View>
  );
  // An empty list has two meanings, a failed request that can be retried or a search without hits.
  const empty = list.isError ? (
    <LoadFailedView
      icon="close"
      message={I18n.t(ext('locationPickerModal.errorMessage'))}
      onRetry={list.refetch}
    />
  ) : (
    <EmptyStateView icon="about" message={I18n.t(ext('locationPickerModal.emptyMessage'))} />
  );
  // Until the list is enabled and its first load has ended, the empty view is null, so no message
  // flashes up while the permission is being asked for. The pull-down spinner leaves out loading
  // of further pages, and without a next page there is no onLoadMore. Taps handled by a row count
  // while the keyboard is open, so one press is enough to choose a search result.
  return (
    <>
      <Touchable
        onPress={open}
        hitSlop={{ top: 4, bottom: 4 }}
        accessibilityRole="button"
        accessibilityLabel={selectedShop ? `${placeholder}: ${selectedShop.name}` : placeholder}
        styleName="horizontal v-center space-between"
        style={style.container}
        testID="locationPicker.open"
      >
        <Text style={selectedShop ? style.valueText : style.placeholderText}>
          {selectedShop ? selectedShop.name : placeholder}
        </Text>
        <Icon name="down-arrow" />
      </Touchable>
      <FullScreenModalWrapper
        isModalVisible={isOpen}
        closeModal={() => setOpen(false)}
        showCloseButton={false}
        navBarStyle={style.modalHeader}
        rightComponent={searchBar}
      >
        <Divider styleName="line" />
        <PlainList
          data={list.places}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <PlaceIconViewPickerItem
              place={item}
              onPress={() => select(item)}
              badgeStyle={style.badge}
            />
          )}
          onEndReachedThreshold={0.5}
          loading={list.isFetching}
          hasFailed={list.isError}
          onLoadMore={list.hasNextPage ? list.fetchNextPage : undefined}
          question={searchText}
          refreshControl={
            <RefreshControl
              refreshing={list.isFetching && !list.isFetchingNextPage}
              onRefresh={list.refetch}
            />
          }
          ListEmptyComponent={isEnabled && !list.isLoading ? empty : null}
          contentContainerStyle={os() === 'android' && ROOM_AT_END}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="interactive"
        />
      </FullScreenModalWrapper>
    </>
  );
}

/** A field that shows the chosen shop and opens the list of all. */
export const LocationPickerModal = connectStyle(ext('LocationPickerModal'))(
  CurrentLocation(ShopField) as React.ComponentType<ShopPickerProps & { style: Style }>,
);
