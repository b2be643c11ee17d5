/*
 * Shows the star cycle's questions in Storybook and tests that a suggestion stays in place after a
 * visit to another appliance's page. A small epic answers the suggestion request, so the page runs
 * its usual path from question to store to suggestion.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { defineEpic } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { restsUnderOther, visitOther } from '@/appliances/components/restsUnderOther';
import { washerDryers } from '@/appliances/catalogue/families/washers';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
import { asPage } from '@/notifications/asPage';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import { configSlice } from '@/services/configuration/state/configSlice';
import { GuidedStarCycleScreen } from './GuidedStarCycleScreen';

const { actions } = appliancesSlice;
/**
 * The keys are the choices on the page, the values the ends of the program names in the answer:
 * COTTON leads to `PROGRAMS.WM_WD.RESISTANT_COTTON`.
 */
const programs: Record<string, string> = { COTTON: 'RESISTANT_COTTON', MIXED: 'MIXED' };

const Page = restsUnderOther(GuidedStarCycleScreen);

const meta = {
  title: 'Laundry features/Star cycle by questions',
  component: Page,
  parameters: {
    slices: [appliancesSlice, configSlice, popupsSlice, selectedCommandSlice],
    epics: [
      defineEpic('suggest', actions.retrieveSuggestedJollyCycle, 'latest', ({ payload }) => {
        // Only the first choice decides the answer.
        const [fabric] = payload.selectedChoices?.sel_choices ?? [];
        return [actions.storeSuggestedJollyCycle({ prName: `PROGRAMS.WM_WD.${programs[String(fabric)]}` })];
      }),
    ],
  },
  decorators: [asPage],
  // The commands are stored under the same id that is then made active. The choices are stored
  // too, because the epic above doesn't answer the page's request for them.
  beforeEach() {
    const { dispatch } = getStore();
    const { appliance, commands } = machineOf(washerDryers.plovendar, 'own');
    dispatch(actions.storeAppliances([appliance]));
    dispatch(actions.storeApplianceCommands({ applianceId: 'own', commands }));
    dispatch(actions.setActiveApplianceId('own'));
    dispatch(actions.storeJollyCycleParams(Object.keys(programs)));
  },
} satisfies Meta<typeof Page>;
export default meta;

export const KeepsItsSuggestionUnderAnotherWashers: StoryObj<typeof meta> = {
  async play() {
    await userEvent.click(await screen.findByText('Cotton'));
    await userEvent.click(screen.getByTestId('next'));
    // Asks for MIXED while the other page is visited. The answer lands in the same slice that the
    // first page reads, so a page that simply followed the store would end up with the mixed
    // program and fail the last check.
    const answerForOther = actions.retrieveSuggestedJollyCycle({ selectedChoices: { sel_choices: ['MIXED'] } });
    await visitOther(await screen.findByTestId('suggested-program'), () => getStore().dispatch(answerForOther));
    await waitFor(() => expect(screen.getByTestId('suggested-program')).toBeVisible());
    await expect(screen.getByTestId('suggested-program')).toHaveTextContent('Cotton');
  },
};
