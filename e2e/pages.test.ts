import { expect, test } from './fixtures';
import { loginAs } from './loginAs';

test('a page opens from the menu, and a personal one shows the own version, always the newest', async ({
  page,
  backend,
}) => {
  await loginAs(page, 'anna');
  await page.goto('/');
  await page.getByTestId('tabBarItem.Mehr').click();
  await page.getByText('So kann ich Punkte sammeln').click();
  await expect(page.getByText('SO KANN ICH PUNKTE SAMMELN').last()).toBeVisible();
  await expect(page.getByText('Vom ersten Kipferl an')).toBeVisible();
  await page.getByText('Teilnahmebedingungen').click();
  await expect(page.frameLocator('iframe').getByText('Das Wichtigste in Kürze')).toBeVisible();

  const back = page.getByTestId('button.header.back').filter({ visible: true });
  await back.click();
  await back.click();
  for (const title of ['Schaufenster', 'Rezepte und mehr', 'Seiten', 'Dein Treuebrief']) {
    await page.getByText(title, { exact: true }).filter({ visible: true }).click();
  }
  await expect(page.getByText('Liebe Grüße aus der Backstube, Anna!')).toBeVisible();
  await backend.control('member/anna', { points: 1500 });
  await back.click();
  await page.getByText('Dein Treuebrief').filter({ visible: true }).click();
  await expect(page.getByText('1500 Punkte')).toBeVisible();
});
