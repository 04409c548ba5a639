/** A page that the club edits itself. */
export interface AppPage {
  /**
   * Fixed by hand rather than generated, so a page keeps the same id each time the module loads.
   */
  id: string;
  name: string;
  /**
   * An empty string when the page has none, as for "Woher das Mehl kommt".
   */
  subtitle: string;
  /**
   * An empty string when there is no picture, as for "Brotkarte", which has a PDF instead.
   */
  image: string;
  /** HTML */
  info: string;
  /** Address of a PDF, shown in place of everything else. */
  file: string;
  /**
   * True for "Dein Treuebrief", whose info here is just a request to log in, not a letter.
   */
  user_specific: boolean;
  /** Only for the server: the list that shows the page. */
  group?: string;
}

/**
 * Fills in a whole page from the fields that differ. The draft is spread last, so its values win
 * over the defaults; id and name have no default, and the type insists on them. The optional group
 * has none either, so the key is missing, not empty, on pages that don't set it.
 */
const page = (draft: Partial<AppPage> & Pick<AppPage, 'id' | 'name'>): AppPage => ({
  subtitle: '',
  image: '',
  info: '',
  file: '',
  user_specific: false,
  ...draft,
});

/**
 * Built once when the module loads, so importers share these objects and a change to one is seen
 * by all. The markers {F} and {W} are literal text at this point, not template expressions. Two
 * pages carry group "12" and so belong to the same list.
 */
export const pages: AppPage[] = [
  page({
    id: 'f35e49b0-c846-478c-a6ea-b2319dd63041',
    name: 'So kann ich Punkte sammeln',
    subtitle: 'Vom ersten Kipferl an',
    image: '{F}/pages/punkte.jpg',
    info: `<p>Für jeden Euro bekommst du <b>10 Punkte</b>. Und so geht es:</p>
<ol><li>Einkaufen und den Kassabon mitnehmen.</li><li>Im Club auf <i>Rechnung scannen</i> tippen.</li><li>Den Code am Ende des Bons vor die Kamera halten.</li></ol>
<p>Extra-Punkte gibt es, wenn du Freunde einlädst, deinen Einkauf bewertest oder an einer Umfrage teilnimmst.</p>
<p><img src="{F}/scenes/rye-honey.jpg" alt="Roggenbrot aus dem Holzofen"></p>
<ul><li>Samstags zählen Brezeln doppelt: <img src="{F}/scenes/pretzel-sky.jpg" alt="Brezel mit Salz"></li></ul>
<h3>Wie lange gelten Punkte?</h3><p>Ein Jahr ab dem Einkauf. Wir erinnern dich, bevor welche verfallen.</p>
<p>Alles Weitere steht in den <a href="{W}/agb.html">Teilnahmebedingungen</a>.</p>`,
  }),
  page({
    id: '60a04186-c9ae-4131-b02b-f1f7aaefff47',
    name: 'Jobs',
    subtitle: 'Komm in unsere Backstube',
    image: '{F}/pages/jobs.jpg',
    info: `<p>Du magst den Duft von frischem Brot und stehst gern früh auf? Dann sollten wir uns kennenlernen.</p>
<ul><li><b>Bäckerin oder Bäcker</b>, Graz, Vollzeit</li><li><b>Verkauf</b>, Wien Neubau, 25 Stunden</li><li><b>Lehre zur Konditorin oder zum Konditor</b>, Linz</li></ul>
<p>Schreib uns einfach an <a href="mailto:jobs@tesmar.example">jobs@tesmar.example</a>.</p>`,
  }),
  page({
    id: '7c1f0f7e-0d1a-4b0f-8a55-20b7c1a6e001',
    name: 'Brotkarte',
    subtitle: 'Alle Brote auf einen Blick',
    file: '{F}/brotkarte.pdf',
  }),
  page({
    id: '7c1f0f7e-0d1a-4b0f-8a55-20b7c1a6e002',
    name: 'Dein Treuebrief',
    subtitle: 'Nur für dich',
    image: '{F}/pages/treue.jpg',
    info: '<p>Melde dich an, um deinen Brief zu lesen.</p>',
    user_specific: true,
  }),
  page({
    id: '7c1f0f7e-0d1a-4b0f-8a55-20b7c1a6e003',
    name: 'Unser Sauerteig',
    subtitle: 'Seit 30 Jahren am Leben',
    image: '{F}/pages/sauerteig.jpg',
    info: '<p>Mehl, Wasser und viel Geduld: Unser Sauerteig wird jeden Tag gefüttert und ruht mindestens 18 Stunden. Das schmeckt man.</p>',
    group: '12',
  }),
  page({
    id: '7c1f0f7e-0d1a-4b0f-8a55-20b7c1a6e004',
    name: 'Woher das Mehl kommt',
    image: '{F}/pages/muehle.jpg',
    info: '<p>Von sechs Bauernhöfen, keiner weiter als 60 Kilometer von der Mühle entfernt.</p>',
    group: '12',
  }),
];
