/*
 * Sets the temperature and the mode of a refrigerator through their drawers and checks that the
 * page follows, also when the change comes from elsewhere. `confirm` closes a drawer and waits
 * until the zone is no longer busy, so that the next step doesn't meet a state in between. The
 * steps build on one another: the mode chosen late in the journey is the one that the last
 * temperature ends.
 */
import { expect } from 'vitest';
import { enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('REF');

journey(
  'a refrigerator takes a temperature and a mode, and a temperature ends that mode',
  async ({ page, served, control }) => {
    const macAddress = await findAppliance(control, served.email, 'REF');
    await enterHome(page, served);
    await page.setViewportSize({ width: 390, height: 4400 });
    await page.getByTestId(`appliance-${macAddress}`).click();
    await page.setViewportSize({ width: 390, height: 844 });

    const temperature = page.getByTestId('fridge-TEMPERATURE');
    const mode = page.getByTestId('fridge-MODE_SELECTION');
    async function confirm() {
      await page.getByTestId('confirm-option').click();
      await page.getByTestId('confirm-option').waitFor({ state: 'detached' });
      // The wait is over once no busy element is left in the zone, although it names the first:
      // the locator is looked up again until it finds nothing.
      await page.getByTestId('zoneCard_fridge').locator('[aria-busy="true"]').first().waitFor({ state: 'detached' });
    }

    await temperature.click();
    // Opening a sheet moves the focus. `hover` waits until its animation has ended.
    await page.getByRole('slider').hover();
    // `End` takes the slider to its highest value, here 8.
    await page.getByRole('slider').press('End');
    await confirm();
    await temperature.getByText('8° C').waitFor();

    // Somebody else sets a mode while the drawer is open.
    const switchSuperCool = (quickModeZ1: string) => control(`appliances/${macAddress}/status`, { quickModeZ1 });
    await mode.click();
    await page.getByRole('radio', { name: 'No mode', checked: true }).waitFor();
    await switchSuperCool('1');
    await mode.getByText('Super cool').waitFor();
    // Nothing was chosen in this drawer, which opened with “No mode”. Confirming must not send
    // that outdated choice over the mode set meanwhile.
    await confirm();
    await mode.getByText('Super cool').waitFor();
    // The one command is the temperature from the beginning.
    expect(await control('commands')).toHaveLength(1);
    await switchSuperCool('0');
    await mode.getByText('No mode').waitFor();

    await mode.click();
    await page.getByRole('radio', { name: /^Super cool/ }).click();
    await confirm();
    await temperature.getByText('- - ° C').waitFor();

    await temperature.click();
    await page.getByText('Super cool chooses this temperature now').waitFor();
    // The slider isn't moved: confirming the temperature is enough to end the mode.
    await confirm();
    await mode.getByText('No mode').waitFor();

    await control(`appliances/${macAddress}/disconnect`, {});
    await mode.getByText('Offline').waitFor();
  },
);
