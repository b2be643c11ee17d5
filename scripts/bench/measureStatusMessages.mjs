const SLOWER_BY = 4;
const MESSAGES = 40;
const EVERY_MS = 100;

const wait = (ms) => new Promise((resolve) => setTimeout(resolve, ms));

/** The main thread's time per status message, on an open home with a four times slower processor. */
export async function measureStatusMessages(page, cloud, email) {
  const appliances = await (await fetch(`${cloud}/control/appliances?email=${email}`)).json();
  const inSight = await page
    .locator('[data-testid^="appliance-"]')
    .evaluateAll((cards) => cards.map((c) => c.dataset.testid));
  const running = appliances.find(({ program, macAddress }) => program && inSight.includes(`appliance-${macAddress}`));

  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable');
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER_BY });
  const busyMs = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration').value * 1000;
  };

  /** How much longer the main thread is busy with the messages than without, for each of them. */
  const perMessage = async (parameter, values) => {
    const before = await busyMs();
    await wait(MESSAGES * EVERY_MS);
    const between = await busyMs();
    for (let index = 0; index < MESSAGES; index += 1) {
      const body = JSON.stringify({ [parameter]: values[index % values.length] });
      await Promise.all([
        fetch(`${cloud}/control/appliances/${running.macAddress}/status`, { method: 'POST', body }),
        wait(EVERY_MS),
      ]);
    }
    return ((await busyMs()) - between - (between - before)) / MESSAGES;
  };

  await wait(2000);
  return {
    count: appliances.length,
    shown: await perMessage('remainingTimeMM', [50, 40]),
    hidden: await perMessage('spinSpeed', [800, 1200]),
  };
}
