import type { PayloadAction } from '@reduxjs/toolkit';
import { request, settersOf } from '@/app/core/defineSlice';
import type { FamilySizeTypes } from '../model/FamilySizeTypes';

export interface StoredProfile {
  profileName: string | null;
  /** Whether the appliance currently uses the profile's temperatures. */
  active: boolean | undefined;
  defaultTemperature: unknown;
}

export const NO_PROFILE: StoredProfile = { profileName: null, active: false, defaultTemperature: null };

/** State that belongs to one refrigerator. */
export const applianceProfile = {
  profile: null as StoredProfile | null,
  profileLoader: false,
  /** Whether loading or saving the profile or the household's size has failed. */
  profileFailure: null as 'read' | 'write' | null,
};

export const profileState = {
  ...applianceProfile,
  familySize: null as FamilySizeTypes | null,
  familySizeLoader: false,
  profilePrivacyRead: false,
  profilePrivacyAgreed: false,
  /** The consent as stored on the device. */
  privacyAgreement: false,
};
type State = typeof profileState;

const to = settersOf<State>();

/** The personal temperature profile, the household's size and the consent to both. */
export const profileCases = {
  retrieveProfile: request(),
  /** Takes the profile's name. */
  setProfile: request<string>(),
  setProfileTemperature: request<boolean>(),
  storeProfile: to('profile'),
  setProfileLoader: to('profileLoader'),
  storeProfileFailure: to('profileFailure'),

  retrieveFamilySize: request(),
  setFamilySize: request<FamilySizeTypes>(),
  storeFamilySize: to('familySize'),
  setFamilySizeLoader: to('familySizeLoader'),

  retrievePrivacyPolicyProactiveTemperature: request(),
  sendProfileTemperaturePrivacy: request<boolean>(),
  storePrivacyAgreement(state: State, { payload }: PayloadAction<boolean>) {
    state.privacyAgreement = payload;
    state.profilePrivacyAgreed = payload;
  },
  storePrivacyProfileTemperatureRead: to('profilePrivacyRead'),
  storePrivacyProfileTemperatureAgreed: to('profilePrivacyAgreed'),
};

export const profileSelectors = {
  getProfile: (state: State) => state.profile,
  getProfileLoader: (state: State) => state.profileLoader,
  getProfileFailure: (state: State) => state.profileFailure,
  getFamilySize: (state: State) => state.familySize,
  getFamilySizeLoader: (state: State) => state.familySizeLoader,
  getPrivacyAgreement: (state: State) => state.privacyAgreement,
  getProfileTemperaturePrivacyRead: (state: State) => state.profilePrivacyRead,
  getProfileTemperaturePrivacyAgreed: (state: State) => state.profilePrivacyAgreed,
};
