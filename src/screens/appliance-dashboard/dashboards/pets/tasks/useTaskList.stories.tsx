/*
 * Draws the upcoming and past pet tasks as lines of text, and plays two stories in which a day
 * ends while the page is open. Two epics answer the hooks' requests in place of the service. They
 * date their tasks by the clock at the moment of the request, so a line with a new date proves
 * that a hook has asked again.
 */
import { NavigationContext } from '@react-navigation/native';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, waitFor } from 'storybook/test';
import { Typography } from '@/_shared/design-system/components/Typography';
import { isoDay } from '@/app/core/dates';
import { defineEpic } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { setClock } from '@/app/core/test/setClock';
import { useNow } from '@/app/core/useNow';
import { utilsSlice } from '@/services/state/utilsSlice';
import { petsSlice } from '../state/petsSlice';
import { movedDay } from './model/taskDays';
import { comingDays, pastDays } from './model/taskList';
import { useTaskHistory, useTaskList } from './useTaskList';

const { retrieveUpcomingPetTasks, storeUpcomingPetTasks, setPetTasksLoading } = petsSlice.actions;
const { retrievePetTasksHistory, storePetTasksHistory } = petsSlice.actions;

const { getDeviceIsConnected } = utilsSlice.selectors;

/** Only the service knows the next day of a daily task. */
const read = defineEpic('read', retrieveUpcomingPetTasks, 'latest', (_, state) => {
  // Computed for each request rather than once, so an answer after midnight is dated 2026-01-14.
  const nextNotificationDate = isoDay(Date.now());
  const task = { id: 1, taskName: 'Ear drops', category: 'MEDICINE', nextNotificationDate };
  // Offline no tasks are stored, but the loading flag that was set with the request is cleared all
  // the same.
  return [...(!getDeviceIsConnected(state) ? [] : [storeUpcomingPetTasks([task])]), setPetTasksLoading(false)];
});

const readHistory = defineEpic('readHistory', retrievePetTasksHistory, 'latest', () => {
  // When asked on the 14th this is 2026-01-13, the date that the first story waits for.
  const notificationDate = movedDay(isoDay(Date.now()), -1);
  return [storePetTasksHistory([{ id: 1, taskName: 'Eye drops', category: 'MEDICINE', notificationDate }])];
});

function Tasks() {
  const { tasks } = useTaskList();
  const { history } = useTaskHistory();
  const days = [...pastDays(history), ...comingDays(tasks, useNow(isoDay))];
  return days.map(({ day, tasks: [task] }) => (
    <Typography key={day} variant="body_md_regular">{`${task?.taskName} ${day}`}</Typography>
  ));
}

/**
 * A page that is in focus and never loses it, as its listeners are never called. This keeps
 * changes of focus out of the stories as a cause of reloading.
 */
const page = { getParent: () => undefined, isFocused: () => true, addListener: () => () => {} };

const meta = {
  component: Tasks,
  parameters: { slices: [petsSlice, utilsSlice], epics: [read, readHistory] },
  // Ten seconds before midnight, so the day changes well within the 20 seconds that `midnight`
  // allows.
  beforeEach: () => setClock('2026-01-13T23:59:50'),
  render: () => (
    <NavigationContext value={page as never}>
      <Tasks />
    </NavigationContext>
  ),
} satisfies Meta<typeof Tasks>;
export default meta;

const midnight = { timeout: 20_000 };

export const OpenOverMidnight: StoryObj<typeof meta> = {
  async play() {
    // The phone may be wrong about a network.
    getStore().dispatch(utilsSlice.actions.setInternetConnectionStatus('DISCONNECTED'));
    await screen.findByText('Ear drops 2026-01-13');
    await screen.findByText('Ear drops 2026-01-14', {}, midnight);
    await screen.findByText('Eye drops 2026-01-13');
  },
};

export const OfflineOverMidnight: StoryObj<typeof meta> = {
  async play() {
    const setConnected = (isConnected: boolean) =>
      getStore().dispatch(utilsSlice.actions.setDeviceIsConnected(isConnected));
    await screen.findByText('Ear drops 2026-01-13');
    // Cut off before midnight, so a request on the new day brings no tasks. The line of the 13th
    // then has to vanish instead of staying with a past date.
    setConnected(false);
    await waitFor(() => expect(screen.queryByText(/Ear drops/)).toBeNull(), midnight);
    // The day doesn't change again here, so the new line has to come from the reconnection.
    setConnected(true);
    await screen.findByText('Ear drops 2026-01-14');
  },
};
