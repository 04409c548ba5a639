/**
 * Builds the JavaScript that LicenseScreen injects into the bundled licence page, to give it the
 * app's colours and a heading with name and version. The colours become a style sheet, added at
 * the end of the head so that it wins over earlier rules of equal weight. Name and version pass
 * through JSON.stringify into string literals and are set as `textContent`, so quotes or markup in
 * them show as plain text. The page needs an element of class `wrapper` to take the heading. The
 * closing `true;` gives the script a plain result, as the WebView expects of injected code.
 */
export interface PageColors {
  textColor: string;
  backgroundColor: string;
  featuredColor: string;
}

/**
 * Colours go into the CSS as they are, so each has to be a valid CSS value. Licence boxes swap
 * text and background colour to stand out from the page. The result spans several lines, which a
 * quoted JavaScript string can't, so createPageScript has to pass it through JSON.stringify.
 */
const createStyles = ({ textColor, backgroundColor, featuredColor }: PageColors) => `
#title { color: ${textColor}; }
body { background: ${backgroundColor}; color: ${textColor}; }
.name { color: ${featuredColor}; }
a { color: ${textColor}; }
.license-box { background: ${textColor}; color: ${backgroundColor}; }
.license-content-overflow-button { color: ${featuredColor}; }`;

/** Gives the page of all licences the app's colours and puts the app's name on top. */
export const createPageScript = (colors: PageColors, name: string, version: string) => `
(function () {
  var styles = document.createElement('style');
  styles.textContent = ${JSON.stringify(createStyles(colors))};
  document.head.appendChild(styles);

  var info = document.createElement('pre');
  info.appendChild(document.createElement('h2')).textContent = 'App Name: ' + ${JSON.stringify(name)};
  info.appendChild(document.createElement('h3')).textContent = 'App Version: ' + ${JSON.stringify(version)};
  var wrapper = document.getElementsByClassName('wrapper')[0];
  wrapper.insertBefore(info, wrapper.firstChild);
})();
true;`;
