import { control, expect, login, loseAnswer, test } from './journey';

test('a category is added, renamed and deleted; a refused name isn’t lost, nor added twice', async ({
  page,
}) => {
  await login(page);
  await page.getByTestId('tab_Progress').click();
  await page.getByText('Rules and standards').first().click();
  await page.getByText('Standards', { exact: true }).click();
  await page.getByText('Edit themed categories').click();
  await expect(page.getByText('Wedding season')).toBeVisible();

  const name = page.getByTestId('input_category');
  const save = page.getByTestId('btn_category_save');
  await page.getByTestId('btn_category_add').click();
  await name.fill('Sant Jordi');
  control({ next: { endpoint: 'shopCategory/create/', refuse: { msg: 'Not now' } } });
  await save.click();
  await expect(page.getByText('Not now')).toBeVisible();
  await page.getByRole('button', { name: /^ok$/i }).click();
  await expect(name).toHaveValue('Sant Jordi');
  await loseAnswer(page, 'shopCategory/create/', () => save.click(), { isDone: true });
  await expect(name).toBeHidden();

  await page.getByLabel('Edit: Sant Jordi').click();
  await name.fill('Book day');
  await save.click();
  await expect(page.getByText('Book day')).toBeVisible();
  await page.getByLabel('Delete: Book day').click();
  await page.getByText('Yes', { exact: true }).click();
  await expect(page.getByText('Book day')).toBeHidden();
});
