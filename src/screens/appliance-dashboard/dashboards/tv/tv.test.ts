/*
 * Tests how a TV's status is derived, how its keys reach it, and what happens when it doesn't
 * react to the power key. The first tests are plain function calls, while the later ones run
 * against a simulated cloud with a real store. Those share one TV and build on each other: the
 * last test expects the TV to be on, as the key test leaves it.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { withCloud } from '../../../../../cloud/test/withCloud';
import type { NamedValue } from '@/appliances/model/Appliance';
import { tvKeys } from '@/appliances/model/tvKeys';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { getTvShadowParameters, getTvStatus, tvStatusOf } from './model/TvStatus';
import { pressTvKey } from './pressTvKey';
import { sendManualCommandTv } from './sendManualCommandTv';
import { toggleTv } from './toggleTv';

// An empty power value counts as on, and both "00" and an empty fault mean no fault. "0" is a
// fault, though, so the fault is compared as text. A fault also wins over a lost connection: "05"
// gives ERROR while disconnected, and "00" gives OFF.
test.each([
  ['0', '00', true, 'STAND_BY'],
  ['0', '', true, 'STAND_BY'],
  ['1', '00', true, 'WORKING'],
  ['', '', true, 'WORKING'],
  ['1', '0', true, 'ERROR'],
  ['1', '05', false, 'ERROR'],
  ['1', '00', false, 'OFF'],
] as const)('power "%s", fault "%s", connected %s: %s', (power, fault, isConnected, status) => {
  expect(getTvStatus(power, fault, isConnected)).toBe(status);
});

// The parameters contain no fault entry at all, and the status must still be WORKING. The volume's
// empty value stays an empty string.
test('a TV that reports no fault has none', () => {
  const parameters = { volume: { parNewVal: '', lastUpdate: '' }, onOffStatus: { parNewVal: '1', lastUpdate: '' } };
  expect(getTvShadowParameters(parameters)).toEqual({ volume: '', onOffStatus: '1' });
  expect(tvStatusOf({ connectionStatus: { category: 'CONNECTED' }, lastShadow: { parameters } } as never)).toBe(
    'WORKING',
  );
});

const world = withCloud();
interface Received {
  macAddress: string;
  command: Record<string, unknown>;
}
const { control } = world;

let tv = '';
/**
 * Reads the store again on each call, so that waitFor sees new status messages. It gives an empty
 * result's parameters while the TV has no shadow yet.
 */
const reported = () =>
  getTvShadowParameters(
    appliancesSlice.selectors.getAppliance(world.store.getState(), tv)?.lastShadow?.parameters ?? {},
  );
const press = (key: NamedValue) => world.store.dispatch(pressTvKey(tv, key));

// Keys are only sent while the connection is live, so the tests have to wait for it.
beforeAll(async () => {
  tv = world.applianceOf('TV').macAddress;
  await vi.waitUntil(() => liveSlice.selectors.isLive(world.store.getState()));
});

// The first call has no address and must send nothing, which the list of sent commands proves at
// the end. The steps depend on their order: the volume goes to 28 and back to 27, which also ends
// the muting, and channel 007 becomes 7 before the step down to 6.
test('each key is one message straight to the TV, which obeys and reports', async () => {
  sendManualCommandTv('', tvKeys.power());
  const steps: [NamedValue, object][] = [
    [tvKeys.volume('INCREASE'), { volume: '28' }],
    [tvKeys.menu('MUTE'), { muteStatus: '1' }],
    [tvKeys.volume('DECREASE'), { volume: '27', muteStatus: '0' }],
    [tvKeys.channel('007'), { channel: '7', displayedApp: '0' }],
    [tvKeys.channelStep('DECREASE'), { channel: '6' }],
    [tvKeys.app('YOUTUBE'), { displayedApp: '3' }],
    [tvKeys.power(), { onOffStatus: '0' }],
  ];
  for (const [key, values] of steps) {
    press(key);
    await vi.waitFor(() => expect(reported()).toMatchObject(values));
  }
  // The TV is off after the last step, so this key is sent but has no effect: the volume is still
  // 27 once the TV is on again.
  press(tvKeys.volume('INCREASE'));
  press(tvKeys.power());
  await vi.waitFor(() => expect(reported()).toMatchObject({ onOffStatus: '1', volume: '27' }));

  const sent = (await control<Received[]>('commands')).map(({ command }) => command);
  expect(sent.map(({ parameters }) => parameters)).toEqual([
    ...steps.map(([key]) => [key]),
    [tvKeys.volume('INCREASE')],
    [tvKeys.power()],
  ]);
  const { timestamp } = sent[0] ?? {};
  expect(sent[0]).toEqual({
    macAddress: tv,
    commandName: 'setParameters',
    timestamp,
    transactionId: `${tv}_${String(timestamp)}`,
    parameters: [{ parName: 'volumeStep', parValue: '1' }],
  });
});

// The TV is silenced, so the test writes the next status into the store itself. With "1" the TV is
// still on and the toast appears once after 30 seconds. With "0" it has switched, which ends the
// waiting without a toast. Faking just the two timeout functions lets the test skip the wait while
// other timers keep running.
test.each([
  ['hasn’t reacted', '1', 1],
  ['has gone off', '0', 0],
])('a TV that %s some time after its power key is told to have stayed as it was: %s, %i×', async (_, power, times) => {
  await control(`appliances/${tv}/answers`, { answers: 'silent' });
  expect(reported().onOffStatus).toBe('1');
  const toast = vi.fn<() => void>();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  world.store.dispatch(toggleTv(tv, toast));
  const onOffStatus = { parNewVal: power, lastUpdate: new Date().toISOString() };
  world.store.dispatch(appliancesSlice.actions.updateShadow({ macAddress: tv, data: { onOffStatus } }));
  await vi.advanceTimersByTimeAsync(30_000);
  vi.useRealTimers();
  expect(toast).toHaveBeenCalledTimes(times);
});
