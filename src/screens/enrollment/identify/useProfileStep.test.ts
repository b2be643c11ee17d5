/*
 * Runs the hook's save against a mocked service, once refused and once accepted, and checks both
 * the callback and the stored flag.
 */
import { of } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { UserMicroservice } from '@/account/UserMicroservice';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { contactIsKnown, useProfileStep } from './useProfileStep';

test('a phone number is known for the next appliance once the service has taken it', async () => {
  const store = createKuvStore();
  store.register(subsystems);
  const onSaved = vi.fn<() => void>();
  const { updateCurrentUserProfile } = valueOnce(store, () => useProfileStep(onSaved));
  const answer = vi.spyOn(UserMicroservice, 'updateCurrentUserProfile');
  // The refusal comes first, as a success would leave the flag and the call count behind. The
  // expected counts are 0, then 1.
  for (const status of [500, 200]) {
    answer.mockReturnValueOnce(of({ status, data: {} }) as never);
    await updateCurrentUserProfile({ phoneNumber: '+43 1 5550114', addressConsent: false });
    expect(onSaved).toHaveBeenCalledTimes(status === 200 ? 1 : 0);
    // For 500 this expects undefined, not false: the flag is either true or absent.
    expect(await contactIsKnown.get()).toBe(status === 200 || undefined);
  }
});
