/*
 * Starts programs on two coils of a hob, each chosen by pressing the coil first, and checks that
 * the choice survives the way through the pages. The app's commands are read from its requests,
 * while changes at the hob itself, such as a removed pan, are reported through the cloud's
 * control.
 */
import { expect } from 'vitest';
import { closeTip, enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('IH');

journey(
  'a program starts on the coil that was pressed, is followed there, and leaves it hot',
  async ({ page, served, control }) => {
    const macAddress = await findAppliance(control, served.email, 'IH');
    const report = (values: object) => control(`appliances/${macAddress}/status`, values);
    const coil = page.getByTestId('coil-3').first();
    await enterHome(page, served);
    // The list of appliances draws only what is in sight, so the page is made tall until the hob's
    // card has been pressed.
    await page.setViewportSize({ width: 390, height: 4400 });
    await page.getByTestId(`appliance-${macAddress}`).click();
    await page.getByTestId('tutorial').getByRole('button', { name: 'Next' }).click();
    await closeTip(page);
    await page.setViewportSize({ width: 390, height: 844 });

    await coil.click();
    await page.getByText('Press a program to start it.').waitFor();
    await closeTip(page);
    await page.getByTestId('manual-program').click();
    await page.getByTestId('choose-coil').getByText('Back right').waitFor();
    // Leaves the manual program without starting it; the pressed coil has to stay chosen for the
    // next program. The name must be exact, since a partial match would also accept names such as
    // 'Back right'.
    await page.getByRole('button', { name: 'Back', exact: true }).last().click();
    await page.getByText('Simmering', { exact: true }).filter({ visible: true }).last().click();
    await page.getByTestId('chosen-coil').getByText('Back right').waitFor();
    // A browser tells nothing once the app is closed.
    await page.getByTestId('alarm').getByText('Keep the app open until then.').waitFor();
    // The wait begins before the press, or a quick request could be over before anyone listens.
    const sent = page.waitForRequest(
      (request) => request.method() === 'POST' && request.url().includes('commands/send'),
    );
    await page.getByTestId('confirm-coil').click();
    expect((await sent).postDataJSON().parameters).toMatchObject({ zone: '3', prPhase1_Power: '4' });
    await page.getByText('Sent to your hob.').waitFor();
    await page.getByTestId('cooking-3').getByText('Back right · Power 4').waitFor();

    // The list of programs forgets a coil that was started from a page above it.
    await page.getByTestId('coil-1').first().click();
    await page.getByText('Front left: what do you want to do?').waitFor();
    await page.getByTestId('manual-program').filter({ visible: true }).click();
    await page.getByTestId('start-manual').click();
    await page.getByTestId('cooking-1').waitFor();
    await page.getByTestId('HobPrograms').click();
    await page.getByTestId('manual-program').filter({ visible: true }).waitFor();
    // Polled, since the question may stay visible for a moment while the page changes.
    await expect.poll(() => page.getByText('what do you want to do?').filter({ visible: true }).count()).toBe(0);
    await page.getByTestId('GoToApplianceBtn').click();

    await report({ panStatusZ3: '0' });
    await coil.getByText('No pan').click();
    await page.getByTestId('cooking-facts').getByText('Waiting for a pan').waitFor();
    // The pan is back, but the power is 0 and the coil reports its heat, so the page has to warn
    // instead of just showing it as off.
    await report({ panStatusZ3: '1', powerZ3: '0', hotStatusZ3: '1', prCodeZ3: '0' });
    await page.getByTestId('cooking-facts').getByText('Off, but still hot').waitFor();
  },
);
