/*
 * Offers a link to the licence screen, both as a component and as a render function passed to a
 * wrapped screen. Both lead to the same view, which renders nothing unless the app has the licence
 * extension, so a screen can place the link without checking first.
 */
import type { ComponentType, ReactNode } from 'react';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { NAV_APP_SCREENS_STACK } from '~/extensions/trellik.navigation/app/const';
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { hasExtension } from '~/extensions/trellik.state/app/getExtension';
import { connectStyle, type Style, type StyleInput, Text, View } from '~/platform/kit';
import { ext } from '../const';

/**
 * `extraStyle` comes after these margins in the style array, so a screen can override them.
 */
const CONTAINER = { marginTop: 50, marginBottom: 10 };

const openLicenses = () =>
  NavigationStacks.openStack(NAV_APP_SCREENS_STACK, {}, 'marivo.license.LicenseScreen');

function LicenseLinkView({ style, extraStyle }: { style: Style; extraStyle?: StyleInput }) {
  if (!hasExtension('marivo.license')) return null;
  return (
    <View styleName="vertical" style={[CONTAINER, extraStyle]}>
      <Text styleName="h-center" style={style.link} accessibilityRole="link" onPress={openLicenses}>
        {I18n.t(ext('withShowLicenseLink.showLicenseText'))}
      </Text>
    </View>
  );
}

/** A link to the open-source licences. */
export const LicenseLink = connectStyle(ext('withShowLicenseLink'))(LicenseLinkView);

interface ShowLicenseLinkProps {
  showLicenseLink(extraStyle?: StyleInput): ReactNode;
}

/** Gives a screen the link as what `showLicenseLink` returns. */
export const withShowLicenseLink = <Props extends object>(
  Component: ComponentType<Props & ShowLicenseLinkProps>,
) =>
  function WithShowLicenseLink(props: Props) {
    const showLicenseLink = (extraStyle?: StyleInput) => <LicenseLink extraStyle={extraStyle} />;
    // Set after the spread, so it wins over a prop of the same name from outside.
    return <Component {...props} showLicenseLink={showLicenseLink} />;
  };
