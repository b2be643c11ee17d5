/*
 * Goes through the oven's guided cooking up to roast pork, then steps back and chooses rare beef,
 * whose proposal fails to load at first. The one command that reaches the cloud has to carry the
 * values of the beef.
 */
import { expect } from 'vitest';
import { enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('OV');

journey('guided cooking starts what was chosen last, never an earlier proposal', async ({ page, served, control }) => {
  const shown = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).last();
  const part = (id: string) => page.getByTestId(id).filter({ visible: true }).last();
  async function tap(...ids: string[]) {
    for (const id of ids) await part(id).click();
  }

  await enterHome(page, served);
  // Only its programs tell that the oven takes a probe.
  await control('faults', { path: 'retrieve-appliance-model-dictionary', delayMs: 1000, times: 40 });
  await tap(`appliance-${await findAppliance(control, served.email, 'OV')}`);
  await shown('Features').click();
  await shown('Guided cooking').click();
  await shown('Cook with the probe?').waitFor();
  await tap('next', 'choice-ROASTING', 'next', 'choice-PORK');
  await shown('Roast pork').waitFor();

  await tap('step-back', 'choice-BEEF', 'choice-RARE');
  await page.getByText('Meat that is still pink isn’t for small children').waitFor();
  await control('faults', { path: 'guided-cooking', status: 500 });
  await tap('next');
  await shown('Try again').waitFor();
  // The proposal for pork had already been loaded, so a start button at this point could still
  // start that one.
  expect(await part('Start').count()).toBe(0);
  await shown('Try again').click();
  await shown('50 °C').waitFor();
  await tap('Start');

  const parameters = { tempSel: '190', prTime: '56', tempSelEmployedProbe1: '50', idEmployedProbe1: '7' };
  // The command arrives some time after the press, hence the polling. An array only matches one of
  // the same length, so a second command would fail this too.
  await expect
    .poll(() => control('commands'), { timeout: 15_000 })
    .toMatchObject([{ answer: 'ACCEPTED', command: { programName: 'PROGRAMS.OV.ROAST_MEAT', parameters } }]);
});
