/*
 * Exercises useGlobalDraft against the store, with the two slices that the stories register. Draft
 * prints the name, the active flag and the mode as one line, so a story can dispatch store actions
 * and read their effect from the text. The last story puts the same hook behind a DraftPage and
 * checks that saving leaves the page.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { useChange } from '@/_shared/blocks/change/useChange';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { useClosePage } from '@/app/core/useClosePage';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { airToWaterSlice } from '../../state/airToWaterSlice';
import { withMode } from '../model/globalSchedule';
import { useGlobalDraft } from './useGlobalDraft';

/**
 * There is no command here, so the mode prints as 'undefined' until one is chosen.
 */
const stored = { SK: 'a', name: 'Winter', active: false, timeSlots: { startTime: '08:00', endTime: '20:00' } };

function Draft() {
  const { name, active, command } = useGlobalDraft(stored as never).values;
  return <Typography variant="body_md_regular">{`${name} ${active} ${command?.machMode}`}</Typography>;
}

const meta = {
  title: 'Heat pumps/Draft of a schedule for the whole pump',
  component: Draft,
  parameters: { slices: [appliancesSlice, airToWaterSlice] },
} satisfies Meta<typeof Draft>;
export default meta;

const { storeScheduleGlobalMode, turnTo } = airToWaterSlice.actions;

/** A notice has opened another appliance's page above, such as a washer's. */
export const KeepsItsChanges: StoryObj<typeof meta> = {
  async play() {
    const { dispatch } = getStore();
    dispatch(turnTo('own'));
    await screen.findByText('Winter false undefined');
    // Comes after the first text is found, because the hook stores its initial draft on mount and
    // would overwrite an earlier change.
    dispatch(storeScheduleGlobalMode({ ...stored, name: 'Holidays' } as never));
    await screen.findByText('Holidays false undefined');
    dispatch(turnTo('washer'));
    dispatch(turnTo('own'));
    // The expected text is already there before the switch, so the pause gives an effect that runs
    // again time to reset it before the check.
    await new Promise((resolve) => setTimeout(resolve, 100));
    await expect(screen.getByText('Holidays false undefined')).toBeVisible();
  },
};

/** The same editor of another heat pump was above the list of modes, from which one is chosen afterwards. */
export const StaysOffAndNamed: StoryObj<typeof meta> = {
  async play() {
    const { dispatch } = getStore();
    await screen.findByText('Winter false undefined');
    dispatch(storeScheduleGlobalMode(undefined));
    // Without a draft, withMode yields only programName and command, so 'Winter' and false have to
    // come from the hook's initial draft.
    dispatch(storeScheduleGlobalMode(withMode(undefined, '1')));
    await screen.findByText('Winter false 1');
  },
};

function Editor() {
  const closePage = useClosePage();
  const { submit, ...saving } = useChange();
  const save = () => void submit(() => Promise.resolve(true), closePage);
  return <DraftPage {...saving} title="Schedule" draft={useGlobalDraft(stored as never)} onSave={save} />;
}

export const ClosesOnceSaved: StoryObj<typeof meta> = {
  render: () => (
    <StoryStack>
      <Editor />
    </StoryStack>
  ),
  async play() {
    const save = await screen.findByRole('button', { name: 'Save' });
    // Makes the draft differ from its initial content, so the page has to close from a changed
    // state.
    getStore().dispatch(storeScheduleGlobalMode({ ...stored, name: 'Holidays' } as never));
    await userEvent.click(save);
    await waitFor(() => expect(NavigationService.getCurrentRouteName()).toBe('Before'));
  },
};
