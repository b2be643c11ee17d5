/*
 * Takes one air conditioner through a session in the browser: temperature, a heating program in
 * rapid mode, an end time, stopping, a change from elsewhere and a restart. What the page sends,
 * gathered by watchCommands, is checked alongside what it shows. `control` sets the appliance's
 * status directly and so stands for the room or for another person, and later steps rely on the
 * state that earlier ones leave.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { closeTip, enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('AC', 'WD');

interface Command {
  commandName: string;
  parameters: Record<string, string>;
}

/**
 * Returns the array at once and goes on filling it, so the caller can look at it after each step.
 * It has to be called before the first press that matters.
 */
function watchCommands(page: Page) {
  const sent: Command[] = [];
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().includes('commands/send')) sent.push(request.postDataJSON());
  });
  return sent;
}

journey(
  'an air conditioner is set, heats in rapid mode until the room is warm, and is switched off',
  async ({ page, served, control }) => {
    const macAddress = await findAppliance(control, served.email, 'AC');
    const sent = watchCommands(page);
    const card = page.getByTestId('program-card');
    await enterHome(page, served);
    await page.setViewportSize({ width: 390, height: 4400 });
    await page.getByTestId('air-conditioners').click();
    await page.getByTestId(`appliance-${macAddress}`).click();
    await closeTip(page);
    await page.setViewportSize({ width: 390, height: 844 });

    await page.getByRole('button', { name: 'Plus' }).click({ clickCount: 3 });
    await card.getByText('27 °C').waitFor();
    // Three quick presses must lead to one command with the last value, as toEqual allows no
    // second one.
    expect(sent.map(({ parameters }) => parameters)).toEqual([{ tempSel: '27' }]);

    await page.getByText('Programs', { exact: true }).last().click();
    await closeTip(page);
    await page.getByTestId('program-PROGRAMS.AC.IOT_HEAT').click();
    await closeTip(page);
    await page.getByTestId('setting-FAN_SPEED').click();
    await page.getByRole('radio', { name: 'Low' }).click();
    await page.getByTestId('drawer-back').click();
    // The drawer was left by its back button with no confirming press, and the row is expected to
    // read "Automatic" still.
    await page.getByTestId('setting-FAN_SPEED').getByText('Automatic').waitFor();
    await page.getByTestId('mode-RAPID_MODE').click();
    await page.getByTestId('start').click();
    await card.getByText('Rapid mode').waitFor();
    expect(sent.at(-1)?.parameters).toMatchObject({ machMode: '4', tempSel: '21', rapidMode: '1', windSpeed: '1' });

    // The room reaches the 21 °C that was sent with the start, and rapid mode has to leave the
    // card without a press.
    await control(`appliances/${macAddress}/status`, { tempIndoor: '21' });
    await card.getByText('Rapid mode').waitFor({ state: 'detached' });

    await page.getByTestId('end-time').click();
    await page.getByTestId('confirm-option').click();
    await page.getByTestId('remove-end-time').click();
    await page.getByText('Remove end time').click();
    await page.getByText('Set end time').waitFor();

    await page.getByTestId('ACTION_BUTTON').click();
    await card.getByText('Last program').waitFor();
    expect(sent.at(-1)).toMatchObject({ commandName: 'stopProgram' });
    // Compared with toEqual, so stopping may send nothing besides this one parameter.
    expect(sent.at(-1)?.parameters).toEqual({ onOffStatus: '0' });

    // Its settings are open while somebody starts it by remote control.
    await card.getByText('Change settings').click();
    await control(`appliances/${macAddress}/status`, { onOffStatus: '1', tempSel: '25' });
    // The open settings have to take over the temperature that was set elsewhere.
    await page.getByTestId('setting-TEMPERATURE').getByText('25 °C').waitFor();
    // And when it's switched off there, "Start" comes under the finger that is on "Apply changes".
    const before = sent.length;
    await page.getByTestId('start').getByText('Apply changes').waitFor();
    // The promise is wrapped in an object because evaluateHandle would wait for a bare one, and
    // the change that fulfils it is made only afterwards.
    const press = await page.getByTestId('start').evaluateHandle((button: HTMLElement) => ({
      done: new Promise<void>((resolve) => {
        const pressNow = () => resolve(button.click());
        // Presses from inside the page as soon as the button's content changes; a click sent from
        // the test would arrive later than that moment.
        new MutationObserver(pressNow).observe(button, { subtree: true, childList: true, characterData: true });
      }),
    }));
    await control(`appliances/${macAddress}/status`, { onOffStatus: '0' });
    // Waits for that press, so the checks below can't run ahead of it.
    await press.evaluate(({ done }) => done);
    await page.getByTestId('start').getByText('Start', { exact: true }).waitFor();
    await page.goBack();
    // The press that met the new label must not have sent a command.
    expect(sent).toHaveLength(before);

    await page.getByTestId('start-again').click();
    // Starting again brings back the heating program that ran last.
    await page.getByTestId('phase').getByText('Heating').waitFor();
  },
);
