import { expect } from 'vitest';
import { enterHome, findAppliance, journey, startCard } from './journey';

journey(
  'an oven repeats its last program, is watched as it heats, and is stopped',
  async ({ page, served, control }) => {
    const oven = await findAppliance(control, served.email, 'OV');
    await enterHome(page, served);
    await page.getByTestId(`appliance-${oven}`).click();
    await startCard(page);

    await page.getByText('Heating to 170 °C').waitFor();
    expect(await page.getByTestId('running-program').innerText()).toMatch(/Fan\s+170 °C\s+40m/);

    await page.getByTestId('stopProgram').click();
    await page.getByTestId('confirm-stop').click();
    await page.getByTestId('start-PROGRAMS.OV.FAN').waitFor();
    expect(await control('commands')).toMatchObject([
      { answer: 'ACCEPTED', command: { parameters: { prCode: '2', tempSel: '170', prTime: '40', delayTime: '0' } } },
      { answer: 'ACCEPTED', command: { commandName: 'stopProgram' } },
    ]);
  },
);
