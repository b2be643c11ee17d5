/*
 * Plays a hob through time on one status object: a start merges in what the behaviour reports,
 * each minute merges in its drifts, and the tests check the object after every stage. The stages
 * build on one another, so their order matters.
 */
import { assert, expect, test } from 'vitest';
import { readValues } from '@/appliances/catalogue/readValues';
import { behaviours } from '../behaviours/hobs';

function hobWith(values: string) {
  assert(behaviours.IH && 'states' in behaviours.IH);
  const { reports, drifts } = behaviours.IH;
  const status = { ...readValues(`powerZ1=0 powerZ2=0 powerZ3=0 ${values}`) };
  return {
    status,
    // Merged into the shared `status`, so later starts and minutes build on it, as they do on
    // values that a test sets by hand.
    start: (sent: string) => Object.assign(status, reports?.(readValues(sent), {}, status)),
    pass(minutes: number) {
      for (let minute = 0; minute < minutes; minute++) Object.assign(status, drifts?.(status));
      return status;
    },
  };
}

test('a zone goes through its phases and past a full hour, waits for its pan, and cools down', () => {
  const { status, start, pass } = hobWith('');
  start('prCode=102 zoneMap=02 prPhase1_Power=8 prPhase1_Time=2 prPhase2_Power=3 prPhase2_Time=120');
  expect(pass(1)).toMatchObject({ prPhaseZ2: '1', powerZ2: '8' });
  expect(pass(1)).toMatchObject({ prPhaseZ2: '2', powerZ2: '3', remainingTimeHHZ2: '2', remainingTimeMMZ2: '0' });
  status.panStatusZ2 = '0';
  // Ten counted minutes would leave 1 hour 50, so the 2 shows that time stands still without a
  // pan.
  expect(pass(10)).toMatchObject({ remainingTimeHHZ2: '2' });
  status.panStatusZ2 = '1';
  expect(pass(120)).toMatchObject({ powerZ2: '0', prCodeZ2: '0', hotStatusZ2: '1' });
  expect(pass(5)).toMatchObject({ hotStatusZ2: '0' });
});

test('a power limit only affects later commands, and a command without a zone uses the first free pan', () => {
  const { start } = hobWith('powerZ1=2 panStatusZ2=0');
  expect(start('prCode=0 prPhase1_Power=0 powerManagement=1')).toMatchObject({ powerManagement: '1', powerZ3: '0' });
  // Zone 1 is at work and zone 2 has no pan, which leaves zone 3. Its 9 becomes 5 under the limit
  // from the command before.
  expect(start('prCode=2 prPhase1_Power=9 powerManagement=0')).toMatchObject({
    powerManagement: '1',
    powerZ1: '2',
    powerZ2: '0',
    powerZ3: '5',
  });
});
