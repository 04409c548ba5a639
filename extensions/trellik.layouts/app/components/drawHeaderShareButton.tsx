/*
 * Makes a header button in two steps: the first call fixes title and address, the second receives
 * the header's `tintColor` for the icon.
 */
import type { HeaderButtonProps } from '~/extensions/trellik.navigation/app/components/header/HeaderIconButton';
import { ShareButton } from '~/platform/kit';

interface Props {
  title?: string | null;
  url?: string | null;
}

/** Draws the header's button that shares an address. */
export const drawHeaderShareButton =
  ({ title, url }: Props) =>
  ({ tintColor }: HeaderButtonProps) => (
    <ShareButton styleName="clear" title={title} url={url} iconStyle={tintColor} />
  );
