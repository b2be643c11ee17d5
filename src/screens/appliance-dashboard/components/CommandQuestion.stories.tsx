/*
 * Checks when the question before a stop closes by itself. The setup stores an oven whose program
 * began two hours ago, and the play function then changes that start time twice: the first change
 * must leave the question open, the second must close it.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, waitFor } from 'storybook/test';
import { getStore } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { asPage } from '@/notifications/asPage';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { CommandQuestion } from './CommandQuestion';

const { actions } = appliancesSlice;
const macAddress = 'oven';

/**
 * Gives a record whose program started that many minutes ago. A negative number puts the start
 * ahead of now: -10 means in ten minutes.
 */
const runSince = (minutesAgo: number) => ({
  macAddress,
  lastActivity: { activityStarted: new Date(Date.now() - minutesAgo * 60_000).toISOString() },
});

const meta = {
  title: 'Dashboard/Question before a command',
  component: CommandQuestion,
  args: { texts: 'OVEN_DASHBOARD.ASK.STOP', confirmTestID: 'confirm-stop', onConfirm: fn(), onClose: fn() },
  parameters: { slices: [appliancesSlice, popupsSlice] },
  decorators: [asPage],
  // The question notes the present run when it mounts, so the appliance, its status and the active
  // id have to be in the store before that.
  beforeEach() {
    const { dispatch } = getStore();
    dispatch(actions.storeAppliances([{ ...runSince(120), applianceTypeName: 'OV' }]));
    dispatch(actions.storeApplianceStatus({ macAddress, status: 'COOKING' }));
    dispatch(actions.setActiveApplianceId(macAddress));
  },
} satisfies Meta<typeof CommandQuestion>;
export default meta;

export const ClosesForAnotherProgram: StoryObj<typeof meta> = {
  async play({ args }) {
    await screen.findByTestId('confirm-stop');
    // The record of the program that was in sight comes late: it can still be stopped.
    getStore().dispatch(actions.updateAppliance(runSince(0)));
    // A call that must not happen can't be waited for, so the question gets 100 ms in which it
    // could wrongly close.
    await new Promise((resolve) => setTimeout(resolve, 100));
    await expect(args.onClose).not.toHaveBeenCalled();
    // As after the phone has slept.
    getStore().dispatch(actions.updateAppliance(runSince(-10)));
    await waitFor(() => expect(args.onClose).toHaveBeenCalledOnce());
  },
};
