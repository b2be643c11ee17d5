/*
 * Plays out what an open program page shows when the run it follows is replaced, ends or only
 * becomes readable later. Each story fills the store, mounts a page that prints the draft's
 * temperature and running flag, then dispatches further events and waits for the text to change.
 * The stories share the app's store and one washer-dryer, so beforeEach has to put the appliance,
 * its status and its last activity in place before the page mounts.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen } from 'storybook/test';
import { Typography } from '@/_shared/design-system/components/Typography';
import { getStore } from '@/app/core/storeHandle';
import { washerDryers } from '@/appliances/catalogue/families/washers';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getProgramDraft } from '../../engine/state/programDraft';
import { machineOf } from '../../engine/test/machineOf';
import { useOpenProgram } from '../../engine/useOpenProgram';
import { useProgramDraft } from '../../engine/useProgramDraft';
import { useFollowRun } from './useFollowRun';

const { actions } = appliancesSlice;
const { appliance, commands } = machineOf(washerDryers.plovendar);
const { macAddress } = appliance;
const programName = 'PROGRAMS.WM_WD.RESISTANT_COTTON';
/**
 * The page opens as a run at 30 degrees, so any other temperature on the screen has come from a
 * stored activity.
 */
const opened = { command: { programName }, currentRunCommand: { parameters: { temp: '30' } } };

/**
 * The program's name stays the same in every report, so useFollowRun sees a run of the program
 * that is open and takes over its settings instead of ending the run.
 */
const runAt = (temp: string, activityStarted: string, more = {}) => {
  const lastActivity = { programName, activityStarted, parameters: { temp, ...more } };
  getStore().dispatch(actions.storeLastActivity({ macAddress, lastActivity }));
};

function Page() {
  useOpenProgram(opened);
  useFollowRun();
  const { draft } = useProgramDraft() ?? {};
  // Without a draft this reads "undefined undefined"; a draft that isn't running reads like "60
  // undefined".
  return <Typography variant="title_md">{`${draft?.command.parameters?.temp} ${draft?.isRunning}`}</Typography>;
}

const meta = {
  component: Page,
  parameters: { slices: [appliancesSlice, configSlice, selectedCommandSlice] },
} satisfies Meta;
export default meta;

export const StartedAnewUnheard: StoryObj<typeof meta> = {
  beforeEach() {
    getStore().dispatch(actions.storeAppliances([appliance]));
    getStore().dispatch(actions.setActiveApplianceId(macAddress));
    getStore().dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));
    getStore().dispatch(actions.storeApplianceStatus({ macAddress, status: 'RUNNING' }));
    runAt('30', '2026-01-13T10:00:00Z');
  },
  async play() {
    await screen.findByText('30 true');
    runAt('40', '2026-01-13T10:20:00Z');
    await screen.findByText('40 true');
  },
};

/** The night is between these times. */
const endedIn = (eveningTime: string, morningTime: string, stillRests: string): StoryObj<typeof meta> => ({
  beforeEach: StartedAnewUnheard.beforeEach,
  async play() {
    const data = { timeRange: { eveningTime, morningTime } };
    // Stored before the run ends, because useFollowRun looks at the night when it decides which
    // parameters to keep.
    getStore().dispatch(configSlice.actions.storeGoodnightOptions({ macAddress, data }));
    const rests = () => getProgramDraft(getStore().getState())?.command.parameters.nightWashStatus;
    await screen.findByText('30 true');
    runAt('60', '2026-01-13T22:00:00Z', { nightWashStatus: '1' });
    await screen.findByText('60 true');
    await expect(rests()).toBe('1');
    // READY leaves no run, so the draft is reopened without one: the 60 degrees stay while the
    // running flag goes.
    getStore().dispatch(actions.storeApplianceStatus({ macAddress, status: 'READY' }));
    await screen.findByText('60 undefined');
    await expect(rests()).toBe(stillRests);
  },
});

/** It can be started anew by day, which its rest was not meant for. */
export const EndedAfterANightsRest = endedIn('00:00', '00:00', '0');
/**
 * From 00:00 to 24:00 it is night at whatever hour the story is played, so the rest stays at 1.
 * The equal times above leave no night, and there it falls back to 0.
 */
export const StoppedAtNight = endedIn('00:00', '24:00', '1');

/** Without them nobody knows what the run was started with. */
export const OpenedBeforeThePrograms: StoryObj<typeof meta> = {
  beforeEach() {
    getStore().dispatch(actions.storeAppliances([appliance]));
    getStore().dispatch(actions.setActiveApplianceId(macAddress));
    getStore().dispatch(actions.storeApplianceStatus({ macAddress, status: 'RUNNING' }));
    runAt('60', '2026-01-13T10:00:00Z');
  },
  async play() {
    await screen.findByText('undefined undefined');
    getStore().dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));
    await screen.findByText('60 true');
  },
};
