/*
 * Looks up an attachment of the content record by the element's id and draws it: a picture in a
 * lightbox, a film or sound in the video player. Without a record or a match it draws nothing.
 */
import { Lightbox } from '../feedback';
import { VideoPlayer } from '../media';
import { Image } from '../pictures';
import type { HtmlAttachment, HtmlElementProps, HtmlResource } from './htmlElements';

/** The picture, film or sound of the content record that the element names by its id. */
export function SeAttachment({ element, style, resource }: HtmlElementProps) {
  const { imageAttachments, videoAttachments, audioAttachments }: HtmlResource = resource ?? {};
  const { gallery, video } = style['se-attachment'] ?? {};
  // Ids are compared as texts, so a record's number 7 matches the attribute "7".
  const find = (attachments?: HtmlAttachment[]) =>
    attachments?.find(({ id }) => String(id) === String(element.attribs.id));

  const picture = find(imageAttachments);
  if (picture) {
    return (
      <Lightbox styleName="preview">
        <Image source={{ uri: picture.src }} style={gallery?.container} />
      </Lightbox>
    );
  }
  // Pictures come first, then films, then sounds: an id that stands in two lists goes to the
  // earlier one.
  const film = find(videoAttachments) ?? find(audioAttachments);
  if (!film) return null;
  const poster = film.thumbnailUrl ? { uri: film.thumbnailUrl } : undefined;
  return <VideoPlayer source={film.src} poster={poster} style={video?.container} />;
}
