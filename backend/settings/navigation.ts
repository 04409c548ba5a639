/**
 * Describes the app's tabs, navigation bar and screens as plain data, gathered in the exported
 * navigation group. A screen such as vitrine is an ordered list of components, each with a name
 * and, where needed, props. Components nest through children, which is a single component in
 * ContainerComponent and a list in RowComponent. The keys under screens are used again as tab keys
 * in reiter, so vitrine and praemien have to be renamed in both places.
 */
const vitrine = {
  props: { emptyStateText: 'Noch nichts in der Vitrine' },
  components: [
    {
      name: 'ContainerComponent',
      id: 'kopf',
      props: {
        uri: '{F}/backstube.jpg',
        children: {
          name: 'TextComponent',
          props: {
            type: 'TITLE',
            text: 'Guten Morgen!',
            style: { container: { padding: 16 }, text: { color: '#FFF6EA' } },
          },
        },
      },
    },
    { name: 'ProfileComponent' },
    {
      name: 'GenericProfileComponent',
      props: {
        withProfilePicture: true,
        style: {
          row: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
          image: { width: 72, height: 72, borderRadius: 36 },
          textWrapper: { flex: 1, gap: 4 },
          message: { fontWeight: 'normal' },
          pointsText: { fontWeight: 'bold' },
        },
      },
    },
    { name: 'FavouriteReward' },
    { name: 'RewardsSlider' },
    { name: 'BannerSwiper', props: { collectionKey: 'banner2', horizontalOffset: 16 } },
    {
      name: 'PointPoolComponent',
      props: { pointPoolId: '21', text: '<p>{{point_pool_points}} Brotpunkte</p>' },
    },
    { name: 'PrismoraComponent', props: { statusKey: 'bund' } },
    { name: 'PageComponent', props: { pageId: 'f35e49b0-c846-478c-a6ea-b2319dd63041' } },
    {
      name: 'RowComponent',
      props: {
        style: { gap: 12, margin: 16 },
        children: [
          { name: 'ButtonComponent', props: { buttonKey: 'send_points', withIcon: true } },
          {
            name: 'ButtonComponent',
            props: { text: 'Umfrage', action: { open_type: 'poll_details', poll_id: '301' } },
          },
        ],
      },
    },
    {
      name: 'LinkComponent',
      props: {
        linkText: 'Zum Shop',
        action: { open_type: 'web_view', url: '{W}/shop/' },
        style: {
          containerStyle: { alignSelf: 'center', padding: 12 },
          textStyle: { textDecorationLine: 'underline' },
        },
      },
    },
    { name: 'BountyList', props: { bountyKind: 'reward', numberOfItems: 3 } },
    {
      name: 'BountyList',
      props: {
        bountyKind: 'contest',
        renderComponentProps: {
          horizontalOffset: 32,
          style: { wrapper: { marginHorizontal: 16, marginTop: 4 } },
        },
      },
    },
    { name: 'HelpSection' },
    { name: 'SubNavigation' },
    { name: 'ActivityFeedComponent' },
    { name: 'LogoutComponent', props: { style: { container: { padding: 16 } } } },
    {
      name: 'AccountCancelComponent',
      props: { text: 'Account löschen', style: { container: { padding: 16, paddingTop: 8 } } },
    },
  ],
};

/**
 * The filters name their field by a dotted path, bounty.needed_points, while the sort fields use
 * the bare needed_points. The radio filter lists its own options, so a further category needs an
 * entry here; the range filter carries no bounds. praemienraster below uses the same dataType but
 * sets another item component and two columns, without filters or sorting.
 */
const praemien = {
  props: {
    dataType: 'REWARDS',
    uiComponentName: 'RewardListItem',
    pageSize: 15,
    filters: [
      {
        attribute: 'bounty.category',
        type: 'radio',
        label: 'Kategorie',
        options: [
          { value: 'Gebäck', name: 'Gebäck' },
          { value: 'Kaffee', name: 'Kaffee' },
        ],
      },
      { attribute: 'bounty.needed_points', type: 'range', label: 'Punkte' },
    ],
    sorting: {
      sortFieldsTitle: 'Sortieren nach',
      sortFields: [
        { key: 'needed_points', label: 'Punkte', showOrderFields: true },
        { key: 'name', label: 'Name' },
      ],
    },
  },
};

/**
 * Situations patch this group through merge, which joins records key by key but replaces lists
 * whole. With map-button, for example, the right component changes its extension to
 * marivo.locations and its title from Konto to Filialen, and the empty settings gain two keys. A
 * prop added here that the patch does not name would stay in the result. A patch for a screen not
 * listed, as in address-book, adds it beside the others.
 */
export const navigation = {
  tab_styles: [{ name: 'Tesmar Club', shortcut_id: '5a17d25936a83a600222a24a' }],
  tab_badges_enabled: true,
  navigation_bar_left_component: {
    extension: 'marivo.pelnova',
    props: {
      nodeName: 'PointsNode',
      eligibleUserStatus: [5, 3],
      action: { type: 'navigate', screen: 'marivo.loyalty.ActivityFeedScreen' },
    },
  },
  navigation_bar_right_component: {
    extension: 'marivo.loyalty',
    props: { shortcut: { title: 'Konto', settings: {} } },
  },
  screens: {
    emailVerificationScreen: { props: { skippableDaysAmount: 14 } },
    vitrine,
    praemien,
    praemienraster: {
      props: { dataType: 'REWARDS', uiComponentName: 'RewardGridItem', numColumns: 2 },
    },
    gewinnspiele: { props: { dataType: 'SWEEPSTAKES', uiComponentName: 'RewardLargeListItem' } },
    einkaeufe: { props: { dataType: 'FILTERED_ACTIVITIES', uiComponentName: 'ActivityItem' } },
    reiter: {
      props: {
        tabs: [
          { key: 'vitrine', title: 'Vitrine' },
          { key: 'praemien', title: 'Prämien', isListView: true },
        ],
      },
    },
  },
};
