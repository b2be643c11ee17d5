import { expect, test, vi } from 'vitest';
import { MINUTE_MS } from '@/app/core/durations';
import { NavigationService } from '@/app/core/NavigationService';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { ovens } from '@/appliances/catalogue/families/ovens';
import type { LastActivity } from '@/appliances/model/Appliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import type { RecipeRecord } from '@/services/model/records/Recipe';
import { repeatedCommand } from '../../../ovens/dashboard/model/repeatedCommand';
import { withCookingMinutes, withSentMinutes } from '../../../ovens/model/ovenMinutes';
import { getOVpayload } from '../../../ovens/ovenPayloads';
import { hobsSlice } from '../../state/hobsSlice';
import { recipesSlice } from '../../state/recipesSlice';
import { useRecipeProbe } from '../probe/useRecipeProbe';
import { StepCard } from '../steps/StepCard';
import { useRecipeFacts } from '../useRecipeFacts';
import { OvenRecipeStart } from './OvenRecipeStart';

const { actions, selectors } = appliancesSlice;
/**
 * Vitest moves vi.mock above the imports, so the object that its factory uses has to be hoisted
 * too.
 */
const button = vi.hoisted(() => ({ press: () => {} }));

// Each drawing overwrites press, so it belongs to the page drawn last.
vi.mock('./StartButton', () => ({
  StartButton({ onPress }: { onPress: () => void }) {
    button.press = onPress;
    return null;
  },
}));

const id = '1#OV';
const roast = { cookingMode: 'RECIPES.COOKING_MODE.ROAST_MEAT', time: 75, temperature: 190, temperatureProbe: 80 };
const grill = { cookingMode: 'RECIPES.COOKING_MODE.GRILL', time: 5, temperature: 230 };
/**
 * With eight people the time for eight counts: 110 minutes, shown as 1h 50m.
 */
const portions = { preparationTimex4: 20, preparationTimex8: 30, cookingTimex4: 75, cookingTimex8: 110 };

const ago = (minutes: number) => new Date(Date.now() - minutes * MINUTE_MS).toISOString();
/**
 * Both times are in minutes before now: ran('190', 90, 2) is a run of 88 minutes that ended two
 * minutes ago.
 */
const ran = (tempSel: string, begun: number, ended: number): LastActivity => ({
  activityStarted: ago(begun),
  activityEnded: ago(ended),
  parameters: { tempSel },
});

interface Kitchen {
  model?: typeof ovens.qem;
  people?: number;
  /** That of the first step. */
  lastActivity?: LastActivity;
}

/** Starts the recipe's last step, and returns its card and what the oven is sent, also from “Last used” some day. */
async function cook(more: Partial<RecipeRecord>, { model = ovens.qem, people, lastActivity }: Kitchen = {}) {
  // Keeps the start from really leaving the page, as there is no navigator here.
  vi.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  addTexts({ 'GLOBALS.TEMP_SCALE.CELSIUS': '{{celsius}} °C' });
  const store = createKuvStore();
  // The epics are left out, so none of them reacts to the actions dispatched here.
  store.register(subsystems.map(({ epics: _, ...subsystem }) => subsystem));
  const { appliance, commands } = machineOf(model);
  const { macAddress } = appliance;
  const connectionStatus = { category: 'CONNECTED' } as const;
  store.dispatch(actions.storeAppliances([{ ...appliance, lastActivity, connectionStatus }]));
  store.dispatch(actions.storeApplianceStatus({ macAddress, status: 'READY' }));
  store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));
  store.dispatch(actions.setActiveApplianceId(macAddress));
  if (people) store.dispatch(hobsSlice.actions.storeNumberPeople({ id, people }));
  // Step 1 counts as started just now, so the start is expected to offer the step after it, if
  // there is one. That's why the case with the cores 50 and 80 expects 80.
  store.dispatch(recipesSlice.actions.askForStep({ id, number: 1 }));
  store.dispatch(recipesSlice.actions.storeStepStarted({ id, at: Date.now() }));

  const recipe = { idRef: id, title: 'Chicken', probe: true, ...more };
  function Page() {
    const facts = useRecipeFacts(recipe, !!recipe.userCookingData);
    const probe = useRecipeProbe(facts, true);
    return (
      <>
        <StepCard step={facts.steps.at(-1)!} facts={facts} probe={probe} />
        <OvenRecipeStart facts={facts} probe={probe} />
      </>
    );
  }
  // Has to come before the press, since only drawing puts the real onPress into button.
  const card = drawOnce(store, <Page />);
  button.press();
  // The command may reach the store some time after the press, so this asks again until it's
  // there.
  const command = await vi.waitFor(() => {
    const underWay = selectors.getCommandUnderWayOf(store.getState(), macAddress);
    expect(underWay).toBeDefined();
    return underWay!;
  });
  const program = commands.startProgram?.[command.programName ?? ''];
  // Takes the sent command the way of a repeat: its minutes are turned back into cooking minutes,
  // it's made into a command to repeat, and the payload and its minutes are worked out anew.
  const onCard = repeatedCommand(withCookingMinutes(command, commands), program);
  const again = getOVpayload({ command: onCard }, 'startProgram', commands, appliance);
  return { card, sent: command.parameters, again: withSentMinutes(again, commands).parameters };
}

// The columns are the name, the recipe, the kitchen, the text on the card and the parameters sent.
// In the first two cases the step names 75 minutes. An own time of 23 is shorter, so 75 counts and
// 113 is sent; one of 128 is longer and gives 176. The card shows 1h 15m both times.
test.each<[string, Partial<RecipeRecord>, Kitchen, string, object]>([
  [
    'by the probe for as long as the recipe may take, though it took less time last time',
    { steps: [roast], userCookingData: { duration: 23 } },
    { model: ovens.qemProbe },
    '1h 15m',
    { prTime: '113', tempSelEmployedProbe1: '80' },
  ],
  [
    'by the probe for longer, if it took longer last time',
    { steps: [roast], userCookingData: { duration: 128 } },
    { model: ovens.qemProbe },
    '1h 15m',
    { prTime: '176', tempSelEmployedProbe1: '80' },
  ],
  [
    'by the probe for long enough, though it names no time',
    { steps: [{ cookingMode: 'RECIPES.COOKING_MODE.FAN', temperature: 190, temperatureProbe: 80 }] },
    { model: ovens.qemProbe },
    '80 °C',
    { prTime: '113', tempSelEmployedProbe1: '80' },
  ],
  [
    'until its second step’s own core temperature',
    { steps: [{ ...roast, temperatureProbe: 50 }, roast] },
    { model: ovens.qemProbe },
    '80 °C',
    { tempSelEmployedProbe1: '80' },
  ],
  ['for eight people', { steps: [roast], ...portions }, { people: 8 }, '1h 50m', { prTime: '118' }],
])('an oven cooks a recipe %s', async (_, recipe, kitchen, shown, parameters) => {
  // The brackets make the text fill a whole element, so a longer text that merely contains it
  // doesn't pass. Of the parameters, only those named in the table are compared.
  const { card, sent } = await cook(recipe, kitchen);
  expect(card).toContain(`>${shown}<`);
  expect(sent).toMatchObject(parameters);
});

// Only the first oven is still hot. The others fail one condition each: 38 is below HOT, an end 60
// minutes ago is too long past, a run of one minute is too short, and an unknown end proves
// nothing. The grill's 5 minutes are sent as 13 when the oven preheats.
test.each<[string, LastActivity, string]>([
  ['roasted', ran('190', 90, 2), '5'],
  ['proved', ran('38', 90, 2), '13'],
  ['cooled down', ran('190', 150, 60), '13'],
  ['been stopped at once', ran('190', 3, 2), '13'],
  ['ended nobody knows when', { ...ran('190', 90, 2), activityEnded: undefined }, '13'],
])('an oven that has %s grills the second step, preheated only if it’s cold', async (_, last, prTime) => {
  const { sent, again } = await cook({ steps: [roast, grill] }, { lastActivity: last });
  expect(sent).toMatchObject({ prTime });
  // A repeat preheats in all cases, even after a start that was sent without, as the oven may be
  // cold by then.
  expect(again).toMatchObject({ preheatStatus: '1', prTime: '13' });
});
