/*
 * Opens the program list of `ProgramOptionsModal` for one oven and checks that no choice appears
 * twice. The store is filled before the story renders, and the drawer gets its list through the
 * same selector as the app, so the check covers the selector and the drawer together.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen } from 'storybook/test';
import { useAppSelector } from '@/app/core/hooks';
import { getStore } from '@/app/core/storeHandle';
import { ovens } from '@/appliances/catalogue/families/ovens';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import { getOvenPrograms } from '../programs/state/cookingPrograms';
import { ProgramOptionsModal } from './ProgramOptionsModal';

const { actions } = appliancesSlice;
const { appliance, commands } = machineOf(ovens.zt4Evo);
const { macAddress } = appliance;

function Programs() {
  const programList = useAppSelector(getOvenPrograms);
  return (
    <ProgramOptionsModal
      content="TYPE_PROGRAMS"
      program={undefined}
      values={{}}
      programList={programList}
      onConfirm={fn()}
      closeAction={fn()}
    />
  );
}

const meta = {
  title: 'Ovens/Program drawer',
  component: Programs,
  parameters: { slices: [appliancesSlice] },
  // The commands are stored under the same id that is made active last. With another id, the
  // selector would look for the programs of an appliance that has none.
  beforeEach() {
    const { dispatch } = getStore();
    dispatch(actions.storeAppliances([appliance]));
    dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));
    dispatch(actions.setActiveApplianceId(macAddress));
  },
} satisfies Meta<typeof Programs>;
export default meta;

/** This oven's guided programs are both usual and special ones. */
export const ListsEachProgramOnce: StoryObj<typeof meta> = {
  async play() {
    // Waits until the choices are drawn, and fails if none appear.
    const names = (await screen.findAllByRole('radio')).map((choice) => choice.textContent);
    // A set keeps the first of equal texts, so ['A', 'B', 'A'] is compared with ['A', 'B'] and
    // fails.
    await expect(names).toEqual([...new Set(names)]);
  },
};
