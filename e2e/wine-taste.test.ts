/*
 * Two journeys in a wine cellar: one answers the taste survey and drinks a suggested bottle, the
 * other puts a wine of the history on the wishlist and filters the list. Both make requests fail
 * on purpose, and lift the failure before the step that has to succeed. The small helpers at the
 * top of the first one pick the last visible match, since a text or test id may occur more than
 * once.
 */
import { expect } from 'vitest';
import { endFaults } from '../cloud/test/controlOf';
import { enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('WC');

journey('the taste survey is answered, and wines are suggested, also for a dish', async ({ page, served, control }) => {
  const shown = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).last();
  const card = (name: string) => page.getByTestId(name).filter({ visible: true }).last();
  const next = () => card('next').click();
  await enterHome(page, served);
  await page.getByTestId(`appliance-${await findAppliance(control, served.email, 'WC')}`).click();
  await shown('Explore').click();
  await card('wc-invitation').click();
  await card('I know wine').click();
  await card('start-survey').click();

  await card('Red wine').click();
  await next();
  // Back leads to the question before, where the answer still stands.
  await shown('Where should it come from?').waitFor();
  await page.goBack();
  await shown('Which wines do you like?').waitFor();
  // Goes on without choosing again, which works because the answer was kept.
  await next();
  await card('Italy').click();
  await next();
  await shown('What do you like to eat with it?').waitFor();
  await card('Beef').click();

  // If the request fails, the app must not say that the answer was saved. The one before may still be on its way.
  await control('faults', { path: 'preferences', isChange: true, status: 500, times: 9 });
  await next();
  await shown('That didn’t work').waitFor();
  // Has to come before the new attempt, which would otherwise meet one of the failures that are
  // left.
  await endFaults(served.cloud);
  await shown('Try again').click();
  await card('suggested-wines').click();
  await card('suggested-Chianti Classico Riserva').waitFor();
  await page.goBack();
  await card('done').click();
  await shown('Your taste profile is complete').waitFor();
  await shown('Continue').click();

  await shown('Features').click();
  await shown('Inspire me').click();
  await card('Game').click();
  // The text ends with the number of bottles, which goes from 2 to 1 when one is drunk.
  const bottles = page.getByRole('dialog').getByText(/^Red wine · Cascina Tre Noci · /);
  await expect.poll(() => bottles.textContent()).toContain('2 bottles');
  await card('drink-Barolo').click();
  await expect.poll(() => bottles.textContent()).toContain('1 bottle');
});

journey('a wine of the history is added to the wishlist and filtered', async ({ page, served, control }) => {
  // A limit of three digits marks the request for the whole history: `limit=100` matches,
  // `limit=20` doesn't. Shorter requests go through, so the list still has a beginning to show.
  const wholeHistory = /history\?.*limit=\d{3}/;
  await page.route(wholeHistory, (route) => route.fulfill({ status: 500 }));
  await enterHome(page, served);
  await page.getByTestId(`appliance-${await findAppliance(control, served.email, 'WC')}`).click();
  await page.getByTestId('MORE').click();
  await page.getByText('Wine history').click();
  const cards = page.getByTestId(/^event-/).filter({ visible: true });
  const prosecco = cards.filter({ hasText: 'Prosecco Superiore' }).first();
  await prosecco.getByRole('button', { name: /^More for/ }).click();
  await page.getByRole('dialog').getByText('Add to wishlist').click();
  // Opened a second time because the changed entry shows that the wine is on the list now.
  await prosecco.getByRole('button', { name: /^More for/ }).click();
  await page.getByRole('dialog').getByText('Remove from wishlist').waitFor();
  // Closes the menu, which would cover the filter.
  await page.keyboard.press('Escape');

  await page.getByTestId('filter-history').click();
  await page.getByRole('checkbox', { name: 'Rosé wine' }).click();
  await page.getByTestId('apply-filters').click();
  await cards.filter({ hasText: 'Rosado' }).first().waitFor();
  // `count` doesn't wait, so the filtered list must be in view first, which the line before makes
  // sure of.
  expect(await cards.filter({ hasText: 'Prosecco' }).count()).toBe(0);
  // There may be more of them.
  await page.getByTestId('load-whole').last().waitFor();
  // From here on the whole history can load, and the button that asks for it has to vanish.
  await page.unroute(wholeHistory);
  await page.getByTestId('load-whole').last().click();
  await expect.poll(() => page.getByTestId('load-whole').filter({ visible: true }).count()).toBe(0);
});
