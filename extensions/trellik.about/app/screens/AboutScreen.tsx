/*
 * Shows the page of one business, taken from the first record of a category. The constructor
 * decides whether the header starts hidden, mounting loads the records through `find`, and the new
 * data comes back as props, on which `componentDidUpdate` shows the header. The state of the
 * collection then decides between the loading state, a placeholder and the page itself. The
 * update, scroll and unmount steps share one status bar object, which is released at the end.
 */
import { Component } from 'react';
import { ext as application } from '~/extensions/trellik.application/app/const';
import { bindMethods } from '~/extensions/trellik.application/app/services/bindMethods';
import { ext as cms } from '~/extensions/trellik.cms/app/const';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { DetailsLayout } from '~/extensions/trellik.layouts/app/components/DetailsLayout';
import { drawHeaderShareButton } from '~/extensions/trellik.layouts/app/components/drawHeaderShareButton';
import { HtmlSection } from '~/extensions/trellik.layouts/app/components/HtmlSection';
import { LeadImage } from '~/extensions/trellik.layouts/app/components/LeadImage';
import { MapSection } from '~/extensions/trellik.layouts/app/components/MapSection';
import { SectionHeader } from '~/extensions/trellik.layouts/app/components/SectionHeader';
import { animateLayout } from '~/extensions/trellik.layouts/app/services/animateLayout';
import {
  hasCoordinates,
  readLocation,
} from '~/extensions/trellik.layouts/app/services/readLocation';
import { StatusBarSwitch } from '~/extensions/trellik.layouts/app/services/StatusBarSwitch';
import { composeNavigationStyles } from '~/extensions/trellik.navigation/app/services/HeaderStyles';
import {
  getRouteParams,
  navigateTo,
} from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { openURL } from '~/extensions/trellik.web-view/app/services/openURL';
import {
  Divider,
  type EmptyStateViewProps,
  Screen,
  type ScrollViewProps,
  SimpleHtml,
  type Style,
  View,
} from '~/platform/kit';
import { getListState, isError, isInitialized, shouldRefresh } from '~/platform/resource-store';
import { FooterButtons, type LinkButtonProps } from '../components/FooterButtons';
import { ext, schema } from '../const';
import type { AboutProfile } from '../state/types';

type ScrollHandler = NonNullable<ScrollViewProps['onScroll']>;

export interface AboutScreenProps extends ScreenProps {
  channelId?: string | number;
  /** The records of the category; the first one is shown. */
  data: AboutProfile[];
  /**
   * The first entry of `data`, so undefined while the collection is empty.
   */
  profile?: Partial<AboutProfile>;
  parentCategoryId?: string;
  imageSize?: string;
  isFocused: boolean;
  find(schema: string, tag: string, params: object): Promise<unknown>;
  style: Style;
}

/** The page about the business: what it is, where, when it is open and how to reach it. */
export class AboutScreen<
  Props extends AboutScreenProps = AboutScreenProps,
> extends Component<Props> {
  private readonly statusBar = new StatusBarSwitch();

  constructor(props: Props) {
    super(props);
    // `render` hands `handleScroll` and `renderLeadImage` on as bare functions, which would lose
    // `this` without the binding.
    bindMethods(this);
    // The header starts hidden only while a clear bar waits for its first data. Without a category
    // nothing will load, so there is nothing to wait for.
    const isWaiting = Boolean(props.parentCategoryId) && !isInitialized(props.data);
    const hidesHeader = this.isNavigationBarClear() && isWaiting;
    props.navigation.setOptions({ headerShown: !hidesHeader });
  }

  override componentDidMount() {
    // Data that is already in the store won't cause the change that `componentDidUpdate` waits
    // for, so the header is set up here.
    if (isInitialized(this.props.data)) this.showHeader();
    this.fetchData();
  }

  override componentDidUpdate({ channelId, data, isFocused }: Props) {
    // A tab stays open, so each visit looks whether the text is due.
    const isDue = !isFocused && this.props.isFocused && shouldRefresh(this.props.data);
    // A change of channel reloads even when the page isn't in front, since the channel is part of
    // the query.
    if (isDue || channelId !== this.props.channelId) this.fetchData();
    // Comparing with the old props limits this to the step from uninitialised to initialised, so
    // the layout isn't animated on every update.
    if (!isInitialized(data) && isInitialized(this.props.data)) this.showHeader();
    if (this.hasPictureUnderBar()) this.statusBar.update(this.props.isFocused);
  }

  override componentWillUnmount() {
    this.statusBar.release();
  }

  async fetchData(type = schema) {
    const { channelId, find, parentCategoryId } = this.props;
    // The category is the filter of the query; without one no request is made and the placeholder
    // explains why.
    if (!parentCategoryId) return;
    const query = { 'filter[categories]': parentCategoryId, 'filter[channels]': channelId };
    try {
      await find(type, '', { query });
    } catch {
      // The page says that the load failed.
    }
    // Runs after success and failure alike, so a failed first load doesn't leave the page without
    // its header.
    this.showHeader();
  }

  private showHeader() {
    animateLayout();
    // The options are worked out anew at each call, because title, look and share button depend on
    // the profile of the moment.
    this.props.navigation.setOptions({ headerShown: true, ...this.getNavBarProps() });
  }

  /**
   * The empty object lets callers read fields before the first record has arrived.
   */
  private getProfile(): Partial<AboutProfile> {
    return this.props.profile ?? {};
  }

  /**
   * The constructor can call this without an argument because `super(props)` has already set
   * `this.props`.
   */
  isNavigationBarClear(props: Props = this.props): boolean {
    return getRouteParams(props).screenSettings?.navigationBarStyle === 'clear';
  }

  private hasPictureUnderBar() {
    return this.isNavigationBarClear() && Boolean(this.getProfile().image);
  }

  /**
   * There are three outcomes: a solid bar adds nothing, a clear bar without an image gets
   * 'boxing', and a clear bar over an image gets 'clear' with 'fade'.
   */
  resolveNavigationStyles(isClear: boolean, hasImage: boolean): object {
    if (!isClear) return {};
    if (!hasImage) return composeNavigationStyles(['boxing']);
    // The buttons' colour follows the picture under them.
    const { headerTintColor: _, ...styles } = composeNavigationStyles(['clear', 'fade']);
    return styles;
  }

  /**
   * Over a clear bar the name is shown in capitals, so 'Backhaus' gives 'BACKHAUS'; a missing or
   * empty name falls back to the shortcut's title. A solid bar uses the shortcut's title from the
   * start.
   */
  getNavBarProps(): object {
    const { name, image } = this.getProfile();
    const isClear = this.isNavigationBarClear();
    return {
      ...this.resolveNavigationStyles(isClear, Boolean(image)),
      headerRight: this.headerRight(),
      title: (isClear && name?.toUpperCase()) || getRouteParams(this.props).shortcut?.title,
    };
  }

  /**
   * The share button passes on the business's web address, so without one there is no button.
   */
  headerRight() {
    const { name, web } = this.getProfile();
    return web ? drawHeaderShareButton({ title: name, url: web }) : undefined;
  }

  handleScroll({ nativeEvent }: Parameters<ScrollHandler>[0]) {
    if (this.hasPictureUnderBar()) this.statusBar.scrolled(nativeEvent.contentOffset.y);
  }

  /**
   * 'loading' counts as valid, so that the placeholder doesn't appear while the first answer is
   * still on its way.
   */
  isCollectionValid(collection: AboutProfile[]): boolean {
    return ['loading', 'filled'].includes(getListState(collection));
  }

  shouldRenderPlaceholderView(): boolean {
    return !this.props.parentCategoryId || !this.isCollectionValid(this.props.data);
  }

  /**
   * Null means that no placeholder is needed. Without a category no retry is offered, because
   * `fetchData` would return at once.
   */
  resolveEmptyStateViewProps(): EmptyStateViewProps | null {
    if (!this.shouldRenderPlaceholderView()) return null;
    if (!this.props.parentCategoryId) {
      return { icon: 'error', message: I18n.t(application('preview.noContentErrorMessage')) };
    }
    // A failed load and an empty category differ only in their message; both offer another try.
    const message = isError(this.props.data)
      ? 'unexpectedErrorMessage'
      : 'emptyCollectionErrorMessage';
    return {
      icon: 'refresh',
      message: I18n.t(application(message)),
      // Wrapped so that whatever the button passes to its handler can't land in the `type`
      // parameter of `fetchData`.
      onRetry: () => this.fetchData(),
      retryButtonTitle: I18n.t(application('tryAgainButton')),
    };
  }

  /**
   * The category is checked too, since without one no request is made that could end the loading.
   */
  private isLoading() {
    const { data, parentCategoryId } = this.props;
    return Boolean(parentCategoryId) && getListState(data) === 'loading';
  }

  /**
   * Undefined makes `render` leave out the map together with its heading.
   */
  resolveMapProps() {
    const { location, name } = this.getProfile();
    if (!hasCoordinates(location)) return undefined;
    // One text serves as the title of the marker and as the address of the section; a missing
    // address becomes an empty string.
    const title = location?.formattedAddress ?? '';
    const marker = { ...readLocation(location), title };
    return {
      marker,
      span: 0.03,
      title: name,
      address: title,
      // `MapScreen` reads these two values from its route, so their names have to match there.
      onPress: () => navigateTo(ext('MapScreen'), { marker, title: name }),
    };
  }

  /**
   * `phone && ...` keeps a missing number falsy instead of building 'tel:undefined', and
   * `LinkButton` then draws nothing; a phone of '123' gives 'tel:123'. The icon is also the React
   * key in `FooterButtons`, so each may occur only once.
   */
  resolveFooterButtons(profile: Partial<AboutProfile>): LinkButtonProps[] {
    const { web, phone, twitter, mail, linkedin, facebook, instagram } = profile;
    const buttons = [
      { icon: 'web', url: web, title: I18n.t(cms('websiteButton')) },
      { icon: 'call', url: phone && `tel:${phone}`, title: I18n.t(cms('phoneButton')) },
      { icon: 'tweet', url: twitter, title: 'Twitter' },
      { icon: 'email', url: mail && `mailto:${mail}`, title: I18n.t(cms('emailButton')) },
      { icon: 'linkedin', url: linkedin, title: 'LinkedIn' },
      { icon: 'facebook', url: facebook, title: 'Facebook' },
      { icon: 'instagram', url: instagram, title: 'Instagram' },
    ];
    // Calls and e-mails get the handler too, but `LinkButton` sends them to the system.
    return buttons.map((button) => ({ ...button, openURL }));
  }

  renderLeadImage() {
    return (
      <LeadImage
        navigation={this.props.navigation}
        isUnderHeader={this.hasPictureUnderBar()}
        url={this.getProfile().image?.url}
        size={this.props.imageSize}
      />
    );
  }

  /**
   * Loading and placeholder exclude each other: `isLoading` needs a category and the state
   * 'loading', and for that pair `resolveEmptyStateViewProps` gives null.
   */
  override render() {
    const profile = this.getProfile();
    const map = this.resolveMapProps();
    return (
      <Screen styleName="paper">
        <DetailsLayout
          isLoading={this.isLoading()}
          emptyStateViewProps={this.resolveEmptyStateViewProps()}
          LeadImage={this.renderLeadImage}
          title={profile.name?.toUpperCase()}
          onScroll={this.handleScroll}
        >
          <SimpleHtml body={profile.info} />
          {map ? (
            <View>
              <SectionHeader title={I18n.t(cms('mapTitle'))} />
              <MapSection {...map} />
            </View>
          ) : null}
          {profile.hours ? (
            <View>
              <HtmlSection title={I18n.t(cms('openHours'))} body={profile.hours} />
              <Divider />
            </View>
          ) : null}
          <FooterButtons buttons={this.resolveFooterButtons(profile)} />
        </DetailsLayout>
      </Screen>
    );
  }
}
