import { journey, startCard } from './journey';

journey(
  'the demo runs a program offline, continues after a reload, and then ends completely',
  async ({ page, served }) => {
    await page.clock.install();
    await page.goto('/');
    await page.getByTestId('EMAIL_FIELD').waitFor();
    await page.route(`${served.cloud}/**`, (route) => route.abort());
    await page.routeWebSocket(/mqtt/, (socket) => socket.close());

    await page.getByText('Try the demo').click();
    await page.getByText('Washer-dryer Tresk').click();
    await startCard(page);
    const phase = page.getByTestId('phase');
    const timeLeft = page.getByTestId('figure');
    await timeLeft.getByText('10m').waitFor();
    await page.clock.runFor(4000);
    await timeLeft.getByText('6m').waitFor({ timeout: 900 });

    await page.getByTestId('pauseProgram').click();
    await phase.getByText('Paused').waitFor();
    await page.clock.runFor(4000);
    await timeLeft.getByText('6m').waitFor({ timeout: 900 });
    await page.getByTestId('resumeProgram').click();
    await page.clock.runFor(14_000);
    await phase.getByText('Ready').waitFor();

    await page.reload();
    await page.getByText("You're trying the demo").waitFor();
    await page.getByRole('button', { name: 'Leave demo' }).click();
    await page.getByTestId('EMAIL_FIELD').waitFor();
    await page.reload();
    await page.getByTestId('EMAIL_FIELD').waitFor();
  },
);
