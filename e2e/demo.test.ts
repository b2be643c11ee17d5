/*
 * Plays through the demo mode while requests to the cloud are aborted and MQTT sockets are closed,
 * so what the app shows can't come from there. The journey starts a program, pauses and resumes it
 * on a faked clock and lets it finish. Two reloads then check that the demo is kept until it is
 * left, and that leaving it is kept too.
 */
import { expect } from 'vitest';
import { journey, startCard } from './journey';

journey(
  'the demo runs a program offline, continues after a reload, and then ends completely',
  async ({ page, served }) => {
    // Must come before the page loads, so that the app's timers run on the clock that runFor
    // advances.
    await page.clock.install();
    await page.goto('/');
    await page.getByTestId('EMAIL_FIELD').waitFor();
    await page.route(`${served.cloud}/**`, (route) => route.abort());
    await page.routeWebSocket(/mqtt/, (socket) => socket.close());

    await page.getByText('Try the demo').click();
    await page.getByText('Washer-dryer Tresk').click();
    await startCard(page);
    const phase = page.getByTestId('phase');
    // Time goes on by itself too, a minute each second.
    const minutesLeft = async () => Number.parseInt(await page.getByTestId('figure').innerText(), 10);
    await expect.poll(minutesLeft).toBeGreaterThan(4);
    const atFirst = await minutesLeft();
    await page.clock.runFor(4000);
    await expect.poll(minutesLeft).toBeLessThanOrEqual(atFirst - 4);

    await page.getByTestId('pauseProgram').click();
    await phase.getByText('Paused').waitFor();
    const whilePaused = await minutesLeft();
    await page.clock.runFor(4000);
    expect(await minutesLeft()).toBe(whilePaused);
    const progress = page.getByTestId('RemainingTime').getByRole('progressbar');
    // With 6 minutes left the bar must read 100 - 60 = 40.
    expect(await progress.getAttribute('aria-valuenow')).toBe(String(100 - 10 * whilePaused));
    await page.getByTestId('resumeProgram').click();
    await page.clock.runFor(14_000);
    await phase.getByText('Ready').waitFor();

    await page.reload();
    await page.getByRole('button', { name: 'Leave demo' }).click();
    await page.getByTestId('EMAIL_FIELD').waitFor();
    await page.reload();
    await page.getByTestId('EMAIL_FIELD').waitFor();
  },
);
