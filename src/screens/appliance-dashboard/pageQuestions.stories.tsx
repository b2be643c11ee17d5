/*
 * Puts the questions that various dashboards ask about the open appliance on one page and checks
 * that none is answered when another page covers it. Each button opens one question through the
 * hook that owns it. The play function prepares the store so that the questions have a reason to
 * appear, then presses the buttons in turn, and `closesUnderAnotherPage` runs after each press. At
 * the end the shared mock `act` must not have been called.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, userEvent } from 'storybook/test';
import { closesUnderAnotherPage } from '@/_shared/blocks/pagesInStory';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import type { Appliance } from '@/appliances/model/Appliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
import { asPage } from '@/notifications/asPage';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { useOptionModalManager } from '@/programs/detail/hooks/useOptionModalManager';
import { useSchedulingConflict } from '@/scheduling/forms/useSchedulingConflict';
import { useHelpEnding } from '@/screens/support/appliance-help/useHelpEnding';
import { ToggleFeature } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import { useAcStart } from './dashboards/climate/air-conditioner/programs/useAcStart';
import { useRecipeSaving } from './dashboards/cooking/own/editor/useRecipeSaving';
import { useOvenFunctions } from './dashboards/cooking/own/useOvenFunctions';
import { useAskBeforeLeaving } from './dashboards/energy/scenarios/useAskBeforeLeaving';
import { PhaseHelp } from './dashboards/laundry/header/PhaseHelp';
import { ovenFeaturesSlice } from './dashboards/ovens/state/ovenFeaturesSlice';
import { ScheduleButton } from './dashboards/water-heaters/dashboard/ScheduleButton';
import { useAddSchedule } from './dashboards/water-heaters/schedules/useAddSchedule';
import { useZoneQuestion } from './dashboards/wine/detail/useZoneQuestion';

/**
 * Stands for the action behind several questions, such as storing the schedule or washing the
 * stains. One mock is enough, since not one of them may run.
 */
const act = fn();
/**
 * The `macAddress` has to be the one that the play function makes active and uses for the energy
 * options and the draft.
 */
const appliance = { macAddress: 'own', applianceTypeName: 'TD' } as Appliance;

/** Their answers change the appliance that is open by then. */
function Questions() {
  // All the hooks live in this one component, so their questions share a page and a store.
  // `useAskBeforeLeaving(true)` is active throughout, which is why the button for leaving a
  // scenario only has to call `goBack`. The zone question answers with a promise, and `act`
  // follows only if the answer is truthy.
  const { openSchedulingConflictModal } = useSchedulingConflict();
  const askAboutZone = useZoneQuestion();
  const { add } = useOvenFunctions();
  const { showTempModal } = useOptionModalManager();
  const { removeButton } = useRecipeSaving({ appliance, id: 'roast', isForOven: false });
  const { start } = useAcStart('own', 'PROGRAMS.AC.COOL', act);
  const { finish } = useHelpEnding({ ending: 'waterTank', appliance, errorCodes: [], hasCategory: false });
  useAskBeforeLeaving(true);
  const presses = {
    'Store a schedule': () => openSchedulingConflictModal(act),
    'Set a zone': () =>
      void askAboutZone({ program: 'PROGRAMS.WC.RED', celsius: '16' }).then((answer) => answer && act()),
    'Store a function': () => add({ keep: {} as never }),
    'Plan its start': useAddSchedule(),
    'Wash stains at 60 °C': () => void showTempModal({ onConfirm: act, onCancel: act }),
    'Delete a recipe': () => removeButton?.onPress(),
    'Cool despite an energy plan': () => start({}),
    'Empty the water tank': finish,
    'Leave a scenario': NavigationService.goBack,
  };
  return (
    <Box gap={8}>
      {Object.entries(presses).map(([label, onPress]) => (
        <ActionButton key={label} label={label} onPress={onPress} />
      ))}
      <PhaseHelp facts={{ phase: 'NOTCONNECTED' } as never} />
      <ScheduleButton macAddress="offline" />
    </Box>
  );
}

const meta = {
  title: 'Dashboard/Questions about the open appliance',
  component: Questions,
  parameters: {
    slices: [appliancesSlice, configSlice, demoSlice, ovenFeaturesSlice, popupsSlice, selectedCommandSlice],
  },
  decorators: [asPage],
} satisfies Meta<typeof Questions>;
export default meta;

export const CloseUnderAnotherPage: StoryObj<typeof meta> = {
  // The order matters: the active appliance and the stored options come first, because the hooks
  // behind the buttons work on this state when pressed.
  async play({ canvas }) {
    const { dispatch } = getStore();
    dispatch(appliancesSlice.actions.setActiveApplianceId('own'));
    // A provider and an enabled option for this appliance together form the energy plan that the
    // start of the air conditioner has to ask about.
    dispatch(configSlice.actions.storeSmartSolar({ count: 1, providers: [{ name: 'edison' }] }));
    dispatch(configSlice.actions.storeSmartGridOptions({ macAddress: 'own', toggleFeature: ToggleFeature.ENABLE }));
    // The draft belongs to the same appliance and has a stain type selected, as the question about
    // washing stains at 60 °C concerns a selected program.
    const command = { parameters: { stainType: '1' }, parametersUIScreen: {} };
    dispatch(selectedCommandSlice.actions.setSelectedCommand({ draftFor: 'own', command }));
    // The labels are those of `presses`, followed by two that `PhaseHelp` and `ScheduleButton`
    // bring with them. A new question needs its entry both there and here, otherwise it is drawn
    // but not tested.
    for (const label of [
      'Store a schedule',
      'Set a zone',
      'Store a function',
      'Plan its start',
      'Wash stains at 60 °C',
      'Delete a recipe',
      'Cool despite an energy plan',
      'Empty the water tank',
      'Leave a scenario',
      'New router or Wi-Fi password?',
      'New schedule',
    ]) {
      // The questions are handled strictly one at a time. `findByText` waits for the button, so
      // the page may need a moment to return after the previous round.
      await userEvent.click(await canvas.findByText(label));
      await closesUnderAnotherPage();
    }
    // This checks the whole run at once: a question that treated its closing as a yes would have
    // called `act` by now.
    await expect(act).not.toHaveBeenCalled();
  },
};
