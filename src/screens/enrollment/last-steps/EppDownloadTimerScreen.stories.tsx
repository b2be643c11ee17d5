/*
 * Shows the page of the second download in Storybook, once with the countdown and once with the
 * time used up. A wrapper puts an appliance and the time-out flag into the store, then mounts the
 * page. Both stories share one check, that the button to the home screen is there.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useLayoutEffect } from 'react';
import { expect, screen } from 'storybook/test';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import {
  enrollmentActions as actions,
  enrollmentSelectors as selectors,
  enrollmentSlice,
} from '../state/enrollmentSlice';
import { EppDownloadTimerScreen } from './EppDownloadTimerScreen';

function Download({ isOver }: { isOver: boolean }) {
  const dispatch = useAppDispatch();
  const isAdded = useAppSelector((state) => !!selectors.getApplianceData(state).macAddress);
  useLayoutEffect(() => {
    dispatch(actions.storeFoundAppliance({ macAddress: 'aa', applianceTypeName: 'WM' } as never));
    dispatch(actions.setTimeOutEPPDownload(isOver));
  }, [dispatch, isOver]);
  // The page reads the appliance once, at its first render, and goes home if it has no MAC
  // address. It is therefore mounted only when the store has one.
  return isAdded && <EppDownloadTimerScreen />;
}

const meta = {
  title: 'Enrollment/Second download',
  component: Download,
  parameters: { slices: [appliancesSlice, configSlice, demoSlice, enrollmentSlice, loadersSlice, utilsSlice] },
  args: { isOver: false },
  render: (props) => (
    <StoryStack>
      <Download {...props} />
    </StoryStack>
  ),
  // `findByRole` waits for the button, as the first render of the wrapper may still be empty.
  play: async () => {
    await expect(await screen.findByRole('button', { name: 'Go to home screen' })).toBeVisible();
  },
} satisfies Meta<typeof Download>;
export default meta;

type Story = StoryObj<typeof meta>;
export const GoesOnWithoutThePage: Story = {};
/** Keeping on or removing the appliance aren't the only ways out. */
export const TakesTooLong: Story = { args: { isOver: true } };
