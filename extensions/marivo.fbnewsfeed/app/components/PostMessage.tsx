import { openHtmlLink } from '~/extensions/marivo.pelnova/app/services/links/openHtmlLink';
import { LinkText } from '~/platform/kit';

interface Props {
  children?: string;
  linkColor: string;
}

/** The text of a post, with links that can be pressed. */
export const PostMessage = ({ children = '', linkColor }: Props) => (
  <LinkText
    styleName="multiline"
    linkStyle={{ color: linkColor }}
    onPress={(url) => openHtmlLink(url)}
  >
    {children}
  </LinkText>
);
