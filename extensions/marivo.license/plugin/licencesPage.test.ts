/*
 * Builds a page from three packages, two sharing one text, and reads its text table and indexes
 * back out of the markup.
 */
import { createPage } from './licencesPage';

test('foreign texts stand in the page as text, and each of them once', () => {
  const text = 'Copyright </script><b>a@b.example';
  const page = createPage([
    { name: 'one 1.0.0', licence: 'MIT', text },
    { name: '<two> 2.0.0', licence: 'MIT', text },
    { name: 'three 3.0.0', licence: 'ISC', text: '' },
  ]);
  const texts = JSON.parse(/var texts = (.*);/.exec(page)![1]);
  expect(texts).toEqual([text, 'ISC']);
  expect(page.match(/data-text="\d"/g)).toEqual([
    'data-text="0"',
    'data-text="0"',
    'data-text="1"',
  ]);
  expect(page).not.toContain('</script><b>');
  expect(page).toContain('&#60;two&#62; 2.0.0');
});
