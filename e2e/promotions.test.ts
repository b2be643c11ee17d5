/*
 * Follows promotions from the first sign-in to the voucher, with a wrong code, the ways back, a
 * reload and two links. The steps build on one account: the code redeemed after the reload is what
 * the last link shows again.
 */
import { journey } from './journey';

journey(
  'the first sign-in shows a promotion, which isn’t lost by closing it, and a link another',
  async ({ page, served }) => {
    const button = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
    async function redeem(code: string, answer: string) {
      await page.getByTestId('promo-code').fill(code);
      await button('Redeem').click();
      await page.getByText(answer).waitFor();
    }
    await page.goto('/');
    await page.getByTestId('EMAIL_FIELD').fill('promo@kuv.example');
    await page.getByTestId('PASSWORD_FIELD').fill(served.password);
    await page.keyboard.press('Enter');

    // A wrong code leaves the promotion open, so the other ways through it can be tried next.
    await redeem('WRONG', 'This code isn’t valid');
    await button('Scan your code').click();
    await page.getByText('A welcome gift for you').waitFor({ state: 'hidden' });
    await button('Back').click();
    await button('How it works').click();
    await button('Enter your code').click();
    await page.getByTestId('promo-code').waitFor();
    await page.goBack();
    await button('Enter your code').waitFor();
    // The first Back returned to the promotion's start; this one closes it with nothing redeemed,
    // so it must reappear after the reload.
    await page.goBack();

    await page.reload();
    await redeem('welcome20', 'KUV-7H4Q-92XD');
    await button('Done').click();

    await page.goto('/MyAppliances?campaignSlug=spring&spaceSlug=spring-care');
    await button('Enter your code').click();
    await redeem('CAREKIT', 'A care kit is on its way');
    await button('Done').click();

    // This promotion was redeemed above, so its voucher appears without a code being asked for.
    await page.goto('/MyAppliances?campaignSlug=welcome&spaceSlug=FIRST_LOGIN');
    await page.getByText('KUV-7H4Q-92XD').waitFor();
  },
);
