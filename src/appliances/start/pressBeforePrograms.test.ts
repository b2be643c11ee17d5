import { afterEach, expect, test, vi } from 'vitest';
import { withCloud } from '../../../cloud/test/withCloud';
import type { NotificationRequest } from '@/notifications/model/NotificationRequest';
import type { ApplianceCommands } from '../model/ApplianceCommands';
import { appliancesSlice } from '../state/appliancesSlice';
import { askInTurn, CANCEL } from './askInTurn';

// A few seconds after the home it loads the missing programs by itself: on a busy machine before the last presses.
vi.mock(import('../database/programEpics'), async (original) => {
  // The epic is found by its function name, so renaming it would silently bring it back into these
  // tests.
  const { programEpics } = await original();
  return { programEpics: programEpics.filter(({ name }) => name !== 'bringAllPrograms') };
});

const world = withCloud();
const { actions, selectors } = appliancesSlice;
const getState = () => world.store.getState();

afterEach(() => vi.useRealTimers());

/**
 * Only requests to this path are disturbed; `times` limits how many of them.
 */
const fault = (answer: object) => world.control('faults', { path: 'retrieve-appliance-model-dictionary', ...answer });

/** Presses a start of this type's appliance, whose programs aren't loaded yet. `answer` is given to a popup. */
function press(type: string, answer?: 'load-again') {
  const { macAddress } = world.applianceOf(type);
  expect(selectors.getCommandsOf(getState(), macAddress)).toBeUndefined();
  const page = new AbortController();
  const said: string[] = [];
  // Answers at once instead of showing anything: it presses the primary button if its testID is
  // the wanted answer, and otherwise reports the popup as closed.
  const popup = async <const Answer>(build: (say: (given: Answer) => void) => NotificationRequest) => {
    const given: Answer[] = [];
    const request = build((word) => given.push(word));
    if (request.notificationTypes !== 'immersivePopupV2') throw new Error('Another popup');
    said.push(String(request.props.contents[0]?.title));
    if (request.props.primaryButton?.testID === answer) request.props.primaryButton?.onPress();
    return given[0] ?? 'closed';
  };
  const tellReason = vi.fn<() => void>();
  const asking = { macAddress, getState, dispatch: world.store.dispatch, popup, tellReason };
  // The start is simply the number of programs, which the one question multiplies by 100. A result
  // above 100 therefore proves that at least two programs had been loaded before the build.
  const build = vi.fn<(programs: ApplianceCommands) => number | undefined>(
    ({ startProgram = {} }) => Object.keys(startProgram).length,
  );
  const start = askInTurn<number>([(programs) => programs * 100], build, asking, page.signal);
  return { start, said, page, build, macAddress, tellReason };
}

test('a press before the programs have come is built from them, whoever has asked for them', async () => {
  // The delay keeps the request open while the appliance is made the active one, which may request
  // the same programs.
  await fault({ delayMs: 500, times: 1 });
  const { start, macAddress, said } = press('WD');
  world.store.dispatch(actions.setActiveApplianceId(macAddress));
  expect(await start).toBeGreaterThan(100);
  expect(said).toEqual([]);
});

test('a program that the appliance turns out to lack is told, not started', async () => {
  const { start, build, tellReason } = press('TD');
  // Undefined from the build stands for a start that these programs can't provide.
  build.mockReturnValue(undefined);
  expect(await start).toBe(CANCEL);
  expect(tellReason).toHaveBeenCalledOnce();
});

test('after a failure the person can try again', async () => {
  await fault({ status: 500, times: 2 });
  // The popup's button with this testID is pressed whenever the popup appears, so loading goes on
  // until an attempt succeeds.
  const { start, said } = press('DW', 'load-again');
  expect(await start).toBeGreaterThan(100);
  expect(said).not.toHaveLength(0);
});

test.each<[string, string, (pressed: ReturnType<typeof press>) => void]>([
  ['the person has left the page', 'OV', ({ page }) => page.abort()],
  ['the phone has slept meanwhile', 'MW', () => vi.setSystemTime(Date.now() + 3_600_000)],
])('nothing starts when %s', async (_, type, interrupt) => {
  // Only the date is faked. Real timers still run, so the delayed answer arrives although the
  // clock jumps.
  vi.useFakeTimers({ toFake: ['Date'] });
  await fault({ delayMs: 300, times: 1 });
  const pressed = press(type);
  // This happens within the 300 ms before the programs arrive; the build must then not even be
  // tried.
  interrupt(pressed);
  expect(await pressed.start).toBe(CANCEL);
  expect(pressed.build).not.toHaveBeenCalled();
});
