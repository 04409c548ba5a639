/*
 * Sets a text button as the right side of the navigation header, or nothing while `isShown` is
 * false.
 */
import { useEffect, useRef } from 'react';
import { GenericNavigationBarItem } from '~/extensions/marivo.pelnova/app/components/GenericNavigationBarItem';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { Navigation } from '~/extensions/trellik.navigation/app/types';
import { ext } from '../../const';

/** Puts a button into the header that saves the form. */
export function useHeaderSaveButton(navigation: Navigation, save: () => void, isShown = true) {
  // The handler reads the newest `save` through the ref. Without it, the header would keep the
  // function of an older render, and with it the values entered by then.
  const latest = useRef(save);
  latest.current = save;
  useEffect(() => {
    const action = { handler: () => latest.current() };
    const text = I18n.t(ext('profileSaveNavbarText'));
    navigation.setOptions({
      headerRight: () =>
        isShown ? (
          <GenericNavigationBarItem nodeName="TextNode" text={text} action={action} />
        ) : null,
    });
  }, [navigation, isShown]);
}
