/*
 * Follows a care rule from the service's answer through the epic and the store to the command for
 * a dryer, and checks which heat is sent.
 */
import { of } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { authSlice } from '@/account/state/authSlice';
import { frame } from '@/app/frame/register';
import { createKuvStore } from '@/app/shell/store';
import { dryers } from '@/appliances/catalogue/families/dryers';
import { readParameter } from '@/appliances/catalogue/programTable';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { commandToSend } from '@/programs/engine/model/draft/commandToSend';
import { machineOf } from '@/programs/engine/test/machineOf';
import { LabelInventoryMicroservice } from '@/services/clients/LabelInventoryMicroservice';
import { careRulesOf } from '@/services/clients/wardrobeSamples';
import { laundryFeatures } from './register';
import { garmentsSlice } from './state/garmentsSlice';
import { draftOfAdvice } from './suggestions/model/draftOfAdvice';

// In the third row the dryer doesn't offer 2, the heat assumed for a rule that names none, so the
// lower 1 is expected and not 3. In the last row the rule's own 1 counts, although 2 is offered.
test.each([
  ['1|2|3*|4', undefined, '2'],
  ['1*|2|3', undefined, '1'],
  ['1|3*|4', undefined, '1'],
  ['1|2|3*|4', 1, '1'],
])('of the heats %s a garment for low heat, whose rule names %s, gets %s', async (heats, tempLevel, expected) => {
  // `tempLevel` comes after the spread, so that undefined also replaces the sample's value and the
  // epic has to fill it in.
  const payload = { TUMBLE_LOW: { ...careRulesOf('TD').TUMBLE_LOW, tempLevel } };
  vi.spyOn(LabelInventoryMicroservice, 'retrieveInventoryRules').mockReturnValue(
    of({ status: 200, data: { payload } }),
  );
  // The service is already mocked here, because the dispatch below starts the request.
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [authSlice, appliancesSlice, demoSlice] }, frame, laundryFeatures]);
  store.dispatch(garmentsSlice.actions.retrieveInventoryListRules());
  const rules = () => garmentsSlice.selectors.getInventoryListRules(store.getState());
  // The rules arrive asynchronously, so they can't be read right after the dispatch.
  await vi.waitFor(() => expect(rules()).not.toBeNull());

  // The clone keeps the changed heats out of the catalogue's data.
  const machine = structuredClone(machineOf(dryers.kw63));
  machine.commands.startProgram!['PROGRAMS.TD.DELICATES']!.parameters!.tempLevel = readParameter(heats);
  const draft = draftOfAdvice(machine, 'laundry', rules()!.TUMBLE_LOW!)!;
  expect(commandToSend(machine, draft).command.parameters.tempLevel).toBe(expected);
});
