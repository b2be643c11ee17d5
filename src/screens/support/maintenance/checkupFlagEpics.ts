/*
 * Keeps a check-up flag for each appliance in the device's storage and mirrors it in the
 * maintenance slice. Setting it writes to storage first and then emits storeCheckupRequired;
 * retrieving it emits the same action from the stored text. Incoming maintenance data with a new
 * enough check-up emits setCheckupRequired with false, which passes through the writing epic and
 * so clears the storage as well.
 */
import type { Action } from '@reduxjs/toolkit';
import { from, mergeAll } from 'rxjs';
import { defineEpic } from '@/app/core/defineEpic';
import { timeOf } from '@/app/core/timeOf';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { maintenanceSlice } from '@/appliances/maintenance/state/maintenanceSlice';
import { storage } from '@/platform/storage/storage';

const { actions } = maintenanceSlice;

const flagKey = (macAddress: string) => `@checkup_required_${macAddress}`;
const askedAtKey = (macAddress: string) => `@checkup_asked_at_${macAddress}`;

/**
 * The work resolves to a list of actions, which are emitted one by one; an empty list emits
 * nothing.
 */
const emit = (work: Promise<Action[]>) => untilSessionEnds(from(work).pipe(mergeAll()));

async function read(macAddress: string) {
  const text = await storage.getItem(flagKey(macAddress));
  // With nothing stored, the state is left as it is. A stored "false" does emit, with the value
  // false.
  return text ? [actions.storeCheckupRequired({ macAddress, value: JSON.parse(text) === true })] : [];
}

/** The value comes unvalidated from a notice: only `true` and "true" count as set. */
async function write(macAddress: string, given: unknown) {
  // Thrown before any write, as an empty address would otherwise be stored under a key that
  // belongs to no appliance.
  if (!macAddress) throw new Error('No appliance is named');
  const value = String(given) === 'true';
  await storage.setItem(flagKey(macAddress), String(value));
  // Each new request renews the time, so only a check-up after the latest one clears the flag.
  if (value) await storage.setItem(askedAtKey(macAddress), new Date().toISOString());
  else await storage.removeItem(askedAtKey(macAddress));
  return [actions.storeCheckupRequired({ macAddress, value })];
}

async function clearIfDone(macAddress: string, lastCheckup: string) {
  const askedAt = await storage.getItem(askedAtKey(macAddress));
  // Asked at 10:00, a check-up at 9:00 leaves the flag and one at 10:30 clears it. Without a
  // stored time nothing is cleared, so the same lastCheckup doesn't clear it again.
  const isDone = !!askedAt && timeOf(lastCheckup) > timeOf(askedAt);
  return isDone ? [actions.setCheckupRequired({ macAddress, value: false })] : [];
}

/** Store on the device whether an appliance needs a check-up, so that it's kept after the session. */
export const checkupFlagEpics = [
  defineEpic(
    'retrieveCheckupRequiredEpic',
    actions.retrieveCheckupRequired,
    'latest',
    ({ payload }) => emit(read(payload)),
    { failureText: 'error in retrieveCheckupRequiredEpic' },
  ),

  defineEpic(
    'setCheckupRequired',
    actions.setCheckupRequired,
    'inTurn',
    ({ payload }) => emit(write(payload.macAddress, payload.value)),
    { failureText: 'error in setStartCheckupCycle epic' },
  ),

  // Derived from the counters, as the app is often closed when the check-up ends.
  defineEpic('checkupDoneEpic', actions.storeMaintenance, 'inTurn', ({ payload: { macAddress, payload } }) =>
    payload?.lastCheckup ? emit(clearIfDone(macAddress, payload.lastCheckup)) : undefined,
  ),
];
