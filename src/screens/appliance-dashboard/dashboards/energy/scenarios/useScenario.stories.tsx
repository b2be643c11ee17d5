import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Suspense } from 'react';
import { expect, screen, waitFor } from 'storybook/test';
import { defineEpic } from '@/app/core/defineEpic';
import { useAppSelector } from '@/app/core/hooks';
import { getStore } from '@/app/core/storeHandle';
import { Rest } from '@/app/frame/navigation/withSubject';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { energySlice } from '../state/energySlice';
import { useScenario } from './useScenario';

const { setActiveApplianceId, storeAppliances } = appliancesSlice.actions;
const { forgetScenario, retrieveScenario, setCurrentScenario } = energySlice.actions;

const Scenario = () => <p>{useScenario('own').reading ?? 'loading'}</p>;

/** Rests while another appliance is active, as a page does. */
function Page() {
  const isOther = useAppSelector(appliancesSlice.selectors.getActiveApplianceId) === 'other';
  return <Suspense>{isOther ? <Rest /> : <Scenario />}</Suspense>;
}

const meta = {
  title: 'Energy/Scenario of the open appliance',
  component: Page,
  parameters: {
    slices: [appliancesSlice, energySlice],
    epics: [defineEpic('answer', retrieveScenario, 'latest', () => [setCurrentScenario(null)])],
  },
  beforeEach: () => void getStore().dispatch(storeAppliances([{ macAddress: 'inverter', applianceTypeName: 'IN' }])),
} satisfies Meta<typeof Page>;
export default meta;

export const IsReadAgainAfterAnotherAppliancesPage: StoryObj<typeof meta> = {
  async play() {
    const { dispatch } = getStore();
    const shown = await screen.findByText('read');
    dispatch(setActiveApplianceId('other'));
    await waitFor(() => expect(shown).not.toBeVisible());
    dispatch(forgetScenario());
    dispatch(setActiveApplianceId('own'));
    await waitFor(() => expect(screen.getByText('read')).toBeVisible());
  },
};
