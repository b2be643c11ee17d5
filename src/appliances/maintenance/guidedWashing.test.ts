/*
 * Drives the guided washing actions through the store that withCloud supplies and checks what the
 * epics leave in state. A run loads the questions of the active appliance, sets choices, asks for
 * a program and resets. All tests share one store, so leftovers carry over: the last test expects
 * no suggested program, which holds because the earlier cases end with a reset.
 */
import { of } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { withCloud } from '../../../cloud/test/withCloud';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { AppliancesMicroservice } from '../AppliancesMicroservice';
import { appliancesSlice } from '../state/appliancesSlice';
import { getCurrentApplianceGuidedWashCluster } from '../state/guidedWashCluster';
import { guidedWashingSlice } from '../state/guidedWashingSlice';

const { actions, selectors } = guidedWashingSlice;
const world = withCloud();
const state = () => world.store.getState();
const suggested = () => selectors.getGuidedWashing(state()).suggestedProgram;
const isLoading = () => loadersSlice.selectors.getLoader(state(), 'retrieveSuggestedProgram');

// Washer-dryers and dryers ask different questions but share the action that suggests a program.
// Dishwashers are the reverse: they load their questions like a washer, then use an action of
// their own.
test.each([
  ['WD', 'retrieveGuidedWashingCluster', 'retrieveGuidedWashingSuggestedProgram', 'clothColor', /WM_WD/],
  ['TD', 'retrieveGuidedDryingCluster', 'retrieveGuidedWashingSuggestedProgram', 'dryLevel', /TD/],
  ['DW', 'retrieveGuidedWashingCluster', 'retrieveGuidedSuggestedProgramDW', 'dishes', /DW/],
] as const)('the answers of a person lead to a program of their %s', async (type, ask, suggest, question, program) => {
  // The epics read the model from the active appliance, so it has to be set before anything is
  // requested.
  const { macAddress } = world.applianceOf(type);
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
  world.store.dispatch(actions[ask](undefined));
  await vi.waitFor(() => expect(getCurrentApplianceGuidedWashCluster(state())).toHaveProperty(question));

  world.store.dispatch(actions.setGuidedWashingChoices({ selectedChoices: ['COTTON'] }));
  world.store.dispatch(actions[suggest]());
  await vi.waitFor(() => expect(suggested()).toMatchObject({ prName: expect.stringMatching(program) }));
  // The reset drops the program at once but keeps the loaded questions.
  world.store.dispatch(actions.resetGuidedWashing());
  expect(suggested()).toBeNull();
  expect(getCurrentApplianceGuidedWashCluster(state())).toHaveProperty(question);
});

// All three answers arrive with status 200, so the failure has to come from the check of their
// contents, not from the request.
test.each([{}, { fabric: { COTTON: 1 } }, { clothColor: ['LIGHT'] }])(
  'nobody waits for a choice among %j',
  async (payload) => {
    const failure = () => appliancesSlice.selectors.getFailedReading(state());
    // Clears the mark of the previous case, which would otherwise satisfy the wait below straight
    // away.
    world.store.dispatch(appliancesSlice.actions.setFailedReading(null));
    // Replaces one answer only; later calls reach the real method again.
    vi.spyOn(AppliancesMicroservice, 'retrieveGuidedWashingCluster').mockReturnValueOnce(
      of({ status: 200, data: { payload } }),
    );
    world.store.dispatch(actions.retrieveGuidedWashingCluster(undefined));
    await vi.waitFor(() => expect(failure()).toBe('questions'));
  },
);

test('the program for a photo isn’t shown after its page was closed', async () => {
  world.store.dispatch(actions.retrieveSnapAndWashSuggestedProgram({ imagePath: 'data:image/png;base64,AA==' }));
  expect(isLoading()).toBe(true);
  world.store.dispatch(actions.stopRetrieveSnapAndWash());
  expect(isLoading()).toBe(false);
  // Gives a late answer time to arrive. Without this pause the last check would pass before the
  // answer could do any harm.
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(suggested()).toBeNull();
});
