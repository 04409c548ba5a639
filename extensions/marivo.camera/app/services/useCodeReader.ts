import { useRef } from 'react';
import { Alert } from '~/platform/kit';

/**
 * Offers the text of each code, and says so when it is refused. The camera goes on below the alert:
 * the next code counts once the member has closed it.
 */
export function useCodeReader(take: (data: unknown) => boolean, text: (key: string) => string) {
  const isAlertOpen = useRef(false);
  return ({ data }: { data?: unknown }) => {
    if (isAlertOpen.current || take(data)) return;
    isAlertOpen.current = true;
    const onPress = () => {
      isAlertOpen.current = false;
    };
    Alert.alert(text('invalidQrCodeAlertTitle'), text('invalidQrCodeAlertText'), [
      { text: 'OK', onPress },
    ]);
  };
}
