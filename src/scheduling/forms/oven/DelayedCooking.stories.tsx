/*
 * Plays presses of Save on the delayed-cooking page against a real store that holds a single
 * appliance. Before a story, beforeEach stores a catalogue model as that appliance with its
 * commands, makes it the active one and sets it to READY. The wrapper component then derives the
 * start command from the store and hands it to the page. The stories change the store around the
 * press, as a panel or a phone that wakes would, and read what was sent back from the store
 * through sent().
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, spyOn, waitFor } from 'storybook/test';
import { asPage } from '@/notifications/asPage';
import { useAppSelector } from '@/app/core/hooks';
import { HOUR_MS } from '@/app/core/durations';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { microwaves, ovens } from '@/appliances/catalogue/families/ovens';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { commandsRecord } from '@/appliances/model/commandsRecord';
import { appliances } from '@/appliances/register';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { quickStartRequest } from '@/screens/appliance-dashboard/dashboards/ovens/programs/start/cookingRequests';
import { DelayedCooking } from './DelayedCooking';

const { actions, selectors } = appliancesSlice;
const macAddress = 'oven';
/**
 * Undefined as long as no command is under way for the oven, so the stories use it both to prove
 * that nothing was sent and to inspect what was.
 */
const sent = () => selectors.getCommandUnderWayOf(getStore().getState(), macAddress)?.parameters;
const setStatus = (status: 'COOKING' | 'READY') =>
  getStore().dispatch(actions.storeApplianceStatus({ macAddress, status }));

function Delayed({ programName }: { programName: string }) {
  const oven = useAppSelector(selectors.getActiveAppliance);
  // The comparison calls any two results equal, so the request of the first render is kept
  // although the stories change the status later. The page thus keeps one command throughout, as
  // it would after being opened with it.
  const request = useAppSelector(
    (state) => quickStartRequest(state, programName),
    () => true,
  );
  return oven && request && <DelayedCooking appliance={oven} cooking={{}} command={request.sendCommandPayload} />;
}

const meta = {
  component: Delayed,
  args: { programName: 'PROGRAMS.OV.CONVENTIONAL' },
  parameters: { a11y: { test: 'off' }, slices: [...(appliances.slices ?? []), demoSlice] },
  decorators: [asPage],
  beforeEach({ args }) {
    // The program name picks the model: PROGRAMS.MW.MICROWAVE contains .MW. and gets the combi
    // microwave, while the default PROGRAMS.OV.CONVENTIONAL gets the oven.
    const model = args.programName.includes('.MW.') ? microwaves.combi : ovens.qem;
    const { record, status } = model;
    const lastUpdate = new Date().toISOString();
    // The catalogue lists a plain value per parameter, whereas the shadow wraps it with the time
    // of its last update. Here they all share the present moment.
    const parameters = Object.fromEntries(
      Object.entries(status).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate }]),
    );
    const connectionStatus = { category: 'CONNECTED' as const };
    getStore().dispatch(
      actions.storeAppliances([{ ...record, macAddress, connectionStatus, lastShadow: { parameters } }]),
    );
    const commands = commandsRecord(commandsOf(model));
    getStore().dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));
    getStore().dispatch(actions.setActiveApplianceId(macAddress));
    setStatus('READY');
    const isOpen = spyOn(NavigationService, 'isOpen').mockReturnValue(true);
    const navigate = spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
    // Storybook runs the returned function after the story, so the mocked navigation doesn't leak
    // into the next one.
    return () => [isOpen, navigate].forEach((spy) => spy.mockRestore());
  },
} satisfies Meta<typeof Delayed>;
export default meta;

export const NeverReplacesWhatCooksMeanwhile: StoryObj<typeof meta> = {
  async play() {
    const button = await screen.findByTestId('Save');

    // Somebody starts the oven at its panel in the moment of the press.
    button.click();
    // This runs in the same tick as the click, so the status has changed before anything that the
    // press awaits can go on.
    setStatus('COOKING');
    // A waitFor would pass at once on a value that is still undefined. The fixed pause gives a
    // wrongly sent command time to show up.
    await new Promise((resolve) => setTimeout(resolve, 300));
    await expect(sent()).toBeUndefined();

    setStatus('READY');
    await new Promise((resolve) => setTimeout(resolve, 300));
    // The phone sleeps for hours. What it proposes is still the next half hour.
    const { now } = Date;
    // The substitute calls the kept original, so the clock goes on running, just 8 hours ahead.
    // Changing it notifies nobody, hence the event that follows.
    Date.now = () => now() + 8 * HOUR_MS;
    document.dispatchEvent(new Event('visibilitychange'));
    await new Promise((resolve) => setTimeout(resolve, 300));
    // The pattern below admits 0 to 30 minutes. A time of day proposed before the sleep would by
    // now lie about 16 hours ahead and fail.
    button.click();
    // The time includes the preheating.
    await waitFor(() =>
      expect(sent()).toMatchObject({ prTime: '53', delayTime: expect.stringMatching(/^([12]?\d|30)$/) }),
    );
    Date.now = now;
  },
};

/**
 * For a microwave the press first opens a question, and the command may not be sent until its
 * Start button is pressed.
 */
export const AsksWhatIsInTheMicrowave: StoryObj<typeof meta> = {
  args: { programName: 'PROGRAMS.MW.MICROWAVE' },
  async play() {
    (await screen.findByTestId('Save')).click();
    const start = await screen.findByText('Start');
    await expect(sent()).toBeUndefined();
    await new Promise((resolve) => setTimeout(resolve, 400));
    start.click();
    await waitFor(() => expect(sent()).toHaveProperty('delayTime'));
  },
};

/**
 * The order matters: the live state is made 8 hours old, Save is pressed, another appliance
 * becomes active, and only then does fresh knowledge arrive. The outcome of the press may not be
 * reported to somebody who has moved on.
 */
export const SaysNothingOnceItIsLeft: StoryObj<typeof meta> = {
  async play() {
    const button = await screen.findByTestId('Save');
    getStore().dispatch(liveSlice.actions.setStale(Date.now() - 8 * HOUR_MS));
    button.click();
    await new Promise((resolve) => setTimeout(resolve, 300));
    getStore().dispatch(actions.setActiveApplianceId('another'));
    getStore().dispatch(liveSlice.actions.setKnownAt(Date.now()));
    await new Promise((resolve) => setTimeout(resolve, 300));
    // The search covers the whole document, as a message may be drawn outside the story's own
    // canvas.
    await expect(screen.queryByText(/appliance is offline/)).toBeNull();
  },
};
