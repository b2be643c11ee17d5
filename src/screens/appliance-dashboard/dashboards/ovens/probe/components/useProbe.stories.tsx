/*
 * Checks that the search for probes is off while a page of another appliance lies over the probe
 * page, and on again afterwards. The component under test does nothing but watch, and the flag is
 * read straight from the store.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, waitFor } from 'storybook/test';
import { Typography } from '@/_shared/design-system/components/Typography';
import { getStore } from '@/app/core/storeHandle';
import { restsUnderOther, visitOther } from '@/appliances/components/restsUnderOther';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { accessoriesSlice } from '../state/accessoriesSlice';
import { useProbeWatch } from './useProbe';

function Probes() {
  useProbeWatch();
  return <Typography variant="body_md_regular">21 °C</Typography>;
}

const Page = restsUnderOther(Probes);
const meta = { component: Page, parameters: { slices: [appliancesSlice, accessoriesSlice] } } satisfies Meta;
export default meta;

export const NoSearchBelowAnotherAppliance: StoryObj = {
  async play({ canvas }) {
    const isWatched = () => accessoriesSlice.selectors.getIsWatched(getStore().getState());
    const during: boolean[] = [];
    // Compared only after the visit: exactly one false is expected, so a callback that never ran
    // fails too.
    await visitOther(await canvas.findByText('21 °C'), () => during.push(isWatched()));
    await waitFor(() => expect(isWatched()).toBe(true));
    await expect(during).toEqual([false]);
  },
};
