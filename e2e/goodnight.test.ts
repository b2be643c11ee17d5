/*
 * Takes a wash through the night by moving only the page's time zone. It starts at 23 o'clock and
 * pauses; at 8, after a reload, the app asks to resume it, and the commands that reached the cloud
 * are compared.
 */
import { expect } from 'vitest';
import { enterHome, journey } from './journey';

/** A time zone in which it's now about this hour. */
function zoneAt(hour: number) {
  // Adding 36 keeps the dividend positive, and the result lies within -12 to 11. At 10 UTC, hour
  // 23 gives 49 % 24 - 12 = -11, so 'Etc/GMT+11': these names have inverted signs, and it is
  // eleven hours behind.
  const ahead = ((hour - new Date().getUTCHours() + 36) % 24) - 12;
  return `Etc/GMT${ahead > 0 ? '-' : '+'}${Math.abs(ahead)}`;
}

journey('a wash pauses overnight, and the app asks in the morning', async ({ page, served, control }) => {
  const device = await page.context().newCDPSession(page);
  const setHour = (hour: number) => device.send('Emulation.setTimezoneOverride', { timezoneId: zoneAt(hour) });
  const phase = (text: string) => page.getByTestId('phase').getByText(text, { exact: true }).waitFor();
  const [washer] = await control<{ macAddress: string }[]>('appliances?email=single@kuv.example');

  await setHour(23);
  await enterHome(page, { ...served, email: 'single@kuv.example' });
  await page.getByTestId(`appliance-${washer?.macAddress}`).click();
  await page.getByTestId('start-PROGRAMS.WM_WD.MIXED').first().click();
  await page.getByTestId('answer-rest').click();
  // The double click must still send a single start, since the list at the end has to match in
  // length too.
  await page.getByTestId('answer-start').dblclick();
  await phase('Weighing the load');
  await control('speed', { factor: 1200 });
  await phase('Paused for the night');
  await control('speed', { factor: 1 });
  const resume = page.getByRole('button', { name: 'Yes, resume it' });
  expect(await resume.count()).toBe(0);

  await setHour(8);
  await page.goto('/');
  await resume.click();
  await phase('Spinning');
  expect(await control('commands')).toMatchObject([
    { command: { commandName: 'startProgram', programName: 'PROGRAMS.WM_WD.MIXED' } },
    { command: { commandName: 'resumeProgram' } },
  ]);
});
