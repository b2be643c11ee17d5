/*
 * Checks, with a stubbed storage read, that `load` gives way to a `store` made while it waits,
 * both for a deletion and for a new record.
 */
import { firstValueFrom } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { secureStorage } from '@/platform/secure-storage/secureStorage';
import { SecureRecord } from './SecureRecord';

test('a record that is read while somebody signs in or out doesn’t replace the newer one', async () => {
  const record = new SecureRecord<{ name: string }>('test');
  const stored = JSON.stringify({ name: 'old' });
  const read = vi.spyOn(secureStorage, 'getItem').mockResolvedValue(stored);
  // Makes 'old' the current value, so that the deletion in the first round is a visible change.
  expect(await firstValueFrom(record.load())).toEqual({ name: 'old' });
  for (const next of [undefined, { name: 'new' }]) {
    // Deliberately not awaited: the load has already noted the current value and waits for the
    // storage, so the `store` below overtakes it.
    const loading = firstValueFrom(record.load());
    await firstValueFrom(record.store(next), { defaultValue: undefined });
    expect([await loading, record.value$.value]).toEqual([next, next]);
  }
  read.mockRestore();
});
