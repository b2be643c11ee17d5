/*
 * Follows a person's own recipe in the browser, from the empty editor to the running oven,
 * including a refused save and a change from elsewhere. The helpers pick what is visible and
 * confirm drawers. The second journey listens for the app's own successful save and reuses that
 * request to play another phone, so the recipe that is edited and started differs from what this
 * page sent.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('OV');

const shown = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).last();
/**
 * Like `shown`, but by test id.
 */
const inSight = (page: Page, id: string) => page.getByTestId(id).filter({ visible: true }).last();

/**
 * Without a choice the value that the drawer proposes is confirmed. The wait at the end keeps the
 * next row from being pressed while the drawer still covers it.
 */
async function inDrawer(page: Page, row: string, choice?: string) {
  await inSight(page, row).click();
  if (choice) await shown(page, choice).click();
  await page.getByTestId('confirm-option').click();
  await page.getByTestId('confirm-option').waitFor({ state: 'hidden' });
}

journey('the reason why a button is disabled disappears with its page', async ({ page, served, control }) => {
  await enterHome(page, served);
  await page.getByTestId(`appliance-${await findAppliance(control, served.email, 'OV')}`).click();
  await shown(page, 'Recipes').click();
  await shown(page, 'My recipes').click();
  await page.getByTestId('create-recipe').click();

  const reason = page.getByText('Give your recipe a name first.');
  await page.getByTestId('save').click();
  await reason.waitFor();
  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
  // The page has to be gone first, as the time limit below counts from its disappearance.
  await page.getByTestId('save').waitFor({ state: 'detached' });
  // Without being closed it would stay for five seconds.
  await reason.waitFor({ state: 'detached', timeout: 3000 });
});

journey('an own recipe survives a failed save, is saved, and starts', async ({ page, served, control }) => {
  await enterHome(page, served);
  await page.getByTestId(`appliance-${await findAppliance(control, served.email, 'OV')}`).click();
  await shown(page, 'Recipes').click();
  await shown(page, 'My recipes').click();
  await page.getByTestId('create-recipe').click();

  await page.getByTestId('recipe-name').click();
  await page.getByTestId('Edit').fill('Sunday roast');
  await page.getByTestId('Save').click();
  await inDrawer(page, 'step-1-PROGRAM', 'Roast meat');
  await inDrawer(page, 'step-1-TEMPERATURE');
  await inDrawer(page, 'step-1-DURATION');

  // The refusal is used up by the first save, so the second one gets through with the same
  // entries.
  await control('faults', { path: 'user-recipes', isChange: true, status: 400 });
  await page.getByTestId('save').click();
  await shown(page, 'That didn’t work').waitFor();
  // Listening starts before the press, or a quick answer could be missed. `answer.ok()` keeps a
  // refused save from being taken for the successful one.
  const saved = page.waitForResponse((answer) => answer.url().includes('user-recipes') && answer.ok());
  await page.getByTestId('save').click();
  await page.getByTestId('save').waitFor({ state: 'detached' });

  await shown(page, 'Sunday roast').click();
  // Another phone adds a step, which the editor would leave out.
  const creation = (await saved).request();
  // The recipe has one step. Listing the steps twice gives it two, and everything else stays as
  // the app sent it.
  const { steps, ...recipe } = creation.postDataJSON();
  const { id } = await (await saved).json();
  // With the headers of the app's own request the change counts as made by the same account.
  await page.request.put(`${creation.url()}/${id}`, {
    headers: await creation.allHeaders(),
    data: { ...recipe, steps: [...steps, ...steps] },
  });
  await page.getByRole('button', { name: 'Edit recipe' }).click();
  // A second step can only come from the cloud, so seeing it shows that the editor doesn't work on
  // an outdated copy. Going back afterwards leaves the recipe unsaved.
  await inSight(page, 'step-2-PROGRAM').waitFor();
  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
  await page.getByTestId('save').waitFor({ state: 'detached' });

  await inSight(page, 'Start').click();
  await page.getByTestId('running-program').getByText('Sunday roast').waitFor();
  // The single entry also demands that exactly one command was sent.
  await expect
    .poll(() => control('commands'), { timeout: 15_000 })
    .toMatchObject([
      { answer: 'ACCEPTED', command: { parameters: { recipeId: 'uCreate', tempSel: '190', prTime: '150' } } },
    ]);
});
