/*
 * Activates a profile on the active appliance and records it in the slice. The thunk goes to the
 * dashboard first, so the person is back there even if the appliance turns out to be disconnected.
 * After that check it sends the temperatures, stores the profile, reports the events and switches
 * off default modes. The announcement takes one of two ways, depending on the origin.
 */
import type { AppThunk } from '@/app/core/storeHandle';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { showDashboardWith } from '@/app/frame/navigation/showDashboard';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { disableActivatedDefaultModes } from '../zones/sendZoneMode';
import { followUp } from './followUp';
import { temperaturesOf, type BrandProfile } from './model/brandProfiles';
import { OriginPathProfileTemperature } from './model/OriginPathProfileTemperature';
import type { Tell } from './model/Tell';
import { sendProfileTemperatures } from './sendProfileTemperatures';

const { actions, selectors } = refrigeratorSlice;
const { getActiveAppliance } = appliancesSlice.selectors;
const { ACTIVATE_PROFILE, TURN_ON } = MixpanelCtaTypes;

/** By then the appliance and the cloud have usually responded. */
const FOLLOW_UP_MS = 5000;

/** Returns to the dashboard, whose cards show the new temperatures as pending. */
export const activateProfile =
  (profile: BrandProfile, origin: OriginPathProfileTemperature | undefined, tell: Tell): AppThunk =>
  (dispatch, getState) => {
    // For the quick set, the dashboard announces the result itself when it finds this route
    // parameter, so the delayed follow-up below is skipped. Otherwise the person would be told
    // twice.
    const showNotificationQuickSet = origin === OriginPathProfileTemperature.QUICK_SET_DASHBOARD_MODAL;
    showDashboardWith({ params: { showNotificationQuickSet } });
    const appliance = getActiveAppliance(getState());
    // Leaves before anything is sent, stored or reported, so a disconnected appliance doesn't end
    // up with a profile marked as active.
    if (appliance?.connectionStatus?.category !== 'CONNECTED') return tell('REF.RECIPES.NOT_CONNECTED');

    const familyType = selectors.getFamilySize(getState());
    dispatch(sendProfileTemperatures(temperaturesOf(profile, familyType), true));
    dispatch(actions.setProfile(profile.id));
    mixpanelCtaInteraction({ ctaType: ACTIVATE_PROFILE, familyType, profileType: profile.name });
    mixpanelCtaInteraction({ ctaType: TURN_ON, familyType, profileType: profile.id });
    mixpanelCtaInteraction({ ctaType: TURN_ON, familyType, profileType: profile.name });
    dispatch(disableActivatedDefaultModes());
    // The address and the profile are fixed now, so the follow-up concerns this appliance even if
    // another becomes active within the five seconds.
    if (!showNotificationQuickSet)
      setTimeout(() => dispatch(followUp(appliance.macAddress, profile, tell)), FOLLOW_UP_MS);
    // Doesn't wait for the timer: the profile is marked as active right after sending.
    dispatch(actions.setProfileTemperature(true));
  };
