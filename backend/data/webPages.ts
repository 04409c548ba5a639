/** A page of the club's web site. */
export interface WebPage {
  /**
   * The body is put together when the module loads, but {F} and {W} stay in it as plain text, even
   * inside template strings, where only a dollar sign before the brace starts an insertion.
   * Whoever serves a page has to fill them in. Links are written as {W}/ and a key of webPages,
   * for example {W}/agb.html, so renaming a key also means changing the bodies that link to it.
   * The picture is a bare name without folder or ending, as in 'gift-rose'.
   */
  title: string;
  /** HTML */
  body: string;
  /** Scene above the text. */
  picture?: string;
}

/**
 * Name, price and picture, in this order; card takes them apart by position, and since they are
 * three strings the compiler would not notice two of them swapped. The price is finished text with
 * comma and euro sign, not a number to reckon with. The picture joins a motif and a ground with a
 * hyphen: 'walnut-sage' is the motif walnut on the ground sage. Its type is a plain string, so a
 * misspelt name shows up only when the image is asked for.
 */
const shopItems: [string, string, string][] = [
  ['Roggenlaib, 1 kg', '6,90 €', 'rye-honey'],
  ['Kipferl, 6 Stück', '9,90 €', 'croissant-cream'],
  ['Nussbrot', '7,40 €', 'walnut-sage'],
  ['Marillenmarmelade', '5,90 €', 'jam-rose'],
  ['Blütenhonig', '8,90 €', 'honey-sage'],
  ['Hausröstung, 250 g', '9,50 €', 'espresso-cocoa'],
];

/**
 * Turns one entry into a tile of the shop page; 'rye-honey' becomes the image path
 * {F}/scenes/rye-honey.jpg. Name and price go into the markup as they stand, so a character with a
 * meaning in HTML has to be written as an entity in shopItems. This constant and shopItems must
 * stay above webPages, because the body of 'shop/' calls card while the module is loading, and a
 * constant can't be read before its own line has run.
 */
const card = ([name, price, picture]: (typeof shopItems)[number]) =>
  `<article class="card"><img src="{F}/scenes/${picture}.jpg" alt=""><h3>${name}</h3><p>${price}</p></article>`;

/** By path below "/web". */
export const webPages: Record<string, WebPage> = {
  'agb.html': {
    title: 'Teilnahmebedingungen',
    body: `<p>Schön, dass du beim Tesmar Club mitmachst. Das Wichtigste in Kürze:</p>
<h2>1. Mitmachen</h2><p>Mitglied kann jeder ab 14 Jahren werden. Die Teilnahme kostet nichts.</p>
<h2>2. Punkte</h2><p>Für jeden Euro Einkauf gibt es 10 Punkte. Sie gelten ein Jahr und können nicht in Geld getauscht werden.</p>
<h2>3. Prämien</h2><p>Prämien gelten, solange der Vorrat reicht. Einen Gutschein kannst du nur einmal einlösen.</p>
<h2>4. Abmelden</h2><p>Du kannst dein Konto jederzeit im Club löschen. Deine Punkte verfallen dann.</p>`,
  },
  'datenschutz.html': {
    title: 'Datenschutz',
    body: `<p>Wir speichern nur, was wir für den Club brauchen: deinen Namen, deine Kontaktdaten und deine Einkäufe mit Punkten.</p>
<h2>Wer sieht deine Daten?</h2><p>Nur wir. Wir verkaufen nichts und geben nichts weiter.</p>
<h2>Deine Rechte</h2><p>Du kannst deine Daten jederzeit ansehen, ändern und löschen lassen. Schreib uns an hallo@tesmar.example.</p>`,
  },
  'passwort.html': {
    title: 'Neues Passwort',
    body: '<p>Wir haben dir eine E-Mail geschickt. Öffne den Link darin und wähle ein neues Passwort.</p>',
  },
  einladung: {
    title: 'Du bist eingeladen!',
    picture: 'gift-rose',
    body: '<p>Jemand möchte das beste Brot der Stadt mit dir teilen. Hol dir die App, gib den Einladungscode ein und ihr bekommt beide 100 Punkte.</p><p><a class="button" href="{W}/store.html">App holen</a></p>',
  },
  'shop/': {
    title: 'Online-Shop',
    body: `<p>Heute bestellt, morgen auf deinem Tisch.</p><div class="grid">${shopItems.map(card).join('')}</div>`,
  },
  'store.html': {
    title: 'Tesmar Club',
    picture: 'shopfront-honey',
    body: '<p>Hier läge die App im Store. In der Vorführung gibt es nichts zu laden.</p>',
  },
  'links.html': {
    title: 'Hilfe',
    body: '<p>Womit können wir dir helfen?</p><ul><li><a href="{W}/hilfe-anmelden.html">Ich kann mich nicht anmelden</a></li><li><a href="{W}/agb.html">Wie funktionieren Punkte?</a></li><li><a href="mailto:hallo@tesmar.example">Schreib uns</a></li></ul>',
  },
  'hilfe-anmelden.html': {
    title: 'Anmelden',
    body: '<p>Die Kundennummer steht auf der Rückseite deiner Karte. Beim Geburtstag zählt der, den du im Geschäft angegeben hast.</p><p><a href="{W}/links.html">Zurück zur Hilfe</a></p>',
  },
  'instagram.html': {
    title: '@tesmar.club',
    picture: 'croissant-rose',
    body: `<p>412 Beiträge, 9.830 Abonnenten</p><div class="grid">${['rye-honey', 'cinnamon-rose', 'pretzel-sky', 'melange-honey', 'honey-sage', 'oven-cocoa'].map((picture) => `<img src="{F}/scenes/${picture}.jpg" alt="">`).join('')}</div>`,
  },
  'facebook.html': {
    title: 'Tesmar Club',
    picture: 'rye-honey',
    body: '<p>Neuigkeiten aus der Backstube, jeden Tag frisch.</p>',
  },
  'compdetail.php': {
    title: 'Backschule',
    picture: 'rolling-sky',
    body: '<p>Einmal im Monat öffnen wir die Backstube für euch. Gemeinsam mischen, kneten und formen wir, und am Ende gibt es warmes Brot für alle.</p><h2>Die nächsten Kurse</h2><ul><li>Sauerteig für Anfänger</li><li>Kipferl und Plunder</li><li>Backen mit Kindern</li></ul><p>Anmelden kannst du dich gleich hier im Club.</p>',
  },
  'kurse.html': {
    title: 'Kurse',
    picture: 'sourdough-sage',
    body: '<p>Alle Kurse dauern einen Vormittag und kosten 45 €. Schürze und Zutaten sind dabei.</p>',
  },
  'rezept.html': {
    title: 'Sauerteig, Schritt für Schritt',
    picture: 'rye-sage',
    body: '<ol><li>100 g Roggenmehl mit 100 g warmem Wasser verrühren.</li><li>Einen Tag abgedeckt stehen lassen.</li><li>Vier Tage lang täglich mit je 100 g Mehl und Wasser füttern.</li><li>Wenn er blubbert und säuerlich duftet, ist er fertig.</li></ol>',
  },
  'filiale.html': {
    title: 'Unsere Filialen',
    picture: 'shopfront-rose',
    body: '<p>In 22 Filialen gibt es jeden Tag frisches Brot. Öffnungszeiten und Wege findest du im Club.</p>',
  },
  'bewertung.html': {
    title: 'Danke!',
    body: '<p>Hier könntest du deine Bewertung auch öffentlich abgeben.</p>',
  },
  'tisch.html': {
    title: 'Tisch reservieren',
    picture: 'terrace-honey',
    body: '<p>Ruf uns an oder komm vorbei, für zwei ist fast immer Platz.</p>',
  },
};
