import type { ReactNode } from 'react';
import { Button, connectStyle, Icon, Image, Spinner, type Style, Text, View } from '~/platform/kit';
import { ext } from '../const';
import { useAppIcon } from '../services/useAppIcon';

interface ButtonIconProps {
  /** A picture packaged with the app; wins over the other two. */
  imageSource?: number;
  /** The address of a picture; wins over the name. */
  iconUri?: string;
  /** A picture that the client's settings may hold under this name. */
  iconName?: string;
  /** An icon of the kit's set when there is no picture. */
  defaultIcon?: string;
  iconStyle?: Style;
  /** Leaves the picture its own colours. */
  noTintColor?: boolean;
}

export interface PelnaButtonProps extends ButtonIconProps {
  /** The label. */
  children?: ReactNode;
  onPress?: () => void;
  /** The kit button's variants. */
  styleName?: string;
  /** Of the view around the button. */
  viewStyle?: Style;
  buttonStyle?: Style;
  /** Chooses between the next two, which are laid over `buttonStyle`. */
  isButtonActive?: boolean;
  activatedStyle?: Style;
  deactivatedStyle?: Style;
  fullWidth?: boolean;
  /** Shows a spinner in place of the content; the button keeps its size and takes no presses. */
  loading?: boolean;
  disabled?: boolean;
  /** Keeps the icon at the left edge and the label in the middle. */
  floatingIcon?: boolean;
  testID?: string;
  accessibilityLabel?: string;
}

const AROUND = { width: '100%', alignItems: 'center', justifyContent: 'center', opacity: 1 };
const FLOATING = { position: 'absolute', left: 16 };

function ButtonIcon({
  imageSource,
  iconUri,
  iconName,
  defaultIcon,
  iconStyle,
  noTintColor = false,
  style: { baseImageIconStyle, baseIconStyle },
}: ButtonIconProps & { style: Style }) {
  const named = useAppIcon(iconName);
  const address = iconUri || named;
  if (imageSource || address) {
    const { tintColor, ...style } = { ...baseImageIconStyle, ...iconStyle };
    return (
      <Image
        source={imageSource ?? { uri: address }}
        style={noTintColor ? style : { ...style, tintColor }}
      />
    );
  }
  if (!defaultIcon) return null;
  const { tintColor: _, ...style } = { ...baseIconStyle, ...iconStyle };
  return <Icon name={defaultIcon} style={style} />;
}

function PelnaButtonView({
  children,
  onPress,
  styleName = 'general md-pelna-button',
  viewStyle,
  buttonStyle,
  isButtonActive = true,
  activatedStyle,
  deactivatedStyle,
  fullWidth = false,
  loading = false,
  disabled = false,
  floatingIcon = false,
  testID,
  accessibilityLabel,
  style,
  ...icon
}: PelnaButtonProps & { style: Style }) {
  const isBlocked = loading || disabled;
  const picture = <ButtonIcon {...icon} style={style} />;
  const content = (
    <>
      {floatingIcon ? <View style={FLOATING}>{picture}</View> : picture}
      {typeof children === 'string' ? <Text>{children}</Text> : children}
    </>
  );
  return (
    <View styleName="horizontal" style={[AROUND, viewStyle, isBlocked && { opacity: 0.3 }]}>
      <Button
        styleName={styleName}
        testID={testID}
        accessibilityLabel={accessibilityLabel}
        disabled={isBlocked}
        aria-busy={loading}
        onPress={() => onPress?.()}
        style={[
          { width: `${style.buttonWidth}%`, position: 'relative', alignSelf: 'center' },
          { padding: 0, margin: 0, maxWidth: '100%' },
          // In large letters the label would lie over the icon.
          floatingIcon && { paddingHorizontal: FLOATING.left + style.baseImageIconStyle?.width },
          buttonStyle,
          isButtonActive ? activatedStyle : deactivatedStyle,
          fullWidth && { width: '100%' },
        ]}
      >
        {loading ? (
          <>
            <View styleName="fill-parent center" style={{ zIndex: 999 }}>
              <Spinner style={{ ...style.spinner, size: 'small', color: style.loadingColor }} />
            </View>
            <View styleName="horizontal v-center" style={{ opacity: 0 }}>
              {content}
            </View>
          </>
        ) : (
          content
        )}
      </Button>
    </View>
  );
}

/** The app's button, with an icon that a client can change in the backend's settings. */
export const PelnaButton = connectStyle(ext('PelnaButton'))(PelnaButtonView);
