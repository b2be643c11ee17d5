/*
 * Works the app's controls by keyboard, to show that Tab reaches them, that Enter or Space presses
 * them, and that focus moves on sensibly. `press` does the walking: it tabs until `focused`
 * reports the wanted control, then sends a key. The first test also has pages checked for
 * accessibility on its way through a whole wash. The others follow the focus to the heading of
 * each new step, and make sure that a held key counts once.
 */
import type { Page } from 'playwright';
import { addAxe, expectAccessible } from './expectAccessible';
import { enterHome, findAppliance, journey, pressAway } from './journey';

/** What a page shows may still be loading: until then the same controls come again. */
const LONGEST_SEARCH_MS = 15_000;

const focused = (page: Page) =>
  page.evaluate(() => {
    const { activeElement } = document;
    return [
      activeElement?.getAttribute('data-testid'),
      activeElement?.getAttribute('aria-label') ?? activeElement?.textContent,
    ];
  });

/** Goes to a control by its test id, its label or the beginning of its text, and presses it. */
async function press(page: Page, name: string | RegExp, key = 'Enter') {
  // Tab goes round the page repeatedly, so a set keeps each label once for the error message.
  const passed = new Set<unknown>();
  for (const end = Date.now() + LONGEST_SEARCH_MS; Date.now() < end;) {
    // Tab comes before the first look, so a control that already has the focus is only found after
    // a full round.
    await page.keyboard.press('Tab');
    const [id, label] = await focused(page);
    // A string has to equal the test id or begin the label: "Mixed" also finds a card whose text
    // goes on after its name. A pattern is tested on the label alone, so `/^Food$/` rejects
    // anything longer.
    const isIt = typeof name === 'string' ? id === name || label?.startsWith(name) : name.test(label ?? '');
    if (isIt) return page.keyboard.press(key);
    passed.add(label);
  }
  throw new Error(`Tab never reaches ${name}, but: ${[...passed].join(' | ')}`);
}

journey(
  'a wash is started and stopped by keyboard alone, on pages that everybody can use',
  async ({ page, served, control }) => {
    const washer = await findAppliance(control, served.email, 'WD');
    const refrigerator = await findAppliance(control, served.email, 'REF');
    await addAxe(page);
    await page.goto('/');
    await expectAccessible(page, 'Welcome');
    // In an empty field, Home does nothing, so this only moves the focus there. Enter could submit
    // the form.
    await press(page, 'EMAIL_FIELD', 'Home');
    await page.keyboard.type(served.email);
    await press(page, 'PASSWORD_FIELD', 'Home');
    await page.keyboard.type(served.password);
    await page.keyboard.press('Enter');
    await expectAccessible(page, 'My appliances');

    await press(page, 'user-profile-button');
    await expectAccessible(page, 'Profile');
    await press(page, 'Settings');
    await expectAccessible(page, 'Settings');
    // Two steps back: from the settings to the profile, and from there to the appliances.
    for (const _ of [1, 2])
      await pressAway(page.getByRole('button', { name: 'Back', exact: true }), () => press(page, 'Back'));
    await press(page, `appliance-${washer}`);
    await expectAccessible(page, 'Washer-dryer');
    await press(page, 'Programs');
    await press(page, 'Close');
    await expectAccessible(page, 'Programs');
    await press(page, 'Mixed');
    await expectAccessible(page, 'Mixed');
    await press(page, 'Start');
    const button = page.getByTestId(/^answer-(goOn|start)$/);
    // The number of questions before a start isn't fixed. Each round reads which answer is offered
    // now and gives it, until that was the start itself: "goOn", "goOn", "start" takes three
    // rounds.
    for (let answer = ''; answer !== 'answer-start';) {
      answer = (await button.getAttribute('data-testid'))!;
      await pressAway(button, () => press(page, answer));
    }
    await page.getByTestId('stopProgram').waitFor();
    await press(page, 'stopProgram');
    await press(page, 'confirm-stop');
    await page.getByTestId('phase').getByText('Ready', { exact: true }).waitFor();

    await press(page, 'Back');
    await press(page, `appliance-${refrigerator}`);
    await press(page, 'walkthrough-skip');
    await expectAccessible(page, 'Kühlschrank');
    await press(page, /^Food$/);
    await expectAccessible(page, page.getByTestId('inventory-item'));
    await press(page, /^More$/);
    await expectAccessible(page, page.getByText('Maintenance', { exact: true }));
  },
);

journey('the next step of a page is read out, as the button that led there is gone', async ({ page, served }) => {
  await enterHome(page, served);
  await press(page, 'AddApplianceBtn');
  await press(page, 'type-WM');
  // Matches a heading only while it has the focus. It's looked up anew at each use, so below it
  // stands for the next step's heading, whose text must differ from the first.
  const heading = page.locator('h1:focus');
  const first = (await heading.textContent())!;
  await press(page, 'next-slide');
  await heading.filter({ hasNotText: first }).waitFor();
});

journey('links are pressed by Enter, and a held key presses once', async ({ page }) => {
  const isFocused = (title: string) => page.locator('h1:focus').getByText(title).waitFor();
  const hold = async (name: string, key: string) => {
    await press(page, name, 'Home');
    // A second `down` without an `up` is sent as the repetition of a held key. If it counted too,
    // two presses would cancel each other out: the password would be hidden again and the box
    // unticked.
    for (const _ of [1, 2]) await page.keyboard.down(key);
    await page.keyboard.up(key);
  };
  await page.goto('/');
  await press(page, 'Create an account');
  await isFocused('Welcome');
  await press(page, 'Continue');
  await isFocused('One account for your whole home');
  await press(page, 'Continue');

  await hold('EYE_BTN', 'Enter');
  await page.getByRole('button', { name: 'Hide password' }).waitFor();
  await hold('I accept the terms', ' ');
  await page.getByRole('checkbox', { name: 'I accept the terms', checked: true }).waitFor();
});
