import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { screen } from 'storybook/test';
import { Typography } from '@/_shared/design-system/components/Typography';
import { getStore } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { airToWaterSlice } from '../../state/airToWaterSlice';
import { withMode } from '../model/globalSchedule';
import { useGlobalDraft } from './useGlobalDraft';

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

/** A notice has opened another heat pump above the list of modes, from which one is chosen afterwards. */
export const StaysOffAndNamed: StoryObj<typeof meta> = {
  async play() {
    const { dispatch } = getStore();
    const { turnTo, storeScheduleGlobalMode } = airToWaterSlice.actions;
    await screen.findByText('Winter false undefined');
    dispatch(turnTo('own'));
    dispatch(turnTo('other'));
    dispatch(storeScheduleGlobalMode(withMode(undefined, '1')));
    await screen.findByText('Winter false 1');
  },
};
