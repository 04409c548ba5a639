/*
 * Draws a row with a switch that starts or stops background scanning for beacons. It appears only
 * if the beacon extension is present, the setting doesn't forbid it and the system isn't iOS. The
 * switch position is local state, filled once from the extension and then changed along with each
 * dispatched action.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { PelnaIcon } from '~/extensions/marivo.pelnova/app/components/PelnaIcon';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { os } from '~/platform/device/system';
import { Divider, Row, type Style, Switch, Text, View } from '~/platform/kit';
import { ext } from '../const';
import { startBackgroundScanning, stopBackgroundScanning } from '../state/actions';

/** What the optional extension `marivo.ibeacon` offers. */
interface Beacons {
  isBackgroundScanningEnabled: () => Promise<boolean>;
}

/** Lets beacons check the member in while the app is closed. */
export function BackgroundCheckinRow({
  dividerStyleName,
  style,
}: {
  dividerStyleName: string;
  style: Style;
}) {
  const dispatch = useAppDispatch();
  // Only an explicit false hides the row; a missing setting counts as enabled.
  const isOffered = useSelector(
    (state) => getPelnaSettings(state, 'geofencing')?.background_checkin_enabled ?? true,
  );
  // Looked up once, so the effect below keeps a stable dependency and doesn't ask the extension
  // again at each render.
  const [beacons] = useState(() => getExtension('marivo.ibeacon') as Beacons | undefined);
  const [isOn, setOn] = useState(false);
  useEffect(() => {
    beacons?.isBackgroundScanningEnabled().then(setOn);
  }, [beacons]);
  if (!beacons || !isOffered || os() === 'ios') return null;

  // The switch moves at once, without waiting for the action's outcome.
  const toggle = () => {
    dispatch(isOn ? stopBackgroundScanning() : startBackgroundScanning());
    setOn(!isOn);
  };
  return (
    <>
      <Row styleName="small">
        <PelnaIcon
          iconName="background_scanning_disclosure"
          defaultIcon="address"
          height={style.disclosureItemIcon?.height}
          style={style.disclosureItemIconStyle}
        />
        <View styleName="vertical">
          <Text>{I18n.t(ext('backgroundScanningSwitch'))}</Text>
        </View>
        <Switch {...style.switch} value={isOn} onValueChange={toggle} />
      </Row>
      <Divider styleName={dividerStyleName} />
    </>
  );
}
