import { useEffect, useLayoutEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { FamilySizeTypes } from '../model/FamilySizeTypes';
import { NO_PROFILE } from '../state/profileState';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { useRefrigeratorStatus } from '../zones/useRefrigeratorStatus';
import { profilesOf } from './model/brandProfiles';
import { isInForce } from './model/profileSettings';

const { actions, selectors } = refrigeratorSlice;
const { getActiveAppliance, getActiveApplianceId } = appliancesSlice.selectors;

/** The active refrigerator's profiles, the selected one, and the household's size. Missing data is requested. */
export function useProfileTemperature() {
  const dispatch = useAppDispatch();
  const macAddress = useAppSelector(getActiveApplianceId);
  const listProfiles = profilesOf(useAppSelector((state) => getActiveAppliance(state)?.brand));
  const stored = useAppSelector(selectors.getProfile);
  const selectedBrandProfile = listProfiles.find(({ id }) => id === stored?.profileName);
  const status = useRefrigeratorStatus();
  const familySize = useAppSelector(selectors.getFamilySize);
  // Loading the size may also save a default one, which requires consent.
  const isAgreed = useAppSelector(selectors.getProfileTemperaturePrivacyAgreed);

  // A layout effect also runs when its page is back from below another refrigerator's, which an answer may have missed.
  useLayoutEffect(() => {
    if (macAddress && !stored) dispatch(actions.retrieveProfile());
  }, [dispatch, macAddress, stored]);
  useEffect(() => {
    if (isAgreed && !familySize) dispatch(actions.retrieveFamilySize());
  }, [dispatch, isAgreed, familySize]);

  return {
    listProfiles,
    selectedBrandProfile,
    profile: stored ?? NO_PROFILE,
    profileisActive: !!stored?.active && !!selectedBrandProfile && isInForce(status, selectedBrandProfile),
    familySize,
    isKnown: !!stored && !!familySize,
    setProfile: (name: string) => void dispatch(actions.setProfile(name)),
    setProfileTemperature: (isOn: boolean) => void dispatch(actions.setProfileTemperature(isOn)),
    setFamilySize: (size: FamilySizeTypes) => void dispatch(actions.setFamilySize(size)),
  };
}
