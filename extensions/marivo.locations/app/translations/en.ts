/**
 * Holds the English texts under the same key tree as the German ones, so both have to change
 * together. Some wordings stand in several places: the message for a search without results is
 * written out in both `locationPickerModal` and `preview`, and a change to one doesn't reach the
 * other. Within `preview`, the `noContent` texts are for when there are no entries at all, the
 * `noResults` texts for a search that found none. The plural forms under `redeemableRewards`
 * contain no number, so a count has to be shown beside them; those under `currentPoints` name the
 * shop but no number either.
 */
export const en = {
  marivo: {
    locations: {
      locationPickerModal: {
        placeholder: 'Select location',
        emptyTitle: 'No results',
        emptyMessage: 'There were no entries found by your search',
        errorMessage: 'Failed to fetch data',
      },
      errormessage: {
        configError: 'With the current configuration, no location can be displayed.',
      },
      loyaltyPlaceDetails: {
        bountyCaption: '{{shopName}} REWARDS',
        scanButtonText: 'Scan Receipt',
        shopPoints: '{{shopName}} Points',
      },
      placeDetails: {
        closedText: 'closed',
        monday: 'Monday',
        tuesday: 'Tuesday',
        wednesday: 'Wednesday',
        thursday: 'Thursday',
        friday: 'Friday',
        saturday: 'Saturday',
        sunday: 'Sunday',
        bountyCaption: 'Rewards',
      },
      placesList: { placesCaption: 'OUR PARTNERS' },
      placeIconView: {
        currentPoints: {
          zero: '{{shopName}} Points',
          one: '{{shopName}} Point',
          other: '{{shopName}} Points',
        },
        redeemableRewards: {
          zero: 'Rewards available',
          one: 'Reward available',
          other: 'Rewards available',
        },
      },
      navigationBarItem: { label: 'Stores' },
      mapNavigationBarItem: { navBarTitle: 'Stores' },
      searchCancelButton: 'Close',
      navBarSearchPlaceholder: 'Search text ...',
      searchPlaceholder: 'Search for a store',
      androidLocationPermissionDisabled:
        'The app has no location permission. Please allow location permission inside App-Info.',
      androidLocationPermissionEnable: 'Activate',
      cancelLocationPermissions: 'Cancel',
      locationPermissionsPrompt: 'Location permission',
      noLocationsProvidedErrorMessage: 'None of the locations has an address',
      directionsButton: 'Address',
      openHours: 'Opening hours',
      emailButton: 'Email',
      phoneButton: 'Phone',
      websiteButton: 'Website',
      rsvpButton: 'RSVP',
      navBarListViewButton: 'List',
      navBarMapViewButton: 'Map',
      preview: {
        noContentErrorTitle: 'No results',
        noContentErrorMessage: 'There are currently no entries',
        noResultsErrorTitle: 'No results',
        noResultsFoundMessage: 'There were no entries found by your search',
      },
    },
  },
};
