import { expect, test } from './fixtures';
import { loginAs } from './loginAs';

test('the app opens without an error in the console', async ({ page }) => {
  const errors: string[] = [];
  page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  page.on('pageerror', (error) => errors.push(error.message));
  await page.goto('/');
  await expect(page.locator('#root')).not.toBeEmpty();
  expect(errors).toEqual([]);
});

test("a member's start asks for everything at once, before the app has loaded", async ({
  page,
  backend,
}) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect(page.getByTestId('tabBarItem.Mehr')).toBeVisible();
  const requests = (await backend.control('requests')) as {
    path: string;
    headers: Record<string, string>;
  }[];
  // Every later request names the app.
  const early = requests.filter(({ headers }) => !headers['pelnova-app-id']);
  expect(early.map(({ path }) => path).sort()).toEqual([
    '/api/v1/clients/101/custom-fields/',
    '/api/v1/clients/101/extensions/',
    '/api/v1/customer-relationships/client/101/',
    '/api/v1/users/profile/',
    '/api/v1/users/validate-session/',
  ]);
});

test('the stored state never holds the token', async ({ page }) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await expect(page.getByTestId('tabBarItem.Mehr')).toBeVisible();
  const readStored = () =>
    page.evaluate(() =>
      Object.entries(localStorage).filter(([key]) => key.startsWith('store:marivo.auth')),
    );
  await expect.poll(async () => (await readStored()).length).toBe(1);
  expect(JSON.stringify(await readStored())).not.toContain('demo-anna');
});
