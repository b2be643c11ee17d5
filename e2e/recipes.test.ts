/*
 * Takes an oven's recipes from the list to a running program, and checks that a long list of
 * favourites keeps its length. In the first journey a recipe has to survive a visit to another
 * appliance, and a reply without content must not lead to a start. The command is then compared
 * with the values that the recipe showed. The second journey rewrites the app's own search on its
 * way to the cloud to get enough favourites.
 */
import { expect } from 'vitest';
import { connected, enterHome, findAppliance, inHomeWith, journey, visitWasher } from './journey';

inHomeWith('OV', 'WM');

journey(
  'a recipe is found by a filter and started as it was shown; one that fails to load starts nothing',
  async ({ page, served, control }) => {
    // Looks inside the grid, so that the same name elsewhere on the page doesn't count.
    const inGrid = (name: string) => page.getByTestId('recipe-grid').getByText(name, { exact: true });
    await enterHome(page, served);
    await page.getByTestId(`appliance-${await findAppliance(control, served.email, 'OV')}`).click();
    await page.getByTestId('Recipes').click();
    await page.getByTestId('All Recipes').getByRole('link').click();

    await page.getByText('Filters', { exact: true }).click();
    await page.getByText('Cooked with the probe').click();
    await page.getByTestId('apply-filters').click();
    await page.getByText('Filters (1)').waitFor();
    await inGrid('Baked salmon with herbs').click();
    await page.getByRole('tab', { name: 'Ingredients' }).click();
    await page.getByTestId('quantity-plus').click();
    await page.getByText('375 g').waitFor();
    await page.getByRole('tab', { name: 'Steps' }).click();
    // A locator is looked up anew at each use. So the same `step` can show after the visit to the
    // washer that the recipe is open again, at the tab it was left on.
    const step = page.getByText('Bake until the fish flakes.');
    await step.waitFor();
    await connected(control);
    await visitWasher(page, control, await findAppliance(control, served.email, 'WM'));
    await step.waitFor();
    await page.getByRole('button', { name: 'Back' }).last().click();

    // The empty object below arrives with status 200, so the app has to notice by the content that
    // the recipe is unusable. The header lets a page of another origin read the reply; without it
    // the browser would report a failed request instead.
    const chicken = /recipes\/100/;
    await page.route(chicken, (route) => route.fulfill({ json: {}, headers: { 'access-control-allow-origin': '*' } }));
    await inGrid('Roast chicken with lemon').click();
    await page.getByRole('button', { name: 'Try again' }).waitFor();
    // `count` doesn't wait. Before the error is shown, the button could be missing just because
    // the page is still loading.
    expect(await page.getByTestId('start-recipe').count()).toBe(0);
    await page.unroute(chicken);
    await page.getByRole('button', { name: 'Try again' }).click();

    await page.getByTestId('step-program').getByText('190').waitFor();
    const sent = page.waitForRequest(
      (request) => request.method() === 'POST' && request.url().includes('commands/send'),
    );
    await page.getByTestId('start-recipe').click();
    // `toMatchObject` allows further fields in the command. The 190 is the temperature read from
    // the page above, sent as a string.
    expect((await sent).postDataJSON()).toMatchObject({
      recipeId: '100#OV',
      programName: 'PROGRAMS.OV.ROAST_MEAT',
      parameters: { tempSel: '190', prTime: '105', tempSelEmployedProbe1: '80', idEmployedProbe1: '7' },
    });
    await page.getByTestId('running-program').waitFor();

    // The tab was open before.
    await page.getByTestId('Recipes').click();
    await page.getByRole('button', { name: 'Back to the recipe' }).click();
    await page.getByTestId('step-program').getByText('190').waitFor();
  },
);

journey('all favourites are still listed after a look at one', async ({ page, served, control }) => {
  // As if the person liked every recipe.
  await page.route('**/recipes/filtered*', (route) => {
    // Takes `favourite` out of the search and sends on the rest. The cloud then answers with other
    // recipes too, and the app lists them as favourites.
    const { favourite: _, ...search } = route.request().postDataJSON() as { favourite?: boolean };
    return route.continue({ postData: search });
  });
  await enterHome(page, served);
  await page.getByTestId(`appliance-${await findAppliance(control, served.email, 'OV')}`).click();
  await page.getByTestId('Recipes').click();
  await page.getByTestId('GoToFavourite').click();
  const heading = page.getByText(/^Your favourites/);
  await heading.getByText('(20)').waitFor();
  // The wheel turns what lies under the pointer, so the pointer has to be on the grid first.
  await page.getByTestId('recipe-grid').hover();
  await page.mouse.wheel(0, 9000);
  await heading.getByText(/\((?!20)/).waitFor();

  await page.getByTestId('recipe-grid').getByText('Meatloaf').click();
  await page.getByRole('tab', { name: 'Ingredients' }).waitFor();
  await page.getByRole('button', { name: 'Back' }).last().click();
  // This wait is meant to fail. If the heading falls back to (20) within 1.5 seconds, the list has
  // been cut to its first part and the expectation below breaks.
  const isCut = heading.getByText('(20)').waitFor({ timeout: 1500 });
  await expect(isCut).rejects.toThrow('Timeout');
});
