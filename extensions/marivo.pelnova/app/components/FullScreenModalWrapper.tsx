/*
 * Lays a screen with its own navigation bar into a modal layer that covers the app. Visibility
 * belongs to the caller: the close button, the back button and the layer's close press only call
 * closeModal, and the layer goes away once isModalVisible turns false. The content sits inside a
 * failure boundary, so an error while it is drawn leaves the bar and a way out. Styles come from
 * the theme first, then from navBarStyle, then from the few values that are fixed here.
 */
import type { ReactNode } from 'react';
import { ContentUnavailable } from '~/extensions/trellik.navigation/app/components/ContentUnavailable';
import { FailureBoundary } from '~/platform/app-builder';
import { hasDynamicIsland } from '~/platform/device/info';
import { os } from '~/platform/device/system';
import {
  Button,
  connectStyle,
  Device,
  describeIcon,
  getTestProps,
  IPHONE_X_NOTCH_PADDING,
  IPHONE_XR_NOTCH_PADDING,
  ModalLayer,
  type ModalLayerProps,
  NavigationBar,
  Screen,
  type Style,
  Title,
} from '~/platform/kit';
import { ext } from '../const';
import { PelnaIcon } from './PelnaIcon';

/**
 * Each part is merged over the theme or the default widths, so a caller names only what differs.
 */
interface NavBarStyle {
  container?: Style;
  componentsContainer?: Style;
  leftComponent?: Style;
  centerComponent?: Style;
  rightComponent?: Style;
}

/** Everything else goes to the modal layer, over the settings it gets here. */
export interface FullScreenModalWrapperProps
  extends Partial<Omit<ModalLayerProps, 'isVisible' | 'style' | 'styleName'>> {
  isModalVisible: boolean;
  /** Called by the close button and by the device's back button. */
  closeModal: () => void;
  shouldShowNavBar?: boolean;
  navBarTitle?: string;
  navBarStyle?: NavBarStyle;
  /**
   * The empty text falls back to the theme's navBar.iconColor.
   */
  navIconsColor?: string;
  shouldShowShadow?: boolean;
  /** Stands in place of the close button. */
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
  closeIcon?: string;
  /**
   * Without effect when leftComponent is given, since that takes the place first.
   */
  showCloseButton?: boolean;
  children?: ReactNode;
}

/**
 * Defaults only: they are spread before layerProps, so a caller can replace each of them, as with
 * a fade in place of the slide.
 */
const ANIMATIONS = {
  animationIn: 'slideInUp',
  animationInTiming: 300,
  animationOut: 'slideOutDown',
  animationOutTiming: 300,
} as const;

/**
 * Worked out once, when the module loads: a device that matches neither iPhone entry gets 15 on
 * iOS and 0 elsewhere.
 */
const NOTCH_PADDING = Device.select({
  iPhoneX: IPHONE_X_NOTCH_PADDING,
  iPhoneXR: IPHONE_XR_NOTCH_PADDING,
  default: os() === 'ios' ? 15 : 0,
});

/** What the bar leaves free for the notch above its items. */
export const getContentPadding = () => (hasDynamicIsland() ? 59 : NOTCH_PADDING);

function FullScreenModalWrapperView({
  isModalVisible,
  closeModal,
  shouldShowNavBar = true,
  navBarTitle = '',
  navBarStyle = {},
  navIconsColor = '',
  shouldShowShadow = false,
  leftComponent,
  rightComponent,
  closeIcon = 'close',
  showCloseButton = true,
  style,
  children,
  ...layerProps
}: FullScreenModalWrapperProps & { style: Style }) {
  // Drops the press event, so closeModal is called without arguments from every place.
  const close = () => closeModal();
  const { navBar = {} } = style;
  const closeButton = (
    <Button
      styleName="clear"
      onPress={close}
      {...getTestProps('modal.close')}
      accessibilityLabel={describeIcon('close')}
    >
      <PelnaIcon defaultIcon={closeIcon} color={navIconsColor || navBar.iconColor} />
    </Button>
  );
  // The order of the spreads decides who wins. In the bar, paddingTop and the shadow come after
  // navBarStyle, so a caller's style can't push the items under the notch. The flex values 20, 60
  // and 20 come before it: the title gets three fifths of the width unless the caller says
  // otherwise.
  return (
    <ModalLayer
      isVisible={isModalVisible}
      style={style.modal}
      {...ANIMATIONS}
      hideContentWhileAnimating
      backdropOpacity={0.4}
      backdropTransitionOutTiming={0}
      onBackButtonPress={close}
      onClosePress={close}
      accessibilityLabel={navBarTitle}
      {...layerProps}
    >
      <Screen style={style.container}>
        {shouldShowNavBar ? (
          <NavigationBar
            styleName="inline no-border"
            centerComponent={
              <Title numberOfLines={1} style={navBar.title}>
                {navBarTitle}
              </Title>
            }
            leftComponent={leftComponent ?? (showCloseButton ? closeButton : null)}
            rightComponent={rightComponent}
            style={{
              container: {
                ...navBar.container,
                ...navBarStyle.container,
                ...(shouldShowShadow && { marginBottom: 15 }),
              },
              componentsContainer: {
                ...navBar.componentsContainer,
                ...navBarStyle.componentsContainer,
                paddingTop: getContentPadding(),
                ...(shouldShowShadow && navBar.shadow),
              },
              leftComponent: { flex: 20, ...navBarStyle.leftComponent },
              centerComponent: { flex: 60, ...navBarStyle.centerComponent },
              rightComponent: { flex: 20, ...navBarStyle.rightComponent },
            }}
          />
        ) : null}
        <FailureBoundary
          renderFailure={(retry) => <ContentUnavailable onRetry={retry} onBack={close} />}
        >
          {children}
        </FailureBoundary>
      </Screen>
    </ModalLayer>
  );
}

/** A layer over the whole screen, with a bar of its own that closes it. */
export const FullScreenModalWrapper = connectStyle(ext('FullScreenModalWrapper'))(
  FullScreenModalWrapperView,
);
