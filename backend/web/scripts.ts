/** Asks the app for what it knows and shows the answers. */
export const cmsItemScript = `
const app = window.ReactNativeWebView ?? window.parent;
const ask = (action, payload, permission) =>
  app.postMessage(JSON.stringify({ action, payload, permission }), '*');
const show = (id, value) => { document.getElementById(id).textContent = value ?? ''; };
window.addEventListener('message', ({ data }) => {
  let answer;
  try { answer = JSON.parse(data); } catch { return; }
  if (answer.action_type === 'getProps') {
    document.querySelector('h1').textContent = answer.data?.name ?? 'Kurs';
    show('termin', answer.data?.termin && new Date(answer.data.termin).toLocaleString('de-AT', { dateStyle: 'full', timeStyle: 'short' }));
    show('token', answer.token ? 'Zugriff erteilt' : '');
  }
  if (answer.action_type === 'getUser') show('user', answer.first_name && 'Für ' + answer.first_name);
  if (answer.action_type === 'getCustomUserfield') show('field', answer.field?.value?.name);
  if (answer.action_type === 'getLanguage') show('language', answer.language);
});
ask('getProps', '', ['read_user', 'read_cms_instance']);
ask('getUser');
ask('getCustomUserfield', { key: 'stammfiliale' });
ask('getLanguage');
document.getElementById('inside')?.addEventListener('click', () => ask('navigateToURL', { url: location.origin + '/web/kurse.html' }));
document.getElementById('outside')?.addEventListener('click', () => ask('openURL', { url: location.origin + '/web/rezept.html' }));
`;

/** Shows which values the app has handed over, but never the token itself. */
export const dashboardScript = `
const values = new URLSearchParams(location.hash.split('?')[1]);
const rows = ['token', 'clientid'].map((key) => key + ': ' + (values.get(key) ? 'da' : 'fehlt'));
rows.push('redirect: ' + (values.get('redirect') ?? ''));
document.getElementById('values').textContent = rows.join('\\n');
`;
