/*
 * Shows the program card for a dishwasher in Storybook and tests that its settings appear after a
 * press. The machine comes from the first catalogue entry, and the store is filled with an
 * efficiency record for the same command before the story renders.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent } from 'storybook/test';
import { getStore } from '@/app/core/storeHandle';
import { dishwashers } from '@/appliances/catalogue/families/dishwashers';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import { programToDelay } from '@/scheduling/delayed-start/model/ProgramToDelay';
import { TariffProgramCard } from './TariffProgramCard';

const machine = machineOf(Object.values(dishwashers)[0]!);

/**
 * Used for both the selected command and the stored efficiency, so that program name and
 * parameters agree in the two places.
 */
const command = { programName: 'PROGRAMS.DW.ECO', parameters: { extraDry: '1', hygiene: '1' } };

const meta = { component: TariffProgramCard, parameters: { slices: [appliancesSlice] } } satisfies Meta<
  typeof TariffProgramCard
>;
export default meta;

/** The options of a dishwasher's program count towards its energy class. */
export const Dishwasher: StoryObj<typeof meta> = {
  args: { toDelay: programToDelay(machine, { selectedCommand: { command } })! },
  // The card reads the efficiencies from the store rather than from its props, so they have to be
  // dispatched here.
  beforeEach() {
    const { actions } = appliancesSlice;
    getStore().dispatch(actions.setActiveApplianceId(machine.appliance.macAddress));
    getStore().dispatch(actions.storeEnergyEfficiencyDW({ programs: [{ ...command, energyLabel: 'A' }] }));
  },
  // The rows aren't rendered while the card is closed, so the press has to come before the search
  // for the text.
  async play() {
    await userEvent.click(screen.getByTestId('tariff-program'));
    await expect(screen.getByText('Medium')).toBeVisible();
  },
};
