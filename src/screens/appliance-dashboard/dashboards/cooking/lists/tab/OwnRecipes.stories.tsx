/*
 * Shows the oven's stored functions against a simulated answer. An epic replies to each request
 * for the functions, but only while `isAnswering` is set, so the story controls which request
 * brings the data. An active oven is put in the store before the story is drawn.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { screen } from 'storybook/test';
import { defineEpic } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { restsUnderOther, visitOther } from '@/appliances/components/restsUnderOther';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { asPage } from '@/notifications/asPage';
import { ovenFeaturesSlice } from '../../../ovens/state/ovenFeaturesSlice';
import { hobsSlice } from '../../state/hobsSlice';
import { OwnRecipes } from './OwnRecipes';

const { setActiveApplianceId, storeAppliances } = appliancesSlice.actions;
const { retrieveJollyFunction, storeJollyFunction } = ovenFeaturesSlice.actions;

const List = restsUnderOther(OwnRecipes);
/**
 * The package must be the one that the oven's shadow reports below, since the list shows stored
 * functions only while the two belong together.
 */
const inOven = { packageId: '17', functions: [{ id: 1000, name: 'Bread', steps: [] }] };

let isAnswering: boolean;

const meta = {
  component: List,
  args: { isJollySection: true, showOwn: () => undefined },
  parameters: {
    slices: [appliancesSlice, hobsSlice, ovenFeaturesSlice],
    epics: [
      defineEpic('answer', retrieveJollyFunction, 'latest', () => (isAnswering ? [storeJollyFunction(inOven)] : [])),
    ],
  },
  decorators: [asPage],
  beforeEach() {
    // Module state outlives a story, so it is reset before each run.
    isAnswering = false;
    const { dispatch } = getStore();
    const lastShadow = { parameters: { jollyPackageId: { parNewVal: inOven.packageId, lastUpdate: '' } } };
    dispatch(storeAppliances([{ macAddress: 'own', applianceTypeName: 'OV', lastShadow }]));
    dispatch(setActiveApplianceId('own'));
  },
} satisfies Meta<typeof List>;
export default meta;

/** The first answer came while another oven's page was open above, and was ignored. */
export const AreReadAgainAfterAnotherAppliancesPage: StoryObj<typeof meta> = {
  async play() {
    // Answers are switched on only after the empty list has been seen, so "Bread" can only come
    // from a later request.
    await visitOther(await screen.findByText('Nothing saved in the oven'), () => (isAnswering = true));
    await screen.findByText('Bread');
  },
};
