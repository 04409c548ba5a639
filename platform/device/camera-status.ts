import { useEffect, useState } from 'react';
import { check, PERMISSIONS, type Rationale, RESULTS, request } from '../device/permissions';
import { AppState, os } from '../device/system';

/** The permission question is open, was refused, or the preview runs. */
export type CameraStatus = 'PENDING_AUTHORIZATION' | 'NOT_AUTHORIZED' | 'READY';

const permission = () => (os() === 'ios' ? PERMISSIONS.IOS.CAMERA : PERMISSIONS.ANDROID.CAMERA);

/**
 * Asks for the camera once, and looks again when the member returns from the settings. Gives what the
 * member has answered; the listener hears READY only once the camera has started as well.
 */
export function useCameraStatus(
  rationale: Rationale | undefined,
  onStatusChange: ((status: CameraStatus) => void) | undefined,
  hasStarted = true,
): CameraStatus {
  const [status, setStatus] = useState<CameraStatus>('PENDING_AUTHORIZATION');

  // biome-ignore lint/correctness/useExhaustiveDependencies: the question is asked once.
  useEffect(() => {
    let isMounted = true;
    const keep = (result: string) => {
      if (isMounted) setStatus(result === RESULTS.GRANTED ? 'READY' : 'NOT_AUTHORIZED');
    };
    const refuse = () => keep(RESULTS.UNAVAILABLE);
    request(permission(), rationale).then(keep, refuse);
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') check(permission()).then(keep, refuse);
    });
    return () => {
      isMounted = false;
      subscription.remove();
    };
  }, []);

  const reported = status === 'READY' && !hasStarted ? 'PENDING_AUTHORIZATION' : status;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new listener is no new status.
  useEffect(() => {
    onStatusChange?.(reported);
  }, [reported]);

  return status;
}
