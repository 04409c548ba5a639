import { useState } from 'react';
import { Keyboard } from '~/platform/device/system';
import { TOSModal } from '../components/TOSModal';

/** For buttons that act only after the member has accepted the terms. */
export function useTermsModal(onAccept: () => void) {
  const [isVisible, setIsVisible] = useState(false);
  const hide = () => setIsVisible(false);
  return {
    askForTerms() {
      Keyboard.dismiss();
      setIsVisible(true);
    },
    termsModal: (
      <TOSModal
        visible={isVisible}
        onAccept={() => {
          hide();
          onAccept();
        }}
        onReject={hide}
      />
    ),
  };
}
