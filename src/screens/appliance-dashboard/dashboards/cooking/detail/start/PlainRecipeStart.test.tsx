import { expect, test, vi } from 'vitest';
import { NavigationService } from '@/app/core/NavigationService';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { kettles } from '@/appliances/catalogue/families/smallKitchen';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import { PlainRecipeStart } from './PlainRecipeStart';
import type { RecipeStartProps } from './StartButton';

const { actions, selectors } = appliancesSlice;
const button = vi.hoisted(() => ({ press: () => {} }));

vi.mock('./StartButton', () => ({
  StartButton({ onPress }: { onPress: () => void }) {
    button.press = onPress;
    return null;
  },
}));

test.each(['parameters', 'ancillaryParameters'] as const)(
  'a kettle whose program tells its recipe in its %s is sent the recipe’s number',
  async (place) => {
    vi.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
    const store = createKuvStore();
    store.register(subsystems.map(({ epics: _, ...subsystem }) => subsystem));
    const { appliance, commands } = structuredClone(machineOf(kettles.kivra7));
    const program = commands.startProgram!['PROGRAMS.KT.GINGER_TEA']!;
    const { recipeId, ...others } = program.parameters!;
    program.parameters = others;
    Object.assign(program[place]!, { recipeId });
    const { macAddress } = appliance;
    store.dispatch(actions.storeAppliances([{ ...appliance, connectionStatus: { category: 'CONNECTED' } }]));
    store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));
    store.dispatch(actions.setActiveApplianceId(macAddress));

    const facts = {
      recipe: { idRef: '61#KT', title: 'RECIPE.61#KT.TITLE' },
      programs: commands.startProgram,
      appliance,
      cookingSteps: [],
    };
    drawOnce(store, <PlainRecipeStart {...({ facts } as unknown as RecipeStartProps)} />);
    button.press();
    const sent = await vi.waitFor(() => {
      const command = selectors.getCommandUnderWayOf(store.getState(), macAddress);
      expect(command).toBeDefined();
      return command;
    });
    expect(sent?.parameters).toMatchObject({ recipeId: 61, tempSel: '100' });
  },
);
