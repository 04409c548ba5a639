/*
 * Draws fixed pieces of HTML with three components, from a plain body, through a record with
 * attachments, to a renderer that takes its own rules for tags and links. The element for
 * attachments is registered when the module loads, ahead of the page's first render.
 */
import {
  Alert,
  Caption,
  Html,
  HtmlRenderer,
  registerHtmlElement,
  SeAttachment,
  SimpleHtml,
} from '~/platform/kit';
import { Example, Page } from '../Page';
import { samplePicture } from '../samplePicture';

// Has to run before the Html example renders, because that body contains an attachment tag. At
// module level it runs once per import, not on each render.
registerHtmlElement('attachment', SeAttachment);

const article = `
  <h1>Summer at the club</h1>
  <p>Collect <b>twice the points</b> in July, and <i>three times</i> as many with a friend.
  Read <a href="https://example.com/summer">all about it</a>.</p>
  <h2>How it works</h2>
  <ol><li>Show your code at the till.</li><li>Your points are added within a minute, wherever you
  are and whatever you buy.</li></ol>
  <ul><li>In every shop</li><li>For every member<ul><li>friends too</li></ul></li></ul>
  <p style="text-align: center; color: #C62828">Until 31 July only!</p>`;

const table = `
  <table><tr><th>Level</th><th>Points</th></tr>
  <tr><td>Silver</td><td>500</td></tr><tr><td>Gold</td><td>1000</td></tr>
  <tr><td colspan="2">Points of the last twelve months</td></tr></table>`;

/**
 * The attachment tag names its picture by id, and the resource holds the record with that id.
 * HtmlRenderer gets its rules by tag name: links turn red through tagStyles, and the note tag,
 * which HTML doesn't know, is drawn by the function under the same key.
 */
export const HtmlPage = () => (
  <Page title="HTML" about="Texts from servers, drawn with native elements. No script ever runs.">
    <Example name="SimpleHtml" says="In the theme's fonts.">
      <SimpleHtml body={article + table} />
    </Example>
    <Example name="Html" says="A content record's text, with its attachments.">
      <Html
        body='<p>The new shop from outside:</p><attachment id="1"></attachment><p>And inside.</p>'
        resource={{ imageAttachments: [{ id: 1, src: samplePicture.uri }] }}
      />
    </Example>
    <Example name="HtmlRenderer" says="The engine under both, for a caller's own rules.">
      <HtmlRenderer
        html={`<p>A <a href="#">link</a>, a picture and a <note>tag of our own</note></p>
          <img src="${samplePicture.uri}" width="120">`}
        maxWidth={358}
        tagStyles={{ a: { color: '#C62828' } }}
        renderers={{ note: (_attributes, children) => <Caption>{children}</Caption> }}
        onLinkPress={(_event, href) => Alert.alert('Link', href)}
      />
    </Example>
  </Page>
);
