/*
 * Opens the app by its address to see which screen a link leads to. Links are tried before the
 * sign-in, after it and from the demo, and the headings matched by home and dashboard tell where
 * the app ended up. Links with unknown targets or without the data their screen needs have to end
 * on the home screen.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('WD');

async function signIn(page: Page, { email, password }: { email: string; password: string }) {
  await page.getByTestId('EMAIL_FIELD').fill(email);
  await page.getByTestId('PASSWORD_FIELD').fill(password);
  await page.keyboard.press('Enter');
}

const home = (page: Page) => page.getByRole('heading', { name: 'My appliances' });
const dashboard = (page: Page) => page.getByRole('heading', { name: 'Washer-dryer' });

journey(
  'a link from outside leads to its appliance, after the sign-in too, and only once',
  async ({ page, served }) => {
    await page.goto('/ApplianceDashboard?applianceType=WD');
    await signIn(page, served);
    await dashboard(page).waitFor();
    // The address goes back to the root once the link has been followed. That's why the reload
    // below opens the home and not the appliance again.
    expect(new URL(page.url()).pathname).toBe('/');

    await page.reload();
    await home(page).waitFor();
    await page.goto('/ApplianceDashboard?applianceType=WD');
    await dashboard(page).waitFor();
    await page.getByTestId('back').click();
    await home(page).waitFor();

    // None of these may open a screen. "constructor" is a name that plain objects inherit, so a
    // careless lookup would find it, and the browser itself shortens "Profile/../MqttTest" to
    // "MqttTest".
    for (const hostile of [
      'ApplianceDashboardWithTab?macAddress=02-ff-ff-ff-ff-ff',
      'Ciam?reason=sessionEnded',
      'constructor',
      'Profile/../MqttTest',
      'page?next=javascript://MqttTest',
    ]) {
      await page.goto(`/${hostile}`);
      await page.locator('[data-testid^="appliance-"]').first().waitFor();
      // isVisible answers at once, so a screen that opens a little late gets time to appear first.
      await page.waitForTimeout(300);
      expect(await home(page).isVisible(), hostile).toBe(true);
      expect(await page.getByTestId('back').isVisible(), hostile).toBe(false);
    }
  },
);

journey('a screen that lacks its required data opens the home screen', async ({ page, served, control }) => {
  await enterHome(page, served);
  const washer = await findAppliance(control, served.email, 'WD');
  // With a known address the same screen does open, so its failure in the list below comes from
  // the missing data.
  await page.goto(`/ApplianceInfo?macAddress=${washer}`);
  await page.getByTestId('reach').waitFor();

  for (const link of [
    'ApplianceInfo',
    'GroupPage',
    'AirConditionerGroupCreation?isGroupDetail=true',
    'ProgramCycleDetails',
    `ProgramDetailTresk?macAddress=${washer}&selectedCommandValues=text`,
    'FullScreenPopUp?renderData=text',
  ]) {
    await page.goto(`/${link}`);
    // Being attached is enough here, as the button may be covered by the screen that the link
    // opens.
    await page.getByTestId('user-profile-button').waitFor({ state: 'attached' });
    // The link opens above the home, which therefore shows for a moment in any case.
    await page.waitForTimeout(1000);
    await expect.poll(() => home(page).isVisible(), { message: link }).toBe(true);
  }
});

journey('a link that needs an account waits for the sign-in, also in the demo', async ({ page, served }) => {
  await page.goto('/');
  await page.getByTestId('TRY_DEMO_BTN').click();
  await home(page).waitFor();
  await page.goto('/AlexaAuthConfirmationView?client_id=a&redirect_uri=https%3A%2F%2Flayla.kuv.example%2Fr&state=1');
  await page.getByText('This link needs your own account').waitFor();
  await page.getByRole('button', { name: 'Leave demo' }).last().click();
  // The link was opened in the demo. It isn't repeated after the sign-in, so the app has to have
  // kept it.
  await signIn(page, served);
  await page.getByText('Link Alexa with Kuv?').waitFor();

  await page.goto('/ArticleDetail?idArticle=110');
  await page.getByRole('button', { name: 'Add to favourites' }).waitFor();
});
