/*
 * Draws the oven's proposal once, against a real store filled with an appliance and a service
 * answer, and checks the text and what would be sent along with the start. The cooking draft stays
 * real, but a wrapper adds the changes a person would make. The shared object `start` carries
 * those changes in and the recorded ancillaries out, so each test must set it before drawing.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { ovens } from '@/appliances/catalogue/families/ovens';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { withParameters, type Values } from '@/programs/engine/model/ProgramCommand';
import { machineOf } from '@/programs/engine/test/machineOf';
import { guidedAnswer } from '@/services/clients/guided/guidedAnswer';
import type { SuggestedCycle } from '@/services/model/records/guidedCooking';
import type * as CookingDraft from '../../../ovens/programs/detail/useCookingDraft';
import { recipesSlice } from '../../state/recipesSlice';
import type { useProposalStart } from '../proposal/useProposalStart';
import { OvenGuidedSuggestedProgram } from './OvenGuidedSuggestedProgram';

// The foot can only be drawn in a browser.
vi.mock('../step/GuidedFoot', () => ({ GuidedFoot: ({ caution }: { caution?: string }) => caution }));

/**
 * vi.mock is moved above the imports and ordinary constants, so the object its factories share
 * must be hoisted too. Nothing resets it between tests: `core` stays 0 until the last test sets it
 * to 80.
 */
const start = vi.hoisted(() => ({ changes: {} as Values, core: 0, ancillaries: undefined as unknown }));
vi.mock('../../../ovens/programs/detail/useCookingDraft', async (importOriginal) => {
  const { useCookingDraft } = await importOriginal<typeof CookingDraft>();
  return {
    useCookingDraft(...given: Parameters<typeof useCookingDraft>) {
      // The probe is only chosen while the draft has none, so drawing again doesn't choose it
      // again.
      const cooking = useCookingDraft(...given);
      // An effect does it, and none runs here.
      if (start.core && !cooking.withProbe) cooking.chooseProbe({ target: start.core, idProbe: '7' });
      // The changes affect `draft` but not `opened`, so the page sees them as edits to the
      // proposal.
      return { ...cooking, draft: withParameters(cooking.draft, start.changes) };
    },
  };
});
// The page's button is replaced by an empty object. Only the ancillaries from the second argument
// are recorded.
vi.mock('../proposal/useProposalStart', () => ({
  useProposalStart(...[, options]: Parameters<typeof useProposalStart>) {
    start.ancillaries = options?.ancillaries;
    return {};
  },
}));

const navigation = { isFocused: () => true, addListener: () => () => {} } as never;

function drawProposal(probe: boolean, prName = 'PROGRAMS.OV.ROAST_MEAT', more?: Partial<SuggestedCycle>) {
  const store = createKuvStore();
  // The epics are left out, so none of them reacts to the actions dispatched here.
  store.register(subsystems.map(({ epics: _, ...subsystem }) => subsystem));
  store.register([{ name: 'test', slices: [recipesSlice] }]);
  const { actions } = appliancesSlice;
  const { appliance, commands } = machineOf(ovens.qem);
  const { macAddress } = appliance;
  store.dispatch(actions.storeAppliances([{ ...appliance, connectionStatus: { category: 'CONNECTED' } }]));
  store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));
  store.dispatch(actions.setActiveApplianceId(macAddress));
  const selectedOptions = { technique: 'ROASTING', foodCategory: 'PORK' };
  // `more` is spread last, so even an explicit undefined in it removes a value of the service's
  // answer.
  const { suggestedCycle } = guidedAnswer({ applianceType: 'OV', ...selectedOptions, probe });
  store.dispatch(
    recipesSlice.actions.storeGuidedCooking({
      OV: { selectedOptions, suggestedCycle: { ...suggestedCycle, prName, ...more } },
    }),
  );

  // The contexts stand in for a navigator; the route's parameters hold just the answer about the
  // probe.
  return drawOnce(
    store,
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={{ key: 'a', name: 'TolviProbeSuggestedProgram', params: { probe } }}>
          <OvenGuidedSuggestedProgram />
        </NavigationRouteContext>
      </NavigationContext>
    </SafeAreaInsetsContext>,
  );
}

// The warning depends on whether the page can offer the probe for the program, not only on the
// person's wish.
test.each([
  ['PROGRAMS.OV.ROAST_MEAT', false],
  ['PROGRAMS.OV.CAKE', true],
])('who wants the probe reads beside the start whether %s goes by the clock: %s', (prName, isWarned) => {
  start.changes = {};
  const page = drawProposal(true, prName);
  expect(page).toContain('180');
  expect(page.includes('By time')).toBe(isWarned);
});

// Both rows set 35 minutes; only the preheating decides whether that time is sent along.
test.each([
  ['with the usual preheating', {}, { guidedCookingSelection: expect.any(String) }],
  // The kept time is the oven's whole one, from which the next proposal takes off the usual preheating.
  ['with another preheating', { preheatStatus: '0' }, false],
])('a chosen time is kept as the person’s own %s', (_, changes, ancillaries) => {
  start.changes = { prTime: '35', ...changes };
  drawProposal(false);
  expect(start.ancillaries).toEqual(ancillaries);
});

// The explicit undefined removes the proposed time, so the duration has to come from the draft
// itself, with a core of 80.
test('with the probe, food for which the service names no time gets enough for its core', () => {
  Object.assign(start, { changes: {}, core: 80 });
  expect(drawProposal(true, 'PROGRAMS.OV.FAN', { programTime: undefined })).toContain('1h 15m');
});
