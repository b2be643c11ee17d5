/*
 * Lets the oven's camera recognise a dish, cooks it with the probe, and then takes a photo that
 * has to reach the gallery. What the camera sees is set through control beforehand. A notice about
 * another recipe interrupts the settings, which have to be usable again after going back.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { connected, enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('OV');

const shown = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).last();

journey(
  'the oven recognises a dish, cooks it with the probe, and its camera takes a photo',
  async ({ page, served, control }) => {
    await enterHome(page, served);
    const oven = await findAppliance(control, served.email, 'OV');
    // Fixes the result of the recognition, so that the recipe and the values expected below are
    // known.
    await control(`cameras/${oven}`, { sees: 'MEAT_POULTRY', seconds: 0 });
    await connected(control);
    await page.getByTestId(`appliance-${oven}`).click();
    await page.getByTestId('recognition-card').click();
    await page.getByTestId('recognise').click();
    await page.getByTestId('cook-this').click();
    await shown(page, 'Confirm').click();
    await page.getByTestId('setting-tempSelEmployedProbe1').waitFor();

    // Leads to another recipe while the first is being set up. The command expected below still
    // has to carry recipe 3100, not 302.
    const another = { type: 'IN_APP_SCREEN', screen: 'RecipeDetail', navParams: { id: '302#OV' } };
    await control('notices', { macAddress: oven, sample: 'filter', confirmLabel: 'Cook it', confirmAction: another });
    await shown(page, 'Cook it').click();
    await shown(page, 'Lasagne').waitFor();
    await page.goBack();
    await page.getByTestId('setting-tempSelEmployedProbe1').click();
    await page.getByTestId('confirm-probe').click();
    await shown(page, 'On, 80 °C').waitFor();
    await page.getByTestId('Start').click();
    await page.getByTestId('running-program').waitFor();
    const parameters = { tempSel: '190', prTime: '105', idEmployedProbe1: '7', assistedCookingStatus: '1' };
    // Exactly two commands in this order: the recognition, then the start with the probe's values.
    expect(await control('commands')).toMatchObject([
      { command: { commandName: 'startSingleClassification' } },
      { answer: 'ACCEPTED', command: { recipeId: '3100', parameters } },
    ]);

    await shown(page, 'Features').click();
    await shown(page, 'Look inside').click();
    await page.getByTestId('webcam-picture').waitFor();
    await page.getByTestId('take-photo').click();
    // The image only has to be in the document, not visible, before its frame is clicked.
    await page.getByTestId('last-picture').locator('img').waitFor({ state: 'attached' });
    await page.getByTestId('last-picture').click();
    await page.getByTestId('gallery-photo').waitFor();
  },
);
