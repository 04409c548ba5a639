import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { Alert } from '~/platform/kit';
import { Example, Page } from '../Page';
import { samplePicture } from '../samplePicture';

const offer = `
  <h2>Sommer im Club</h2>
  <p>Sammle im Juli <strong>doppelte Punkte</strong>, und mit Freunden <em>dreifache</em>. Mehr
  dazu auf <a href="https://example.com/sommer">unserer Seite</a>.</p>
  <p>Ein zweiter Absatz mit einem Umbruch,<br>der hier weitergeht.</p>
  <ol><li>Code an der Kassa zeigen</li><li>Punkte sind innerhalb einer Minute auf deinem Konto,
  wo auch immer du einkaufst.</li></ol>
  <ul><li>In jeder Filiale</li><li>Für jedes Mitglied</li></ul>
  <p>Ruf uns an: <a href="tel:+431234567">01 234 567</a></p>`;

const pictures = `
  <p>Das erste Bild zeigt der Bildschirm schon darüber, es fehlt hier:</p>
  <attachment id="1" type="image"></attachment>
  <p>Das zweite steht im Text. Ein Druck zeigt es groß.</p>
  <attachment id="2" type="image"></attachment>
  <img src="${samplePicture.uri}" width="800" height="600">`;

export const PelnaHtmlPage = () => (
  <Page title="PelnaHtml" about="A client's texts, in the theme's fonts and with the app's links.">
    <Example name="html" says="Headings, paragraphs, lists and links.">
      <PelnaHtml
        styleName=""
        html={offer}
        customHandleLinkPress={(address) => Alert.alert('Link', address)}
      />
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
        html="<p>Ein Absatz in Rot</p><ul><li>und ein Punkt</li></ul>"
        customTagStyles={{ p: { color: '#C62828' }, ul: { color: '#C62828' } }}
      />
    </Example>
  </Page>
);
