/*
 * Runs whole starts through the real notification queue and `popupsUntil`, with questions that
 * append their answers to a list. `begin` starts the questions and returns the means to act as the
 * person: wait for a popup, agree, close it or leave the page. The result is either the list of
 * answers or CANCEL. Time is moved by setting the faked date, while real timers keep running.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import type { AppDispatch } from '@/app/core/storeHandle';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { NotificationQueue } from '@/notifications/NotificationQueue';
import { notificationsOf } from '@/notifications/useNotification';
import { askInTurn, CANCEL, type StartQuestion } from './askInTurn';
import { popupsUntil } from './popupsUntil';

const { DW_ACTIVATE_OPEN_DOOR: DOOR, PROGRAM_CYCLE_DETAIL_IMMERSIVE_MISSING_SALT: SALT } = NotificationIds.WASH_ID;

/** A question with a popup, which records the answer in the start. */
const question =
  (id: typeof DOOR | typeof SALT): StartQuestion<string[]> =>
  async (start, { popup }) => {
    // The popup can also end without either button, as 'closed' or 'hidden'.
    const answer = await popup<'yes' | 'no'>((say) => ({
      id,
      notificationTypes: 'immersivePopup',
      props: { onPressPrimaryButton: () => say('yes'), completeImmersivePopup: () => say('no') },
    }));
    // 'hidden' isn't a refusal: it is appended like a 'yes', and the start goes on.
    return answer === 'no' || answer === 'closed' ? CANCEL : [...start, answer];
  };

function begin(questions = [question(SALT), question(DOOR)], hidden?: string) {
  // The queue asks this function whether a popup may be shown; false for the `hidden` id makes it
  // skip that one.
  const queue = new NotificationQueue(async (id) => id !== hidden);
  const page = new AbortController();
  const asking = {
    macAddress: 'a',
    dispatch: vi.fn<AppDispatch>(),
    // The questions in these tests don't read the state, so an empty one will do.
    getState: () => ({}),
    popup: popupsUntil(page.signal, notificationsOf(queue, [])),
    tellReason: vi.fn<() => void>(),
  };
  const onScreen = (id: string) =>
    vi.waitFor(() => {
      // Polls until the expected popup is the only one queued. A second one beside it would mean
      // that two questions were asked at once, and the wait would fail.
      const [notice, ...others] = queue.getQueued();
      if (notice?.kind !== 'immersivePopup' || notice.id !== id || others.length > 0)
        throw new Error('Not alone there');
      return notice.props;
    });
  const close = () => queue.remove(() => true);
  /** Like the popup, whose main button also completes it. */
  const agree = async (id: string) => {
    const { onPressPrimaryButton, completeImmersivePopup } = await onScreen(id);
    // The order matters: 'yes' is given first and the completion then says 'no', so a start that
    // goes on proves that the first answer counts.
    onPressPrimaryButton?.(false);
    completeImmersivePopup?.();
    close();
  };
  const { tellReason } = asking;
  // The start begins as an empty list, so the result holds exactly the answers in the order of the
  // questions.
  return { result: askInTurn(questions, [], asking, page.signal), queue, page, onScreen, agree, close, tellReason };
}

test('the questions come one after another, and the first answer to each counts', async () => {
  const { result, agree } = begin();
  await agree(SALT);
  await agree(DOOR);
  expect(await result).toEqual(['yes', 'yes']);
});

test('a popup that the person has hidden permanently is skipped', async () => {
  const { result, agree } = begin(undefined, SALT);
  await agree(DOOR);
  expect(await result).toEqual(['hidden', 'yes']);
});

test.each<[string, (road: ReturnType<typeof begin>) => void]>([
  ['the popup is taken away', ({ close }) => close()],
  ['the person leaves the page', ({ page }) => page.abort()],
])('nothing starts and nothing more is asked when %s', async (_, interrupt) => {
  const road = begin();
  // The interruption must come while the first question is open; before that there would be no
  // popup to take away.
  await road.onScreen(SALT);
  interrupt(road);
  expect(await road.result).toBe(CANCEL);
  expect([SALT, DOOR].filter((id) => road.queue.isPushed(id))).toEqual([]);
});

test('a question that is answered the next morning starts nothing, and says so', async () => {
  // Timers stay real because `onScreen` polls with them.
  vi.useFakeTimers({ toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  const { result, onScreen, agree, tellReason } = begin([question(SALT)]);
  await onScreen(SALT);
  // Nine hours pass between the popup's appearance and the answer, so even a clear 'yes' comes too
  // late.
  vi.setSystemTime(Date.now() + 9 * 3_600_000);
  await agree(SALT);
  expect(await result).toBe(CANCEL);
  expect(tellReason).toHaveBeenCalledOnce();
});

/** A question that only waits, for example for news of the appliance. */
const wait =
  (seconds: number): StartQuestion<string[]> =>
  (start) => {
    // Moves the clock without waiting. A negative number puts it back.
    vi.setSystemTime(Date.now() + seconds * 1000);
    return start;
  };

// Waits add up until the person answers: 15 + 10 + 2 = 27 seconds are within the 30 allowed. Two
// waits of 25 pass only if a real answer between them starts the count again; with a hidden
// question they make 50 and the start is cancelled.
test.each<[string, questions: StartQuestion<string[]>[], isStarted: boolean]>([
  ['all waits take long', [wait(15), wait(10), wait(2)], true],
  ['a question is read for minutes between two waits', [wait(25), question(DOOR), wait(25)], true],
  [
    'a hidden question, which nobody has answered, comes between two waits',
    [wait(25), question(SALT), wait(25)],
    false,
  ],
  ['the phone sleeps before a question', [wait(2400), question(DOOR)], false],
  ['the phone sleeps, and its clock is put back', [wait(-2400)], false],
])('a start counts only for a while after the last press: %s', async (_, questions, isStarted) => {
  vi.useFakeTimers({ toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  const { result, onScreen, agree, tellReason } = begin(questions, SALT);
  // Reading takes ten minutes, far more than the limit, but ends in a press and so must not count.
  const readForMinutes = onScreen(DOOR).then(() => {
    vi.setSystemTime(Date.now() + 600_000);
    return agree(DOOR);
  });
  // In the cases without the door question its popup never appears and `onScreen` fails in the
  // end. The race lets the result win, and also takes up that late rejection so that it isn't
  // reported as unhandled.
  await Promise.race([result, readForMinutes]);
  expect((await result) !== CANCEL).toBe(isStarted);
  expect(tellReason).toHaveBeenCalledTimes(isStarted ? 0 : 1);
});

test('an error in a question prevents the start', async () => {
  // The rejection must end as CANCEL; if it were passed on, this await would throw.
  expect(await begin([() => Promise.reject(new Error('no forecast'))]).result).toBe(CANCEL);
});
