/*
 * Shows a message's text through LinkText and hands pressed links to openInMessageLink, together
 * with the loyalty settings for link tokens.
 */
import { useSelector } from 'react-redux';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { navigateToWebviewScreen } from '~/extensions/marivo.pelnova/app/services/links/webViewUrls';
import { LinkText } from '~/platform/kit';
import { openInMessageLink } from '../services/openInMessageLink';

interface Props {
  /**
   * A plain string, not nested elements, since LinkText gets it as it is.
   */
  children: string;
  maxLinkLength: number;
  linkColor: string;
  numberOfLines?: number;
}

/** A message's text with its links. */
export function MessageText({ children, linkColor, ...props }: Props) {
  // May be undefined; the optional chaining below then passes undefined for both token settings.
  const loyalty = useSelector((state) => getPelnaSettings(state, 'loyalty'));
  return (
    <LinkText
      {...props}
      linkStyle={{ color: linkColor }}
      onPress={(url, match) =>
        openInMessageLink(
          url,
          match,
          navigateToWebviewScreen,
          loyalty?.link_token_enabled,
          loyalty?.link_token_whitelist,
        )
      }
    >
      {children}
    </LinkText>
  );
}
