import { StackActions } from '@react-navigation/native';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { asPage } from '@/notifications/asPage';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { useSchedulingConflict } from '@/scheduling/forms/useSchedulingConflict';
import { ToggleFeature } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import { useOvenFunctions } from './dashboards/cooking/own/useOvenFunctions';
import { PhaseHelp } from './dashboards/laundry/header/PhaseHelp';
import { ovenFeaturesSlice } from './dashboards/ovens/state/ovenFeaturesSlice';
import { useAddSchedule } from './dashboards/water-heaters/schedules/useAddSchedule';
import { useZoneQuestion } from './dashboards/wine/detail/useZoneQuestion';

const act = fn();

/** Their answers change the appliance that is open by then. */
function Questions() {
  const { openSchedulingConflictModal } = useSchedulingConflict();
  const askAboutZone = useZoneQuestion();
  const { add } = useOvenFunctions();
  const presses = {
    'Store a schedule': () => openSchedulingConflictModal(act),
    'Set a zone': () =>
      void askAboutZone({ program: 'PROGRAMS.WC.RED', celsius: '16' }).then((answer) => answer && act()),
    'Store a function': () => add({ keep: {} as never }),
    'Plan its start': useAddSchedule(),
  };
  return (
    <Box gap={8}>
      {Object.entries(presses).map(([label, onPress]) => (
        <ActionButton key={label} label={label} onPress={onPress} />
      ))}
      <PhaseHelp facts={{ phase: 'NOTCONNECTED' } as never} />
    </Box>
  );
}

const meta = {
  title: 'Dashboard/Questions about the open appliance',
  component: Questions,
  parameters: { slices: [appliancesSlice, configSlice, demoSlice, ovenFeaturesSlice, popupsSlice] },
  decorators: [asPage],
} satisfies Meta<typeof Questions>;
export default meta;

export const CloseUnderAnotherPage: StoryObj<typeof meta> = {
  async play({ canvas }) {
    const { dispatch } = getStore();
    dispatch(appliancesSlice.actions.setActiveApplianceId('own'));
    dispatch(configSlice.actions.storeSmartSolar({ count: 1, providers: [{ name: 'edison' }] }));
    dispatch(configSlice.actions.storeSmartGridOptions({ macAddress: 'own', toggleFeature: ToggleFeature.ENABLE }));
    for (const label of [
      'Store a schedule',
      'Set a zone',
      'Store a function',
      'Plan its start',
      'New router or Wi-Fi password?',
    ]) {
      await userEvent.click(await canvas.findByText(label));
      await screen.findByRole('dialog');
      // As a link does.
      NavigationService.getNavigation()?.dispatch(StackActions.push('First'));
      await waitFor(() => expect(screen.queryByRole('dialog'), label).toBeNull());
      NavigationService.goBack();
    }
    await expect(act).not.toHaveBeenCalled();
  },
};
