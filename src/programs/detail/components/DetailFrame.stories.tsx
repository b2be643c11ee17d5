/*
 * Plays the shared detail frame with its older footer against a store that holds one fixture
 * appliance and its commands. Each run stores the appliance, makes it active and adds its
 * commands; Page then opens a command source and draws the frame from the resulting draft. The
 * stories click through the real dialogs, one for saving a favourite and one for scheduling.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent } from 'storybook/test';
import { defineEpic } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { answerChange } from '@/app/frame/sendChange';
import { washerDryers } from '@/appliances/catalogue/families/washers';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
import { asPage } from '@/notifications/asPage';
import { machineOf } from '../../engine/test/machineOf';
import { useOpenProgram } from '../../engine/useOpenProgram';
import { useProgramDraft } from '../../engine/useProgramDraft';
import type { CommandSource } from '../../engine/model/ProgramCommand';
import { programsSlice } from '../../state/programsSlice';
import { ActionBar } from './ActionBar';
import { DetailFrame } from './DetailFrame';

const { appliance, commands } = machineOf(washerDryers.plovendar);
/**
 * Has no id, so the page opens as a plain program and the heart offers to save, even when a stored
 * favourite holds the same command.
 */
const opened = { command: { programName: 'PROGRAMS.WM_WD.RESISTANT_COTTON' } };
const { createFavoriteCommand, storeFavoriteCommands } = programsSlice.actions;

function Page({ source = opened }: { source?: CommandSource }) {
  useOpenProgram(source);
  // The draft comes from the store and not from useOpenProgram's result, so nothing is drawn until
  // there is one.
  const open = useProgramDraft();
  return (
    open && (
      <DetailFrame open={open} foot={<ActionBar open={open} />}>
        {null}
      </DetailFrame>
    )
  );
}

const meta = {
  component: Page,
  parameters: {
    slices: [appliancesSlice, selectedCommandSlice, programsSlice],
    epics: [defineEpic('create', createFavoriteCommand, 'inTurn', (action) => answerChange(action, true))],
  },
  decorators: [asPage],
  beforeEach() {
    const { actions } = appliancesSlice;
    getStore().dispatch(actions.storeAppliances([appliance]));
    getStore().dispatch(actions.setActiveApplianceId(appliance.macAddress));
    getStore().dispatch(actions.storeApplianceCommands({ applianceId: appliance.macAddress, commands }));
  },
} satisfies Meta<typeof Page>;
export default meta;

/** The service may only confirm the new favourite, which is then read a moment later. */
export const BecomesNoOtherFavourite: StoryObj<typeof meta> = {
  // Runs after the beforeEach of meta, so the appliance is already in place. The stored favourite
  // shares the program with the open page but not the name: a lookup for "Sheets" must not settle
  // for "Towels".
  beforeEach() {
    getStore().dispatch(storeFavoriteCommands([{ id: 'old', favouriteName: 'Towels', ...opened }]));
  },
  async play() {
    await userEvent.click(await screen.findByRole('button', { name: 'Save as favourite' }));
    const field = await screen.findByTestId('favourite-name');
    await userEvent.clear(field);
    // The field is cleared first, as text left in it would end up in front of "Sheets" and change
    // the name that is saved.
    await userEvent.type(field, 'Sheets');
    await userEvent.click(screen.getByTestId('save-favourite'));
    await userEvent.click(await screen.findByRole('button', { name: 'Got it' }));
    // Had the draft been marked as "Towels", the heart would now offer to remove a favourite and
    // this button would be gone.
    await expect(screen.getByRole('button', { name: 'Save as favourite' })).toBeVisible();
  },
};

export const ANightPauseCannotWait: StoryObj<typeof meta> = {
  args: { source: { command: { ...opened.command, parameters: { nightWashStatus: '1' } } } },
  // No expect is needed: findByText rejects if the text doesn't turn up in time, and that fails
  // the story.
  async play() {
    await userEvent.click(await screen.findByTestId('ScheduleBtn'));
    await screen.findByText(/“Goodnight option”/);
  },
};
