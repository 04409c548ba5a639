/*
 * Feeds four kinds of text to one component: ordinary club news, a pasted newsletter, a text that
 * names pictures of its record, and a snippet with its own colours. The texts are constants, so
 * each example differs in its markup and in the few props that go with it. Together they cover
 * links, oversized layouts, attachments and styles by tag.
 */
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { Alert } from '~/platform/kit';
import { Example, Page } from '../Page';
import { samplePicture } from '../samplePicture';

/**
 * Has both a web link and a phone link. With the custom handler of the first example, a press
 * shows the address in an alert.
 */
const offer = `
  <h2>Summer at the club</h2>
  <p>Collect <strong>twice the points</strong> in July, and <em>three times</em> as many with a
  friend. Read more on <a href="https://example.com/summer">our page</a>.</p>
  <p>A second paragraph with a break,<br>which goes on here.</p>
  <ol><li>Show your code at the till</li><li>Your points are added within a minute, wherever you
  are and whatever you buy.</li></ol>
  <ul><li>In every shop</li><li>For every member</li></ul>
  <p>Call us: <a href="tel:+431234567">01 234 567</a></p>`;

/**
 * The attachment tags hold just an id, and the resource passed along supplies the picture for it.
 * Both ids lead to the same sample, so position is what tells them apart. The last picture comes
 * by its own address and claims 800 by 600, more than a phone's width.
 */
const pictures = `
  <p>The screen shows the first picture above the text already, so it is left out here:</p>
  <attachment id="1" type="image"></attachment>
  <p>The second one stands in the text. A press shows it large.</p>
  <attachment id="2" type="image"></attachment>
  <img src="${samplePicture.uri}" width="800" height="600">`;

/**
 * Keeps the habits of mail programs on purpose: a doctype and a head with a title, a block and a
 * table fixed at 600, and two cells of 300 that add up to it. The last paragraph stands after the
 * closing html tag, to show that such text isn't lost.
 */
const newsletter = `
  <!DOCTYPE html><html><head><title>News</title></head><body>
  <div style="width: 600px; height: 20px"><p>An e-mail program has made this text for a page that is
  wider than any phone.</p></div>
  <table width="600" style="min-width: 600px"><tr style="height: 18px">
  <td style="width: 300px">Monday to Friday, also on bridge days</td><td style="width: 300px">6 a.m. to 6 p.m.</td>
  </tr></table></body></html>
  <p>What stands behind it is shown, too.</p>`;

/**
 * In the last example the styles are keyed by tag name. Paragraph and list need an entry each, as
 * the colour of one doesn't reach the other; the list item has none and relies on its list.
 */
export const PelnaHtmlPage = () => (
  <Page title="PelnaHtml" about="A client's texts, in the theme's fonts and with the app's links.">
    <Example name="html" says="Headings, paragraphs, lists and links.">
      <PelnaHtml
        styleName=""
        html={offer}
        customHandleLinkPress={(address) => Alert.alert('Link', address)}
      />
    </Example>
    <Example name="html" says="Pasted from a newsletter: it fits all the same.">
      <PelnaHtml styleName="" html={newsletter} />
    </Example>
    <Example name="resource" says="Pictures of a content record, named in its text.">
      <PelnaHtml
        styleName=""
        html={pictures}
        resource={{
          imageAttachments: [
            { id: 1, src: samplePicture.uri },
            { id: 2, src: samplePicture.uri },
          ],
        }}
      />
    </Example>
    <Example name="customTagStyles" says="A tag's own look.">
      <PelnaHtml
        styleName=""
        html="<p>A paragraph in red</p><ul><li>and a point</li></ul>"
        customTagStyles={{ p: { color: '#C62828' }, ul: { color: '#C62828' } }}
      />
    </Example>
  </Page>
);
