const SLOWER_BY = 4;
const TIMES = 40;
const EVERY_MS = 100;

const wait = (ms) => new Promise((resolve) => setTimeout(resolve, ms));

/** A function that repeats something and tells how long each time keeps the main thread busy. */
async function mainThreadMeter(page) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable');
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER_BY });
  const busyMs = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration').value * 1000;
  };
  const busyWithin = async (ms) => {
    const before = await busyMs();
    await wait(ms);
    return (await busyMs()) - before;
  };
  // What the page still does after it has opened, with pauses, is none of the messages' cost.
  for (let tries = 0, quiet = 0; tries < 30 && quiet < 4; tries += 1) {
    quiet = (await busyWithin(1000)) < 60 ? quiet + 1 : 0;
  }

  return async (act) => {
    const whenIdle = await busyWithin(TIMES * EVERY_MS);
    const before = await busyMs();
    for (let index = 0; index < TIMES; index += 1) await Promise.all([act(index), wait(EVERY_MS)]);
    return ((await busyMs()) - before - whenIdle) / TIMES;
  };
}

/** The least that a change on a page can cost: one text of a page that has nothing else. */
export async function measureTextChanges(page) {
  await page.setContent('<p>0</p>');
  const measure = await mainThreadMeter(page);
  return measure((index) => page.evaluate((text) => (document.querySelector('p').textContent = text), String(index)));
}

/** What a status message costs on an open home: one that changes a card, and one that changes nothing on the page. */
export async function measureStatusMessages(page, cloud, email) {
  const appliances = await (await fetch(`${cloud}/control/appliances?email=${email}`)).json();
  const cards = await page
    .locator('[data-testid^="appliance-"]')
    .evaluateAll((all) => all.map((c) => c.dataset.testid));
  const running = appliances.find(({ program, macAddress }) => program && cards.includes(`appliance-${macAddress}`));
  const report = (parameter, values) => (index) =>
    fetch(`${cloud}/control/appliances/${running.macAddress}/status`, {
      method: 'POST',
      body: JSON.stringify({ [parameter]: values[index % 2] }),
    });

  const measure = await mainThreadMeter(page);
  return {
    count: appliances.length,
    shown: await measure(report('remainingTimeMM', [50, 40])),
    hidden: await measure(report('spinSpeed', [800, 1200])),
  };
}
