/*
 * Checks that a question about resetting one scanner's dust disappears when another scanner
 * becomes active. The wrapper uses the active id as key, so a switch replaces the popup by a fresh
 * one.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, waitFor } from 'storybook/test';
import { useAppSelector } from '@/app/core/hooks';
import { getStore } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { airScannerSlice } from '../state/airScannerSlice';
import { ResetDustPopup } from './ResetDustPopup';

const { actions, selectors } = appliancesSlice;

/** As in the dashboard, which is mounted anew for another scanner. */
const PopupOfActive = () => <ResetDustPopup key={useAppSelector(selectors.getActiveApplianceId)} />;

const meta = {
  component: PopupOfActive,
  parameters: { slices: [airScannerSlice, appliancesSlice, demoSlice] },
} satisfies Meta<typeof PopupOfActive>;
export default meta;

export const IsNotAskedAboutAnotherScanner: StoryObj<typeof meta> = {
  async play() {
    const { dispatch } = getStore();
    dispatch(actions.setActiveApplianceId('kitchen'));
    dispatch(airScannerSlice.actions.setModalResetDust(true));
    // The popup has to be seen first, or its absence below would prove nothing.
    await waitFor(() => expect(screen.getByTestId('reset-dust')).toBeVisible());
    dispatch(actions.setActiveApplianceId('bedroom'));
    // The story never sets the modal to false, so the popup's disappearance has to come from the
    // switch to 'bedroom'.
    await waitFor(() => expect(screen.queryByTestId('reset-dust')).toBeNull());
  },
};
