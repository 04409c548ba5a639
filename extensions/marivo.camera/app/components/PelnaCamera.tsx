import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import {
  type CameraHandle,
  type CameraStatus,
  CameraView,
  type CameraViewProps,
} from '~/platform/device/camera';
import { openSettings } from '~/platform/device/links';
import { connectStyle, EmptyStateView, Screen, Spinner, type Style, Text } from '~/platform/kit';
import { ext } from '../const';

interface Props {
  /** Called with true when the preview runs. */
  onAuthorizationChanged?: (isAuthorized: boolean) => void;
  /** Gets the camera, which takes pictures; null while there is none. */
  onRef?: (camera: CameraHandle | null) => void;
  ratio?: string;
  cameraProps?: Partial<CameraViewProps>;
  style: Style;
}

const text = textsOf(ext('qrCodeScanner'));
const SQUARE = { borderRadius: 0 };

const Refused = () => (
  <Screen styleName="fill-parent">
    <EmptyStateView icon="about" message={text('emptyStateViewNoPermission')} />
    <PelnaButton fullWidth buttonStyle={SQUARE} onPress={openSettings}>
      <Text>{text('emptyStateViewAllowAccess')}</Text>
    </PelnaButton>
  </Screen>
);

function PelnaCameraView({ onAuthorizationChanged, onRef, ratio = '4:3', cameraProps }: Props) {
  const [status, setStatus] = useState<CameraStatus>('PENDING_AUTHORIZATION');
  const [isAuthorized, setAuthorized] = useState(false);

  const follow = (next: CameraStatus) => {
    setStatus(next);
    if (next !== 'READY') return;
    setAuthorized(true);
    onAuthorizationChanged?.(true);
  };
  return (
    <>
      <CameraView
        ref={(camera) => onRef?.(camera)}
        ratio={ratio}
        rationale={{
          title: text('androidCameraPermissionTitle'),
          message: text('androidCameraPermissionMessage'),
          buttonPositive: text('androidCameraPermissionButtonPositive'),
          buttonNegative: text('androidCameraPermissionButtonNegative'),
        }}
        onStatusChange={follow}
        {...cameraProps}
      />
      {status === 'PENDING_AUTHORIZATION' ? (
        <Screen styleName="fill-parent center">
          <Spinner />
        </Screen>
      ) : null}
      {status === 'NOT_AUTHORIZED' && !isAuthorized ? <Refused /> : null}
    </>
  );
}

/**
 * Only the screen in front has a camera. Android has one for all views, and a view that ends takes it
 * from the others as well; on iPhones it would go on behind. Whoever comes back asks for the permission
 * anew, and so begins after the other one's end.
 */
const CameraInFront = (props: Props) => (useIsFocused() ? <PelnaCameraView {...props} /> : null);

/** The camera, with what a member sees while it may not run. */
export const PelnaCamera = connectStyle(ext('PelnaCamera'))(CameraInFront);
