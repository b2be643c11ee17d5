/*
 * Remembers for which appliances the confirmation of a list action is to be skipped. Each action
 * has its own storage key, holding a JSON object from MAC address to a boolean. Reading isn't free
 * of side effects, because a missing mark is stored as false.
 */
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { storage } from '@/platform/storage/storage';
import type { ListAction } from './model/ListAction';

/**
 * The record type makes the compiler ask for a key when a new action is added.
 */
const keys: Record<ListAction, string> = {
  COMPLETE: AsyncStorageKeys.COMPLETE_SHOPPING_LIST_ALERT,
  REPEAT: AsyncStorageKeys.REPEAT_SHOPPING_LIST_ALERT,
  DELETE: AsyncStorageKeys.DELETE_SHOPPING_LIST_ALERT,
};

/** Stored by MAC address. */
const read = async (action: ListAction): Promise<Partial<Record<string, boolean>>> =>
  JSON.parse((await storage.getItem(keys[action])) ?? '{}');

/**
 * Rewrites the action's whole object with one mark replaced, so other appliances keep theirs.
 * Await one update before starting another for the same action, or the later write can drop the
 * earlier mark.
 */
export async function updateAlertAsyncStorage(action: ListAction, macAddress: string, isMarked: boolean) {
  await storage.setItem(keys[action], JSON.stringify({ ...(await read(action)), [macAddress]: isMarked }));
}

/**
 * Tells a missing mark from a stored false. With '{"a":true}' stored, asking for 'b' returns false
 * and leaves '{"a":true,"b":false}', and asking again writes nothing.
 */
async function markOf(action: ListAction, macAddress: string) {
  const isMarked = (await read(action))[macAddress];
  if (isMarked === undefined) await updateAlertAsyncStorage(action, macAddress, false);
  return isMarked ?? false;
}

/** Which questions a person has marked "Don't show this again" for an appliance. */
export const readAllAlerts = async (macAddress: string): Promise<Record<ListAction, boolean>> => ({
  COMPLETE: await markOf('COMPLETE', macAddress),
  REPEAT: await markOf('REPEAT', macAddress),
  DELETE: await markOf('DELETE', macAddress),
});
