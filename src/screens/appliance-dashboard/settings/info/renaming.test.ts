/*
 * Checks that the loading state of a rename follows its own request alone. The rename is held open
 * by a Subject while two unrelated requests fail, and only then is it made to fail too. The real
 * store and its logic run; just the calls to the services are replaced.
 */
import { NEVER, Subject, throwError } from 'rxjs';
import { afterEach, expect, test, vi } from 'vitest';
import { authSlice } from '@/account/state/authSlice';
import { frame } from '@/app/frame/register';
import { sendChange } from '@/app/frame/sendChange';
import { createKuvStore } from '@/app/shell/store';
import { AppliancesMicroservice } from '@/appliances/AppliancesMicroservice';
import { appliances } from '@/appliances/register';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { programs } from '@/programs/register';
import { programsSlice } from '@/programs/state/programsSlice';
import { ConfigMicroservice } from '@/services/clients/ConfigMicroservice';
import { session } from '@/session/register';

const { actions, selectors } = appliancesSlice;

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test('a new name is being saved until its own request ends, whatever else fails meanwhile', async () => {
  // Neither emits nor ends until the test calls `error`, so the rename stays pending for as long
  // as needed.
  const saving = new Subject<never>();
  vi.spyOn(AppliancesMicroservice, 'updateApplianceName').mockReturnValue(saving);
  vi.spyOn(AppliancesMicroservice, 'retrieveApplianceModelDictionary').mockReturnValue(NEVER);
  // Fails anew for each subscriber, so both of the other requests can share it.
  const cut = throwError(() => new Error('cut'));
  const others = [
    vi.spyOn(ConfigMicroservice, 'getProgramsInEvidence').mockReturnValue(cut),
    vi.spyOn(AppliancesMicroservice, 'updateApplianceParameters').mockReturnValue(cut),
  ];
  const store = createKuvStore();
  store.register([{ name: 'start', slices: [authSlice, demoSlice] }, frame, session, appliances, programs]);
  // The logic must be loaded before the actions are dispatched, or nothing would be there to make
  // the programs request.
  await store.loadLogic('programs');
  store.dispatch(actions.setActiveApplianceId('a'));
  // Only intervals are faked. Promises and timeouts keep running in real time.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });

  const saved = store.dispatch(sendChange(actions.updateApplianceName({ macAddress: 'a', name: 'Cellar' })));
  store.dispatch(programsSlice.actions.retrieveProgramsInEvidence({ applianceType: 'WM', brand: 'b', series: 's' }));
  store.dispatch(actions.updateApplianceDvTransitionStatus({ macAddress: 'a', status: 'ACKNOWLEDGED' }));
  await vi.advanceTimersByTimeAsync(6000);
  vi.useRealTimers();
  // Proves that both failing requests were really made; otherwise the check on the loading state
  // could pass without testing anything.
  for (const other of others) await vi.waitFor(() => expect(other).toHaveBeenCalledOnce());
  // Leaves time for a late effect of those failures to reach the store before the state is read.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(selectors.getIsNameLoading(store.getState())).toBe(true);

  saving.error(new Error('cut'));
  // Read straight after the error, without waiting, so the loading state has to end in the same
  // turn.
  expect(selectors.getIsNameLoading(store.getState())).toBe(false);
  // A failed change resolves to null instead of rejecting.
  expect(await saved).toBeNull();
});
