/*
 * Changes a refrigerator in two ways that each set something else along: a quick set moves the
 * temperatures of fridge and freezer, and a kind of food picks the mode of the drawer. Both are
 * checked on the appliance's page, where the new values must arrive.
 */
import { enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('REF');

journey(
  'a refrigerator takes a quick set, and its drawer the setting for its food',
  async ({ page, served, control }) => {
    const macAddress = await findAppliance(control, served.email, 'REF');
    await enterHome(page, served);
    await page.setViewportSize({ width: 390, height: 4400 });
    await page.getByTestId(`appliance-${macAddress}`).click();
    await page.setViewportSize({ width: 390, height: 844 });

    await page.getByTestId('quick-set').click();
    // Only the start of the name is fixed, as more text may follow it.
    await page.getByRole('radio', { name: /^Extra cold/ }).click();
    await page.getByTestId('confirm-option').click();
    await page.getByTestId('quick-set').getByText('Extra cold').waitFor();
    await page.getByTestId('fridge-TEMPERATURE').getByText('2° C').waitFor();
    await page.getByTestId('freezer-TEMPERATURE').getByText('-24° C').waitFor();

    await page.getByTestId('vtRoom1-VISUAL_ZONE').click();
    await page.getByRole('checkbox', { name: 'Fish' }).click();
    await page.getByTestId('suggest').click();
    await page.getByRole('button', { name: 'Set the drawer' }).click();
    // Fish leads to "0° fresh", and the drawer must also remember the food itself.
    await page.getByTestId('vtRoom1-MODE_SELECTION').getByText('0° fresh').waitFor();
    await page.getByTestId('vtRoom1-VISUAL_ZONE').getByText('Fish').waitFor();
  },
);
