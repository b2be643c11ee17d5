/*
 * Sends notices about a second washer-dryer while the first one's pages are open, and checks that
 * choices, names and commands stay with the first. The two have the same programs, so only the MAC
 * address in a command or in the list of appliances tells which one was meant. Each journey finds
 * the own washer, adds the other and waits for the connection before it sends a notice.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import type { Control } from '../cloud/test/controlOf';
import { answerStart, connected, enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('WD');

/**
 * A page opened by a notice lies above the former one, whose buttons may still exist, so the last
 * match is taken. The name may be just a part: "Start · " also fits a button that goes on with
 * more text.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name }).last();

/**
 * A notice whose button opens the maintenance page. The address is added when it is sent, which
 * decides whose page that is.
 */
const care = {
  type: 'MAINTENANCE_DUE',
  title: 'Time to clean the drum',
  confirmLabel: 'See what to do',
  confirmAction: { type: 'IN_APP_SCREEN', screen: 'Maintenance' },
};

/** A second washer-dryer with the same programs. */
async function addWasher(control: Control, email: string) {
  const { macAddress } = await control<{ macAddress: string }>('appliances', { email, model: 'WD-kormelPro' });
  return macAddress;
}

journey("a program still starts on its own washer after another one's notice", async ({ page, served, control }) => {
  const own = await findAppliance(control, served.email, 'WD');
  const other = await addWasher(control, served.email);
  // Set before the app is entered, so that the washer's program page has this setting from the
  // start.
  await control('sections/WD', { email: served.email, ENABLE_NEW_PROGRAM_DETAIL: true });
  await enterHome(page, served);
  await connected(control);
  await page.getByTestId(`appliance-${own}`).click();
  await page.getByTestId('Programs').click();
  await page.getByTestId('tutorial').getByRole('button', { name: 'Close' }).click();
  await page.getByTestId('program-list').getByText('Cotton', { exact: true }).first().click();
  await page.getByTestId('option-extraRinse').click();
  await page.getByRole('radio', { name: '2 extra rinses' }).click();
  await page.getByTestId('confirm-option').click();

  // Names the other washer while an option of the own one is chosen but not yet started.
  await control('notices', { ...care, macAddress: other });
  await button(page, 'See what to do').click();
  await page.getByText('Maintenance', { exact: true }).last().waitFor();
  await button(page, 'Back').click();

  await page.getByTestId('option-extraRinse').getByText('2 extra rinses').waitFor();
  await button(page, 'Start · ').click();
  await answerStart(page);
  // An array has to match in length too, so this allows exactly one command. Further parameters of
  // it are ignored.
  await expect
    .poll(() => control('commands'))
    .toMatchObject([{ command: { macAddress: own, parameters: { extraRinse2: '1' } } }]);
});

journey("a page with unsaved changes isn't handed to the appliance of a notice", async ({ page, served, control }) => {
  const own = await findAppliance(control, served.email, 'WD');
  const other = await addWasher(control, served.email);
  await enterHome(page, served);
  await connected(control);
  await page.getByTestId(`appliance-${own}`).click();
  await page.getByTestId('about').click();
  await page.getByTestId('rename').click();
  await page.getByTestId('name').fill('Cellar');

  await control('notices', { sample: 'washed', macAddress: other });
  // The open form has a changed name, so the app asks before it leaves. After "No, stay", saving
  // has to rename the washer that the form was opened for.
  await button(page, 'View appliance').click();
  await page.getByText('Leave without saving?').waitFor();
  await button(page, 'No, stay').click();
  await page.getByTestId('save').click();
  await page.getByTestId('rename').getByText('Cellar').waitFor();
  const named = await control<{ name: string; macAddress: string }[]>(`appliances?email=${served.email}`);
  // Fails if the other washer got the name, alone or as well, and also if neither did.
  expect(named.filter(({ name }) => name === 'Cellar').map(({ macAddress }) => macAddress)).toEqual([own]);
});

journey(
  "another washer's notice loses no change of a favourite, which a start uses",
  async ({ page, served, control }) => {
    const own = await findAppliance(control, served.email, 'WD');
    const other = await addWasher(control, served.email);
    // Used twice with different outcomes: over the changed favourite it raises a question, over
    // the schedule page it goes ahead without one.
    const view = async () => {
      await control('notices', { sample: 'washed', macAddress: other });
      await button(page, 'View appliance').click();
    };
    await enterHome(page, served);
    await connected(control);
    await page.getByTestId(`appliance-${own}`).click();
    await page.getByText('Favourites', { exact: true }).click();
    await page.getByText('Football kit', { exact: true }).click();
    await page.getByTestId('option-temp').click();
    await page.getByRole('radio', { name: '20' }).click();
    await page.getByTestId('confirm-option').click();
    await view();
    await button(page, 'No, stay').click();

    // With nothing to lose itself, the page above is closed, and the dashboard opens in its place.
    await page.getByTestId('ScheduleBtn').click();
    await page.getByTestId('confirm-schedule').waitFor();
    await view();
    await page.getByTestId('confirm-schedule').waitFor({ state: 'detached' });
    // Back from the dashboard lies the favourite, which has to show the 20 chosen before both
    // notices.
    await page.goBack();
    await page.getByTestId('option-temp').getByText('20').waitFor();

    await page.getByTestId('StartBtn').click();
    await answerStart(page);
    // Takes the latest command only; its temperature proves that the start used the unsaved change
    // and not the stored favourite.
    await expect
      .poll(async () => (await control<object[]>('commands')).at(-1))
      .toMatchObject({ command: { macAddress: own, parameters: { temp: '20' } } });
  },
);
