/*
 * Takes a weekly pet task from planning to deletion in the browser and refuses a change at each
 * stage but the postponement. A refusal is ordered from the cloud just before the press that it
 * should hit, and is used up by it. So the order of `refuse` and `press` decides which change
 * fails, and the same press repeated then succeeds.
 */
import { expect } from 'vitest';
import { enterHome, inHomeWith, journey } from './journey';

inHomeWith('WD');

journey(
  'a weekly task is planned, postponed and deleted, and each failure shows an error',
  async ({ page, served, control }) => {
    const press = (name: string) => page.getByTestId(name).click();
    const refuse = () => control('faults', { path: 'pet-tasks', isChange: true, status: 400 });
    // Stops on the last step, so the caller can order a fault before the `next` that sends the
    // task.
    async function fillIn() {
      await press('add-task');
      await press('choose-Luna');
      await press('next');
      await press('PET.TASK_CATEGORY.CUSTOM_TASK');
      await press('next');
      await page.getByTestId('task-taskName').fill('Long walk');
      await press('next');
      await press('setting-repeats');
      await press('next');
    }
    await enterHome(page, served);
    await page.goto('/PetTasks');
    await fillIn();
    // The answer is held back for a second, which leaves time to go back before the refusal
    // arrives.
    await control('faults', { path: 'pet-tasks', isChange: true, status: 400, delayMs: 1000 });
    await press('next');
    // The page is left before the answer.
    await page.goBack();
    await page.getByText('Your last change wasn’t saved. Try again in a few minutes.').waitFor();

    // Leaving the page has lost the entries, so the form is filled in again. After the next
    // refusal the page stays open and one more press is enough.
    await fillIn();
    await refuse();
    await press('next');
    await page.getByText('That didn’t work').waitFor();
    await press('next');

    const tick = page.getByRole('checkbox', { name: 'Long walk (Luna): done' });
    // Until then the task may not have been sent, and would be refused in place of the next change.
    await tick.waitFor();
    // The second round shows that a tick which was taken back can be pressed again and fails in
    // the same way.
    for (const _ of [1, 2]) {
      await refuse();
      await tick.click();
      await page.getByText('Not confirmed. Check before you try again.').waitFor();
      await expect.poll(() => tick.isChecked()).toBe(false);
    }
    await page.getByRole('button', { name: 'Postpone Long walk (Luna) to tomorrow' }).click();
    await page.getByRole('heading', { name: 'Tomorrow' }).waitFor();

    await page.getByText('Long walk').click();
    await press('delete');
    await refuse();
    await press('confirm-delete');
    await page.getByText('That didn’t work').waitFor();
    await press('delete');
    await press('confirm-delete');
    await page.getByTestId('add-task').waitFor();
    await expect.poll(() => page.getByText('Long walk').count()).toBe(0);
  },
);
