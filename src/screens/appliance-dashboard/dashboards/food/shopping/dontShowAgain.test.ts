/*
 * Checks that a mark is kept apart by question and by appliance, and what ends up in storage. The
 * steps depend on each other, as reading an appliance also writes to the storage.
 */
import { expect, test } from 'vitest';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { storage } from '@/platform/storage/storage';
import { readAllAlerts, updateAlertAsyncStorage } from './dontShowAgain';

test('"don’t show again" applies to one question of one appliance', async () => {
  await updateAlertAsyncStorage('DELETE', 'kitchen', true);
  expect(await readAllAlerts('garage')).toEqual({ COMPLETE: false, REPEAT: false, DELETE: false });
  // Read after the garage, to show that the defaults written for one appliance leave another's
  // mark alone.
  expect(await readAllAlerts('kitchen')).toEqual({ COMPLETE: false, REPEAT: false, DELETE: true });
  // The garage was never marked. Its false comes from the first read, which stores a missing mark.
  expect(await storage.getItem(AsyncStorageKeys.DELETE_SHOPPING_LIST_ALERT)).toBe('{"kitchen":true,"garage":false}');
});
