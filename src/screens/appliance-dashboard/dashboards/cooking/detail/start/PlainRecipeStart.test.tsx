import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test, vi } from 'vitest';
import { NavigationService } from '@/app/core/NavigationService';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { kettles } from '@/appliances/catalogue/families/smallKitchen';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import { RecipeFoot } from './RecipeFoot';
import type { RecipeStartProps } from './StartButton';

const { actions, selectors } = appliancesSlice;
const button = vi.hoisted(() => ({ press: () => {} }));

// Returning the notes puts them into the drawn page as plain text.
vi.mock('./StartButton', () => ({
  StartButton({ onPress, notes }: { onPress: () => void; notes: string[] }) {
    button.press = onPress;
    return notes;
  },
}));

type Kettle = ReturnType<typeof machineOf>;

/** Draws the foot of a kettle's recipe. */
function draw({ appliance, commands }: Kettle, idRef: string) {
  const store = createKuvStore();
  store.register(subsystems.map(({ epics: _, ...subsystem }) => subsystem));
  const { macAddress } = appliance;
  store.dispatch(actions.storeAppliances([{ ...appliance, connectionStatus: { category: 'CONNECTED' } }]));
  store.dispatch(actions.storeApplianceStatus({ macAddress, status: 'READY' }));
  store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));
  store.dispatch(actions.setActiveApplianceId(macAddress));
  const recipe = { idRef, title: `RECIPE.${idRef}.TITLE` };
  // Only some of the facts are given, which is why the props are cast below. A kettle's recipe
  // needs no cooking steps.
  const facts = { recipe, applianceType: 'KT', programs: commands.startProgram, appliance, cookingSteps: [] };
  // There is no provider for the safe area here, so the insets are given by hand.
  const page = drawOnce(
    store,
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <RecipeFoot params={{}} {...({ facts } as unknown as RecipeStartProps)} />
    </SafeAreaInsetsContext>,
  );
  return { store, page };
}

test.each(['parameters', 'ancillaryParameters'] as const)(
  'a kettle whose program tells its recipe in its %s is sent the recipe’s number',
  async (place) => {
    vi.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
    // A deep copy, since the program is changed below and the change mustn't reach other cases.
    const kettle = structuredClone(machineOf(kettles.kivra7));
    const program = kettle.commands.startProgram!['PROGRAMS.KT.GINGER_TEA']!;
    // The recipe's number is taken out of the parameters and put where the case wants it.
    // Object.assign has to come after the new parameters are set, or the number would land in the
    // object just replaced.
    const { recipeId, ...others } = program.parameters!;
    program.parameters = others;
    Object.assign(program[place]!, { recipeId });

    const { store } = draw(kettle, '61#KT');
    button.press();
    const sent = await vi.waitFor(() => {
      const command = selectors.getCommandUnderWayOf(store.getState(), kettle.appliance.macAddress);
      expect(command).toBeDefined();
      return command;
    });
    // The id 61#KT becomes the number 61, whichever place the program names it in, while the
    // temperature is sent as text.
    expect(sent?.parameters).toMatchObject({ recipeId: 61, tempSel: '100' });
  },
);

test('green tea warns of water that is still too hot for it, ginger tea doesn’t, and the start comes covered', () => {
  const { kivra7 } = kettles;
  // The water has 95 degrees. The spread makes a new status, so the catalogue's kettle keeps its
  // own.
  const kettle = machineOf({ ...kivra7, status: { ...kivra7.status, temp: '95' } });
  // The texts aren't loaded here. The start appears where the stop was.
  expect(draw(kettle, '62#KT').page).toMatch(/Too hot<.*aria-hidden="true"/);
  // Ginger tea is sent with 100 degrees, so water of 95 isn't too hot and the usual caution is
  // shown.
  expect(draw(kettle, '61#KT').page).toMatch(/Before start<.*aria-hidden="true"/);
});
