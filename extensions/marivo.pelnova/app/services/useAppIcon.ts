import { useSelector } from 'react-redux';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';

/** The address that the client's settings hold for an icon: an empty text counts, nothing doesn't. */
export const useAppIcon = (name = ''): string | undefined =>
  useSelector((state) => {
    const icons = getPelnaSettings(state, 'app-assets')?.icons;
    return icons && Object.hasOwn(icons, name) ? icons[name] : undefined;
  });
