import { createPage } from './licencesPage';

test('the page shows foreign texts as text and packages of the same licence together', () => {
  const text = 'Copyright <a@b.example> & others';
  const page = createPage([
    { name: 'one 1.0.0', licence: 'MIT', text },
    { name: 'two 2.0.0', licence: 'MIT', text },
    { name: 'three 3.0.0', licence: 'ISC', text: '' },
  ]);
  expect(page).toContain('>one 1.0.0, two 2.0.0<');
  expect(page).toContain('Copyright &#60;a@b.example&#62; &#38; others');
  expect(page.match(/class="license-box"/g)).toHaveLength(2);
});
