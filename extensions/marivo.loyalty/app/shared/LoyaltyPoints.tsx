/*
 * Draws a points figure, with an icon beside it when the caller passes a picture or the app's
 * settings hold an icon. Children take precedence over text, and text over points, so a caller can
 * replace the figure without replacing the component. The settings come from the store, the styles
 * from the theme through connectStyle.
 */
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { PelnaIcon } from '~/extensions/marivo.pelnova/app/components/PelnaIcon';
import { formatNumberWithLocale } from '~/extensions/marivo.pelnova/app/services/format/formatNumberWithLocale';
import { connectStyle, type Style, Text, View } from '~/platform/kit';
import { ext } from '../const';

interface Props {
  points?: number;
  /** Shown in place of the points. */
  text?: string;
  /** Shows the children in place of everything else. */
  renderChildren?: boolean;
  children?: ReactNode;
  /** Picture beside the figure, such as the icon of the member's status. */
  loyaltyImage?: string;
  style: Style;
}

const ICON_NAME = 'loyalty_points_icon';

function LoyaltyPointsView({
  points = 0,
  text = '',
  renderChildren = false,
  children,
  loyaltyImage,
  style,
}: Props) {
  // Stays above the early returns, since hooks have to run in the same order on each render.
  const assetIcon = useSelector(
    (state) => getPelnaSettings(state, 'app-assets')?.icons?.[ICON_NAME],
  );
  if (renderChildren) return <>{children}</>;
  if (text) return <Text style={style.text}>{text}</Text>;

  // The caller's picture wins over the icon from the settings. Without either, the figure gets
  // even padding instead of a gap towards an icon.
  const hasIcon = Boolean(loyaltyImage || assetIcon);
  const spacing = hasIcon
    ? { marginLeft: 7, marginRight: 12 }
    : { paddingHorizontal: 14, paddingVertical: 4 };
  return (
    <View style={{ overflow: 'hidden', ...style.container }}>
      {hasIcon && (
        <PelnaIcon
          {...(loyaltyImage ? { iconPath: loyaltyImage } : { iconName: ICON_NAME })}
          height={style.icon?.height}
          style={{ iconStyle: style.icon, imageIconStyle: style.icon }}
        />
      )}
      <Text style={{ ...spacing, ...style.pointsText }}>{formatNumberWithLocale(points)}</Text>
    </View>
  );
}

export const LoyaltyPoints = connectStyle(ext('LoyaltyPoints'))(LoyaltyPointsView);
