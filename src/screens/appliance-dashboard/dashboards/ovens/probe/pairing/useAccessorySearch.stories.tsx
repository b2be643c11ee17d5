/*
 * Checks in a rendered page that a probe which is paired already is left out of the search results
 * but named in a hint, and that the search goes on for others. An epic takes the place of the
 * radio, and `searched` records which ids each search was told to leave out.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, waitFor } from 'storybook/test';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { defineEpic } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { easyEnrollSlice } from '@/screens/enrollment/radio/state/easyEnrollSlice';
import { accessoriesSlice, probeActions } from '../state/accessoriesSlice';
import { BleRadarAccessoryScreen } from './BleRadarAccessoryScreen';

const searched = fn<(without: readonly string[] | undefined) => void>();
/**
 * The first one is paired before the story starts, the second isn't. Their names end like their
 * ids: SP-01 and SP-02.
 */
const heard = ['02-4b-55-56-7c-01', '02-4b-55-56-7c-02'].map((id) => ({
  id,
  deviceId: id,
  name: `SP-${id.slice(-2)}`,
  temperature: 20,
  batteryLevel: 90,
}));

const meta = {
  title: 'Ovens/The search for a probe',
  component: BleRadarAccessoryScreen,
  parameters: {
    slices: [accessoriesSlice, appliancesSlice, easyEnrollSlice],
    epics: [
      defineEpic('search', probeActions.startBleAccessory, 'sideBySide', ({ payload: { options } }) => {
        searched(options.without);
        // Only the first search, which leaves nothing out, finds something here. The second probe
        // is dispatched by the story itself.
        return options.without?.length === 0 ? [probeActions.storeSearchingAccessory(heard[0]!)] : [];
      }),
    ],
  },
  render: () => (
    <StoryStack>
      <BleRadarAccessoryScreen />
    </StoryStack>
  ),
  beforeEach() {
    // The mock outlives a run, and the calls are compared exactly, so those of an earlier run
    // would count as well.
    searched.mockClear();
    const paired = { macAddress: heard[0]!.id, applianceTypeName: 'SP' as const };
    getStore().dispatch(appliancesSlice.actions.storeAppliances([paired]));
  },
} satisfies Meta<typeof BleRadarAccessoryScreen>;
export default meta;

export const TellsOfOneThatIsInTheListAlready: StoryObj<typeof meta> = {
  async play({ canvas }) {
    // The hint comes after six seconds without a listed probe, so the wait has to be longer than
    // that.
    await canvas.findByText('It’s in your account already', {}, { timeout: 8000 });
    await expect(canvas.queryByText('SP-01')).toBeNull();
    getStore().dispatch(probeActions.storeSearchingAccessory(heard[1]!));
    await canvas.findByText('SP-02');
    await expect(canvas.queryByText('SP-01')).toBeNull();
    const ids = heard.map(({ id }) => id);
    // Each probe that is heard starts another search: first without none, then without the first,
    // then without both. The wait is needed because a search starts from a timeout.
    await waitFor(() => expect(searched.mock.calls).toEqual([[[]], [ids.slice(0, 1)], [ids]]));
  },
};
