/*
 * Opens what a home offers, screen by screen, and gathers the errors of the pages instead of
 * stopping at the first. `walkThrough` enters the home, lists its cards and lets two pages take
 * them from one shared iterator, while `walk` visits a card, its tabs and the features on its
 * wheel. A visit counts as good once the text has settled, isn't empty and tells of no failure.
 * The journeys at the end differ in the homes they prepare.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { enterHome, journey, pressAway } from './journey';

/**
 * `partsOf` appends a test id to such a selector. Within `:is(…)` the addition applies to both
 * alternatives; without it, it would narrow just the last one.
 */
const CARD = ':is([data-testid^="appliance-"], [data-testid^="widget-"])';
/** All but "More", which opens a drawer. */
const TAB = '[data-testid="tab-bar"] [role="tab"]:not([data-testid="MORE"])';
const WHEEL = '[data-testid="tab-bar"] [role="button"]';
const FEATURE = '[data-testid^="wheel-"]:not([data-testid="wheel-ground"])';
const BACK = ':is([aria-label="Back"], [aria-label="Close"], :text-is("Back"))';

const FAILED = /This didn.t load|Something went wrong/;
const PATIENCE_MS = 20_000;

/**
 * Plain strings rather than an element, so a part can be found again after the page has changed,
 * and on the other page too.
 */
interface Part {
  /** Its selector. */
  button: string;
  name: string;
}

/** The parts of a kind that are in view. */
const partsOf = (page: Page, kind: string): Promise<Part[]> =>
  page
    .locator(kind)
    .filter({ visible: true })
    .evaluateAll(
      (found, selector) =>
        (found as HTMLElement[]).map((part) => ({
          button: `${selector}[data-testid="${part.dataset.testid}"]`,
          name: part.innerText.split('\n')[0]!,
        })),
      kind,
    );

/**
 * The same selector may match parts that are out of view, and those are passed over.
 */
const firstOf = (page: Page, kind: string) => page.locator(kind).filter({ visible: true }).first();

/** Unlike a touch, this isn't caught by a tip, nor taken for the second of a double tap. */
const press = (page: Page, button: string) => firstOf(page, button).evaluate((found) => (found as HTMLElement).click());

/** The text of the open page or tab, once it stays the same and nothing is loading; undefined if that doesn't happen. */
const settledText = (page: Page) =>
  page.evaluate(async (patience) => {
    // This function runs in the browser and can't reach the constants of the test, hence the
    // helper in here and the patience as an argument.
    const inView = (selector: string) =>
      [...document.querySelectorAll<HTMLElement>(selector)].filter((part) => part.checkVisibility());
    const end = Date.now() + patience;
    // Two equal readings in a row, 50 ms apart, are needed. As `before` starts empty and an empty
    // text is refused, the first reading never suffices.
    for (let before = ''; Date.now() < end;) {
      await new Promise((resolve) => setTimeout(resolve, 50));
      inView('[data-testid="walkthrough-skip"]').forEach((skip) => skip.click());
      // With a tab bar in view, just the element before it is read, which is the open tab.
      // Otherwise the whole body counts.
      const tab = inView('[data-testid="tab-bar"]')[0]?.previousElementSibling as HTMLElement | undefined;
      const text = (tab ?? document.body).innerText.trim();
      const isLoading = inView('[role="progressbar"][aria-label="Loading"]').length > 0;
      if (text && text === before && !isLoading) return text;
      before = text;
    }
    return undefined;
  }, PATIENCE_MS);

/** Opens the cards, their tabs and the features on their wheels, as the menus offer them. Returns what went wrong. */
async function walk(page: Page, cards: Iterable<Part>) {
  const faults: string[] = [];
  // The listeners below read this when an error arrives, so an error is noted under the screen
  // that is open at that moment.
  let place = 'Home';
  const note = (fault: string) => faults.push(`${place}: ${fault.slice(0, 300)}`);
  page.on('pageerror', (error) => note(error.message));
  page.on('console', (message) => message.type() === 'error' && note(`${message.text()} ${message.location().url}`));

  // Looks before it presses, so nothing is closed if the button is in view already. The text has
  // to settle after each step back, or the next look might come too early.
  async function backTo(button: string) {
    while ((await partsOf(page, button)).length === 0) {
      await pressAway(firstOf(page, BACK), () => press(page, BACK));
      await settledText(page);
    }
  }

  // The first button tells how far to go back, and the others are pressed after it: for a feature,
  // the wheel and then the feature on it. `place` changes after the way back, so errors on that
  // way still belong to the screen before.
  async function open(name: string, ...buttons: [first: string, ...string[]]) {
    await backTo(buttons[0]);
    place = name;
    for (const button of buttons) await press(page, button);
    const text = await settledText(page);
    if (!text) note('is empty, or loads without end');
    else if (FAILED.test(text)) note(text);
  }

  for (const card of cards) {
    await open(card.name, card.button);
    const tabs = await partsOf(page, TAB);
    const [wheel] = await partsOf(page, WHEEL);
    // The first tab is skipped, being taken as the one that the card opened with.
    for (const tab of tabs.slice(1)) await open(`${card.name}, ${tab.name}`, tab.button);
    if (!wheel) continue;
    await backTo(wheel.button);
    // The features are in view once the wheel is open, so it is opened here to list them.
    await press(page, wheel.button);
    for (const feature of await partsOf(page, FEATURE)) {
      await open(`${card.name}, ${feature.name}`, wheel.button, feature.button);
    }
  }
  return faults;
}

/** Every home begins with them. */
const WIDGETS = 4;

/**
 * Waits for at least the appliances and the widgets, in the demo 33 + 4 = 37 cards, as a list read
 * too early would leave some out unnoticed.
 */
async function cardsOf(page: Page, appliances: number) {
  await expect.poll(() => page.locator(CARD).count()).toBeGreaterThanOrEqual(appliances + WIDGETS);
  return partsOf(page, CARD);
}

/** Walks through a home on two pages, which share its cards: each page waits half of the time. */
async function walkThrough(page: Page, appliances: number, enter: () => Promise<unknown>) {
  // Set for the context, so that it reaches both pages, and before entering, as it takes effect
  // when a page loads.
  await page.context().addInitScript('KUV_PRINTS_LOG = true');
  await enter();
  // One iterator for both walks: whichever page is ready takes the next card, and none is visited
  // twice. Given the array itself, both pages would walk through all of it.
  const cards = (await cardsOf(page, appliances)).values();
  const other = await page.context().newPage();
  await other.goto('/');
  await cardsOf(other, appliances);
  const faults = await Promise.all([walk(page, cards), walk(other, cards)]);
  expect(faults.flat()).toEqual([]);
}

interface Model {
  id: string;
  applianceTypeName: string;
  connectivity?: string;
}

const hasWifi = ({ connectivity }: Model) => connectivity === 'wifible';
/**
 * `filter` hands over the list that it works on, so both places refer to the models with Wi-Fi. Of
 * the types A, A, B the places 0 and 2 stay, as `findIndex` gives 0, 0 and 2.
 */
const isFirstOfType = ({ applianceTypeName: type }: Model, place: number, models: Model[]) =>
  place === models.findIndex((model) => model.applianceTypeName === type);

const homes: [appliances: string, choose: (models: Model[]) => Model[]][] = [
  ['a model of each family', (models) => models.filter(hasWifi).filter(isFirstOfType)],
  ['each model without Wi-Fi', (models) => models.filter((model) => !hasWifi(model))],
];

journey.for(homes)('every tab and feature of %s opens', async ([, choose], { page, control }) => {
  const person = await control<{ email: string; password: string }>('accounts', { like: 'empty@kuv.example' });
  const models = choose(await control<Model[]>('models'));
  // The id as nickname tells the models apart.
  for (const { id } of models) await control('appliances', { email: person.email, model: id, nickName: id });
  await walkThrough(page, models.length, () => enterHome(page, person));
});

journey('every tab and feature of the demo opens', ({ page }) =>
  walkThrough(page, 33, async () => {
    await page.goto('/');
    await page.getByTestId('TRY_DEMO_BTN').click();
  }),
);
