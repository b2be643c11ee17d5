import { median } from './median.mjs';

const SLOWER_BY = 4;
const TIMES = 40;
const EVERY_MS = 100;

const FLOOD = { seconds: 20, perSecond: 500, ticksPerSecond: 20, ticksPerMark: 10 };

const wait = (ms) => new Promise((resolve) => setTimeout(resolve, ms));

async function slowDown(page) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER_BY });
  return devtools;
}

/** Returns a function that repeats an action and measures how long it blocks the main thread each time. */
async function mainThreadMeter(page) {
  const devtools = await slowDown(page);
  await devtools.send('Performance.enable');
  const busyMs = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration').value * 1000;
  };
  const busyWithin = async (ms) => {
    const before = await busyMs();
    await wait(ms);
    return (await busyMs()) - before;
  };
  // Waits until the page is idle, so that the work after its opening isn't counted.
  for (let tries = 0, quiet = 0; tries < 120 && quiet < 4; tries += 1) {
    quiet = (await busyWithin(1000)) < 60 ? quiet + 1 : 0;
  }

  // The median, since what the page does by itself, such as drawing the next minute, falls into some of the spans.
  const busyWhile = async (act) => {
    const spans = [];
    for (let index = 0; index < TIMES; index += 1) {
      const before = await busyMs();
      await Promise.all([act(index), wait(EVERY_MS)]);
      spans.push((await busyMs()) - before);
    }
    return median(spans);
  };
  return async (act) => {
    const whenIdle = await busyWhile(() => {});
    return (await busyWhile(act)) - whenIdle;
  };
}

/** The baseline: the cost of changing a single text on an otherwise empty page. */
export async function measureTextChanges(page) {
  await page.setContent('<p>0</p>');
  const measure = await mainThreadMeter(page);
  return measure((index) => page.evaluate((text) => (document.querySelector('p').textContent = text), String(index)));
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

/** The cost of a status message: of one that changes a card, and of one that changes nothing visible. */
export async function measureStatusMessages(page, cloud, email) {
  const { appliances, running, card, report } = await homeOf(page, cloud, email);
  const changing = (parameter, values) => (index) => report(running, { [parameter]: values[index % 2] });
  const unseen = changing('totalWaterUsed', [31, 32]);

  const onHome = await mainThreadMeter(page);
  const shown = await onHome(changing('remainingTimeMM', [50, 40]));
  const hidden = await onHome(unseen);
  await card.click();
  const onDashboard = await mainThreadMeter(page);
  return { count: appliances.length, shown, hidden, hiddenOnDashboard: await onDashboard(unseen) };
}

/**
 * The delay of the home in milliseconds while all its appliances send messages continuously. One of them counts its
 * minutes up, and the page records when its card shows each value.
 */
export async function measureFlood(page, cloud, email) {
  const { appliances, running, card, report } = await homeOf(page, cloud, email);
  const others = appliances.filter((appliance) => appliance !== running);
  await mainThreadMeter(page);
  await card.evaluate((element) => {
    globalThis.shownMinutes = [];
    const note = () => globalThis.shownMinutes.push([Number(/(\d+)\D*$/.exec(element.textContent)?.[1]), Date.now()]);
    new MutationObserver(note).observe(element, { subtree: true, childList: true, characterData: true });
  });

  const { seconds, perSecond, ticksPerSecond, ticksPerMark } = FLOOD;
  const perTick = perSecond / ticksPerSecond;
  const marks = [];
  const requests = [];
  const begun = Date.now();
  for (let tick = 0; tick <= seconds * ticksPerSecond; tick += 1) {
    await wait(Math.max(0, begun + (tick * 1000) / ticksPerSecond - Date.now()));
    for (let sent = tick * perTick; sent < (tick + 1) * perTick; sent += 1)
      requests.push(report(others[sent % others.length], { remainingTimeMM: 1 + (sent % 59) }));
    if (tick % ticksPerMark !== 0) continue;
    await report(running, { remainingTimeHH: 0, remainingTimeMM: marks.length + 1 });
    marks.push(Date.now());
  }
  await Promise.all(requests);

  await page.waitForFunction((last) => globalThis.shownMinutes.some(([minutes]) => minutes === last), marks.length, {
    timeout: 120_000,
  });
  const shown = await page.evaluate(() => globalThis.shownMinutes);
  // A page that is behind may skip a minute: then the next shown one counts.
  const shownAt = (mark) => shown.find(([minutes, at]) => minutes > mark && at >= marks[minutes - 1] - 100)?.[1];
  return Math.max(...marks.map((sentAt, mark) => shownAt(mark) - sentAt));
}
