/*
 * Lays out a folder's children in three steps: pages, their rows, and the items in a row. Nothing
 * is drawn until the outer view has reported its size; that sets the scaler's ratio and then the
 * state, which brings the content. Layouts derive from the class and replace single steps, at
 * least `renderItem`, which draws nothing here. Settings come from the route's parameters, while
 * the children come from the `shortcut` prop.
 */
import { Component, type ReactNode } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { Settings } from '~/config';
import { bindMethods } from '~/extensions/trellik.application/app/services/bindMethods';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { Image, ScrollView, type Style, View } from '~/platform/kit';
import { getRouteParams } from '../../services/navigation';
import { openShortcut } from '../../services/openShortcut';
import { Scaler } from '../../services/Scaler';
import type { Route } from '../../types';

const REFERENCE_SCREEN = { width: 375, height: 667 };

/** Settings that every folder layout reads. */
export interface FolderSettings extends Settings {
  backgroundImage?: string;
  iconSize?: string;
  showText?: boolean;
  showIcon?: boolean;
  textSize?: string;
}

export interface FolderProps {
  /** The folder, with its visible children only. */
  shortcut: Shortcut;
  style: Style;
  route?: Route;
}

/**
 * Both sizes are null until the first layout.
 */
export interface FolderState {
  dimensions: { width: number | null; height: number | null };
}

/** A layout with one item in a row has no lists of them. */
type Row = Shortcut | Shortcut[];
export type Page = Row[];

/**
 * Shows the children of a shortcut as pages of rows of items. A layout overrides the steps that it
 * draws differently.
 */
export class FolderBase<
  Props extends FolderProps = FolderProps,
  State extends FolderState = FolderState,
> extends Component<Props, State> {
  /** Variants of the layout's style that follow from the settings. */
  static mapPropsToStyleNames(names: string[], settings: FolderSettings): string[] {
    // Names are added to the given array itself. `iconSize` 'small' with `showText` false adds
    // `small-icon` and `text-hidden`; a flag that is unset counts as shown.
    if (settings.iconSize) names.push(`${settings.iconSize}-icon`);
    if (settings.showText === false) names.push('text-hidden');
    if (settings.showIcon === false) names.push('icon-hidden');
    return names;
  }

  private readonly scaler = new Scaler();

  constructor(props: Props) {
    super(props);
    this.state = { dimensions: { width: null, height: null } } as State;
    this.scaler.addPropTransformer('lineHeight', Math.round);
    // The render steps and `layoutChanged` are passed on as bare functions and still read `this`,
    // so they have to be bound to the instance.
    bindMethods(this);
  }

  getScreenSettings(props: FolderProps = this.props): FolderSettings {
    return getRouteParams(props).screenSettings ?? {};
  }

  isRootScreen(props: FolderProps = this.props) {
    return getRouteParams(props).isRootScreen;
  }

  updateDimensions(width: number, height: number, onUpdated?: () => void) {
    this.setState({ dimensions: { width, height } }, onUpdated);
  }

  layoutChanged({ nativeEvent }: LayoutChangeEvent) {
    const { width, height } = nativeEvent.layout;
    const { dimensions } = this.state;
    // A layout event with the size already known ends here, without another render.
    if (width === dimensions.width && height === dimensions.height) return;
    // The ratio is set before the state, so that the render that follows scales by the new width.
    this.scaler.resolveRatioByWidth({ width }, REFERENCE_SCREEN);
    this.updateDimensions(width, height);
  }

  scale<T extends object>(value: T): T {
    return this.scaler.scale(value);
  }

  itemPressed(shortcut: Shortcut) {
    openShortcut(shortcut);
  }

  groupChildrenIntoPages(children: Shortcut[]): Page[] {
    // One page on which each child is a row of its own: three children give three rows with one
    // item each.
    return [children];
  }

  resolveRowProps(): object {
    return {};
  }

  resolvePageProps(): object {
    return {};
  }

  resolveScrollViewProps(): object {
    return { style: { ...this.props.style.scrollView } };
  }

  /** The item's title style in the size that the settings ask for. */
  protected resolveTextStyle(): Style {
    const { style } = this.props;
    // With `textSize` 'large' the entry `large-text` is laid over `text`. Where the style has no
    // such entry, nothing is spread and `text` stays as it is.
    return { ...style.text, ...style[`${this.getScreenSettings().textSize}-text`] };
  }

  renderItem(_shortcut: Shortcut, _index: number): ReactNode {
    return null;
  }

  renderItems(row: Row): ReactNode {
    // Brings both kinds of row to a flat list: a single shortcut becomes a list of one, and a list
    // of two stays a list of two. The index that `renderItem` gets counts within the row.
    return [row].flat().map(this.renderItem);
  }

  renderRow(row: Row, index: number): ReactNode {
    return (
      <View {...this.resolveRowProps()} key={`row-${index}`}>
        {this.renderItems(row)}
      </View>
    );
  }

  renderRows(page: Page = []): ReactNode {
    return page.map(this.renderRow);
  }

  renderPage(page: Page, index: number): ReactNode {
    return (
      <View {...this.resolvePageProps()} key={`page-${index}`}>
        {this.renderRows(page)}
      </View>
    );
  }

  renderPages(pages: Page[] = []): ReactNode {
    return pages.map(this.renderPage);
  }

  renderScrollView(): ReactNode {
    const pages = this.groupChildrenIntoPages(this.props.shortcut.children ?? []);
    return <ScrollView {...this.resolveScrollViewProps()}>{this.renderPages(pages)}</ScrollView>;
  }

  renderContentContainer(): ReactNode {
    const { width, height } = this.state.dimensions;
    // Holds for null and for zero. The outer view is drawn all the same, so its next layout event
    // can still bring the content.
    if (!width || !height) return null;
    const { backgroundImage } = this.getScreenSettings();
    if (!backgroundImage) return this.renderScrollView();
    return (
      <View style={this.props.style.backgroundWrapper}>
        <Image styleName="fill-parent" source={{ uri: backgroundImage }} />
        {this.renderScrollView()}
      </View>
    );
  }

  override render(): ReactNode {
    return (
      <View styleName="flexible" onLayout={this.layoutChanged}>
        {this.renderContentContainer()}
      </View>
    );
  }
}
