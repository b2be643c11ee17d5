import { median } from './median.mjs';

const SLOWER_BY = 4;
const TIMES = 10;
const EVERY_MS = 100;

const FLOOD = { seconds: 4, perSecond: 500, ticksPerSecond: 20, ticksPerMark: 10 };

const wait = (ms) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * Returns a function that repeats an action and tells how long it keeps the main thread busy each time. That's the
 * thread's own time, whatever else the machine does meanwhile.
 */
async function mainThreadMeter(page) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable');
  const busyMs = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'ThreadTime').value * 1000;
  };
  const busyWhile = async (act) => {
    const before = await busyMs();
    await Promise.all([act(), wait(EVERY_MS)]);
    return (await busyMs()) - before;
  };
  // The median, since what the page does by itself, such as drawing the next minute, falls into some of the spans.
  return async (act) => {
    const spans = [];
    for (let index = 0; index < TIMES; index += 1) spans.push(await busyWhile(() => act(index)));
    return median(spans);
  };
}

/** Waits until the page has done the work after its opening. */
async function untilIdle(page) {
  const measure = await mainThreadMeter(page);
  for (let tries = 0, quiet = 0; tries < 60 && quiet < 4; tries += 1) {
    quiet = (await measure(() => {})) < 3 ? quiet + 1 : 0;
  }
}

/** The appliances of an open home, a running one with a visible card, and a function that makes them send messages. */
async function homeOf(page, cloud, email) {
  const appliances = await (await fetch(`${cloud}/control/appliances?email=${email}`)).json();
  const cards = await page
    .locator('[data-testid^="appliance-"]')
    .evaluateAll((all) => all.map((c) => c.dataset.testid));
  const running = appliances.find(({ program, macAddress }) => program && cards.includes(`appliance-${macAddress}`));
  const report = ({ macAddress }, values) =>
    fetch(`${cloud}/control/appliances/${macAddress}/status`, { method: 'POST', body: JSON.stringify(values) });
  return { appliances, running, card: page.getByTestId(`appliance-${running.macAddress}`), report };
}

/**
 * An open home that receives status messages. `measureShown` tells the cost of one that changes a card, `measureHidden`
 * of one that changes nothing visible.
 */
export async function receiveStatus(page, cloud, email) {
  const { appliances, running, card, report } = await homeOf(page, cloud, email);
  const measure = await mainThreadMeter(page);
  const changing = (parameter, values) => () =>
    measure((index) => report(running, { [parameter]: values[index % values.length] }));
  await untilIdle(page);
  return {
    count: appliances.length,
    measureShown: changing('remainingTimeMM', [50, 40]),
    measureHidden: changing('totalWaterUsed', [31, 32]),
    async openDashboard() {
      await card.click();
      await untilIdle(page);
    },
    close: () => page.close(),
  };
}

/**
 * Returns a function that makes all appliances of an open home send messages continuously, and tells the home's delay
 * in milliseconds. One of them counts its minutes up, and the page records when its card shows each value. By twos,
 * since the cloud itself may count one down meanwhile.
 */
export async function prepareFlood(page, cloud, email) {
  const { appliances, running, card, report } = await homeOf(page, cloud, email);
  const others = appliances.filter((appliance) => appliance !== running);
  await untilIdle(page);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER_BY });
  await card.evaluate((element) => {
    globalThis.shownMarks = [];
    const note = () => {
      const minutes = Number(/(\d+)\D*$/.exec(element.textContent)?.[1]);
      globalThis.shownMarks.push([Math.ceil(minutes / 2), Date.now()]);
    };
    new MutationObserver(note).observe(element, { subtree: true, childList: true, characterData: true });
  });

  const { seconds, perSecond, ticksPerSecond, ticksPerMark } = FLOOD;
  const perTick = perSecond / ticksPerSecond;
  return async () => {
    await page.evaluate(() => (globalThis.shownMarks = []));
    const marks = [];
    const requests = [];
    const begun = Date.now();
    for (let tick = 0; tick <= seconds * ticksPerSecond; tick += 1) {
      await wait(Math.max(0, begun + (tick * 1000) / ticksPerSecond - Date.now()));
      for (let sent = tick * perTick; sent < (tick + 1) * perTick; sent += 1)
        requests.push(report(others[sent % others.length], { remainingTimeMM: 1 + (sent % 59) }));
      if (tick % ticksPerMark !== 0) continue;
      await report(running, { remainingTimeHH: 0, remainingTimeMM: 2 * (marks.length + 1) });
      marks.push(Date.now());
    }
    await Promise.all(requests);

    await page.waitForFunction((last) => globalThis.shownMarks.some(([number]) => number === last), marks.length, {
      timeout: 120_000,
    });
    const shown = await page.evaluate(() => globalThis.shownMarks);
    // A page that is behind may skip a mark: then the next shown one counts.
    const shownAt = (mark) => shown.find(([number, at]) => number > mark && at >= marks[number - 1] - 100)?.[1];
    return Math.max(...marks.map((sentAt, mark) => shownAt(mark) - sentAt));
  };
}
