/*
 * Checks in stories when the support page asks for its help again after another page has covered
 * it. An epic replaces the cloud and answers each category request at once, through a mock that
 * also counts the requests. One story empties the stored help while the page is covered and
 * expects it back, the other leaves it alone and expects no request.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, waitFor } from 'storybook/test';
import { coverPage } from '@/_shared/blocks/pagesInStory';
import { defineEpic } from '@/app/core/defineEpic';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { frame } from '@/app/frame/register';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { asPage } from '@/notifications/asPage';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { forgetHelp } from './helpRequests';
import { supportSlice } from './state/supportSlice';
import { SupportScreen } from './SupportScreen';

const { retrieveSupportCategory, storeSupportGuideHelpCategory } = supportSlice.actions;

/**
 * An empty list is enough: the page shows its rows, with troubleshooting among them, as soon as
 * categories are defined.
 */
const answer = fn(() => [storeSupportGuideHelpCategory({ categories: [] })]);

const meta = {
  component: SupportScreen,
  parameters: {
    slices: [...(frame.slices ?? []), appliancesSlice, configSlice, demoSlice, supportSlice, utilsSlice],
    epics: [defineEpic('answer', retrieveSupportCategory, 'latest', () => answer())],
  },
  decorators: [asPage],
  // SupportScreen renders nothing without an active appliance, so both stories need one before
  // they start.
  beforeEach() {
    const { dispatch } = getStore();
    dispatch(appliancesSlice.actions.storeAppliances([{ macAddress: 'hood', applianceTypeName: 'HO' }]));
    dispatch(appliancesSlice.actions.setActiveApplianceId('hood'));
  },
} satisfies Meta<typeof SupportScreen>;
export default meta;

/** The same page may be open twice: as a tab, and from the page for removing the appliance. */
export const BelowAnotherHelpPage: StoryObj<typeof meta> = {
  async play() {
    await screen.findByTestId('troubleshooting');
    coverPage();
    forgetHelp().forEach(getStore().dispatch);
    // Proves that the rows are really gone. Otherwise the last search could find the old row and
    // pass without a new request.
    await waitFor(() => expect(screen.queryByTestId('troubleshooting')).toBeNull());
    NavigationService.goBack();
    await screen.findByTestId('troubleshooting');
  },
};

/** Nothing is missing then. Without a network, a new request would say that it is. */
export const AfterAMereReturn: StoryObj<typeof meta> = {
  async play() {
    await screen.findByTestId('troubleshooting');
    // Forgets the request of the first load, so that the final check counts only what happens from
    // here on.
    answer.mockClear();
    coverPage();
    await waitFor(() => expect(screen.getByTestId('troubleshooting')).not.toBeVisible());
    NavigationService.goBack();
    await waitFor(() => expect(screen.getByTestId('troubleshooting')).toBeVisible());
    await expect(answer).not.toHaveBeenCalled();
  },
};
