import type { AppState } from '@/app/core/AppState';
import type { AppThunk } from '@/app/core/storeHandle';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { getOpenWishes, getRefrigeratorStatus } from '../zones/state/refrigeratorStatus';
import { temperaturesOf, type BrandProfile } from './model/brandProfiles';
import { isSetTo } from './model/profileSettings';
import type { Tell } from './model/Tell';

const { actions, selectors } = refrigeratorSlice;

const LOOK_MS = 250;

const isOnItsWay = (state: AppState) =>
  selectors.getProfileLoader(state) ||
  Object.values(getOpenWishes(state) ?? {}).some((wish) => wish && wish.stage !== 'failed');

/**
 * Shows whether a profile was activated, once the cloud and the appliance have responded, unless the person has made
 * another change. If the appliance rejects the temperatures, the profile is switched off again.
 */
export const followUp =
  (macAddress: string, profile: BrandProfile, tell: Tell, success = 'REF.PERSONAL_PROFILE.IS_ON'): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    if (appliancesSlice.selectors.getActiveApplianceId(state) !== macAddress) return;
    if (isOnItsWay(state))
      return void setTimeout(() => dispatch(followUp(macAddress, profile, tell, success)), LOOK_MS);

    const stored = selectors.getProfile(state);
    if (stored?.profileName !== profile.id || !stored.active) return;
    if (isSetTo(getRefrigeratorStatus(state), temperaturesOf(profile, selectors.getFamilySize(state))))
      return tell(success, { profile: translate(profile.name) });
    dispatch(actions.setProfileTemperature(false));
    tell('REF.PERSONAL_PROFILE.NOT_TAKEN');
  };
