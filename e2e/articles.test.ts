/*
 * Finds articles in the home's discover area, by favourites and by topic, and in the Explore tab
 * of a wine cellar. Both tests narrow a list to favourites and check what is left. The first then
 * swaps that filter for a topic and goes on to an article with a question about the electricity
 * tariff. The second changes to another cellar, whose list must not inherit the filter.
 */
import { expect } from 'vitest';
import { enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('WC');

journey('an article is found among the favourites, and an old habit by its topic', async ({ page, served }) => {
  const shown = (text: string) => page.getByText(text).filter({ visible: true }).last();
  // Without `exact`, a name would also match longer ones that contain it.
  const button = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
  // Habits come one at a time, so that the older ones are on later pages.
  await page.route('**/behavioral/**', (route) =>
    route.continue({
      url: route
        .request()
        .url()
        .replace(/pageSize=\d+/, 'pageSize=1'),
    }),
  );
  await enterHome(page, served);
  await page.getByTestId('discover-button').click();

  await shown('Three dinners from one baking tray').click();
  await shown('For four people').waitFor();
  await button('Add to favourites').click();
  // The changed label shows that the favourite has been taken, before the page is left.
  await button('Remove from favourites').waitFor();
  await button('Back').click();

  await shown('All articles and your favourites').click();
  await shown('Good habits').waitFor();
  await button('Filter').click();
  await shown('Favourites only').click();
  await page.getByTestId('apply-filters').click();
  await shown('Show all').waitFor();
  const list = page.getByRole('button').filter({ visible: true });
  // The favourite has to appear first. Only then does the missing "Wash less often" show that the
  // filter works, and not that the list is still empty.
  await expect.poll(() => list.filter({ hasText: 'Three dinners' }).count()).toBeGreaterThan(0);
  expect(await list.filter({ hasText: 'Wash less often' }).count()).toBe(0);

  await button('Filter').click();
  // Pressing the choice again clears it, so that the topic alone narrows the list.
  await shown('Favourites only').click();
  await shown('Food storage').click();
  await page.getByTestId('apply-filters').click();
  await shown('One evening a week for leftovers').waitFor();
  await button('Back').click();

  await shown('Wash when the sun shines').click();
  await page.getByTestId('StartBtn').click();
  await shown('Octopus').click();
  await shown('Half price at night').waitFor();
  await button('Back').click();
  await shown('See your offers').waitFor();
});

journey('articles narrowed for one cellar are whole again for the next', async ({ page, served, control }) => {
  const shown = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).last();
  await enterHome(page, served);
  await page.getByTestId(`appliance-${await findAppliance(control, served.email, 'WC')}`).click();
  await shown('Explore').click();
  await page.getByRole('button', { name: 'Filter' }).filter({ visible: true }).click();
  await shown('Favourites only').click();
  await page.getByTestId('apply-filters').click();
  // No favourite fits this cellar, so the empty list proves that the filter is in force before the
  // change.
  await shown('No favourites here yet').waitFor();

  await page.getByTestId('change-appliance').click();
  await page.getByRole('radio', { name: /^Wines at the cottage/ }).click();
  // Until this heading is there, "Explore" could still be pressed on the first cellar's dashboard.
  await page.getByRole('heading', { name: 'Wines at the cottage' }).waitFor();
  await shown('Explore').click();
  // The articles have to be back although nobody has cleared the filter.
  await shown('Worth reading').waitFor();
});
