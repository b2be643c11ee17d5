/*
 * Checks that a profile is requested again when its page returns from below another appliance's.
 * An epic of the story takes the place of the service and answers retrieveProfile only once
 * isAnswering is set, so the first request leaves the text at 'not read'.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { screen } from 'storybook/test';
import { Typography } from '@/_shared/design-system/components/Typography';
import { defineEpic } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { restsUnderOther, visitOther } from '@/appliances/components/restsUnderOther';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { NO_PROFILE } from '../state/profileState';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { useProfileTemperature } from './useProfileTemperature';

const { setActiveApplianceId } = appliancesSlice.actions;
const { retrieveProfile, storeProfile } = refrigeratorSlice.actions;

const Profile = restsUnderOther(() => (
  <Typography variant="body_md_regular">{useProfileTemperature().profile.profileName ?? 'not read'}</Typography>
));

/**
 * The epic reads this at each request, and beforeEach resets it so that a replay starts
 * unanswered.
 */
let isAnswering: boolean;

const meta = {
  title: 'Refrigerators/Profile',
  component: Profile,
  parameters: {
    slices: [appliancesSlice, refrigeratorSlice],
    epics: [
      defineEpic('answer', retrieveProfile, 'latest', () =>
        isAnswering ? [storeProfile({ ...NO_PROFILE, profileName: 'vegan' })] : [],
      ),
    ],
  },
  beforeEach() {
    isAnswering = false;
    // The hook requests a profile only if there is an active appliance.
    getStore().dispatch(setActiveApplianceId('own'));
  },
} satisfies Meta<typeof Profile>;
export default meta;

/** The first answer came too late: another appliance's page was open above. */
export const IsReadAgainAfterAnotherAppliancesPage: StoryObj<typeof meta> = {
  async play() {
    // Answers start during the visit. As the store still has no profile, 'vegan' can only come
    // from a new request after that.
    await visitOther(await screen.findByText('not read'), () => (isAnswering = true));
    await screen.findByText('vegan');
  },
};
