/*
 * Follows a garment from the wardrobe widget to a running wash. The dryer is chosen first and then
 * replaced by the washer-dryer, so the command at the end shows whether the later choice counted.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { answerStart, enterHome, inHomeWith, journey } from './journey';

inHomeWith('WD', 'WM', 'TD');

/**
 * Pages underneath stay in the document with the same texts, hence the visible filter, and last
 * takes the topmost of what remains.
 */
const shown = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).last();

journey('from the widget a garment names its machine, which can be changed', async ({ page, served, control }) => {
  await enterHome(page, served);
  await page.getByText('See all').filter({ visible: true }).first().click();
  await shown(page, 'Care label scanner').click();
  await shown(page, 'Activate').click();
  // Activation may take a while, so this click gets 30 seconds.
  await shown(page, 'Open widget').click({ timeout: 30_000 });
  await shown(page, 'Open your wardrobe').click();
  await page.getByTestId('garment').nth(1).click();
  await shown(page, 'Dryer').click();
  await shown(page, 'Suggested for Dryer').waitFor();

  // Returns to the choice of garment, from which another machine can be picked.
  await page.getByRole('button', { name: 'Back', exact: true }).filter({ visible: true }).click();
  await shown(page, 'Cotton T-shirt').click();
  await shown(page, 'Washer-dryer').click();
  await shown(page, 'Suggested for Washer-dryer').waitFor();
  await page.getByTestId('suggested-program').click();
  await page.getByTestId('StartBtn').click();
  await answerStart(page);
  await page.getByTestId('pauseProgram').waitFor();
  // Not to the program, which could be started again.
  await page.goBack();
  await page.getByRole('heading', { name: 'My appliances' }).waitFor();
  const accepted = [{ answer: 'ACCEPTED', command: { applianceType: 'WD' } }];
  // Exactly one command is expected, accepted by the washer-dryer although the dryer was suggested
  // first.
  await expect.poll(() => control('commands')).toMatchObject(accepted);
});
