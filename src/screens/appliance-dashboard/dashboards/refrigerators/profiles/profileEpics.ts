/*
 * Keeps the selected profile, its on/off state and the household's size in step with the cloud.
 * Each epic turns an action into a request and its answer into further actions. The profile's
 * requests are made for an appliance, those for the size aren't. An accepted write is stored and
 * followed by the matching read, and selecting a profile also switches its temperatures on.
 */
import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { requestEpic } from '@/app/frame/requestEpic';
import { openApplianceEpic } from '@/appliances/applianceEpic';
import { demoSlice } from '@/appliances/state/demoSlice';
import { httpClients } from '@/services/httpClients';
import { FamilySizeTypes } from '../model/FamilySizeTypes';
import { NO_PROFILE, type StoredProfile } from '../state/profileState';
import { refrigeratorSlice } from '../state/refrigeratorSlice';

const { actions, selectors } = refrigeratorSlice;
const { setProfileLoader, setFamilySizeLoader, storeProfileFailure } = actions;
const { getIsDemoMode } = demoSlice.selectors;
const client = httpClients.utilityMicroService;

type Loader = (isLoading: boolean) => Action;

/**
 * For reads, `store` ends the loader after an answer, and this does so after a failure.
 */
const reading = (loader: Loader) => ({ onFailure: () => [loader(false), storeProfileFailure('read')] });

/** The loader stays on until the saved data has been reloaded. */
const writing = (loader: Loader) => ({
  // The end of the request yields no action, so the loader is only ended by the read that follows.
  loader: (isLoading: boolean) => (isLoading ? loader(true) : undefined),
  // No read follows a failed write, so the loader has to end here.
  onFailure: () => [loader(false), storeProfileFailure('write')],
});

/** Stores an accepted change at once: the reload that follows may fail, and the demo has nothing to reload. */
const storeChange = (state: AppState, change: Partial<StoredProfile>) =>
  actions.storeProfile({ ...NO_PROFILE, ...selectors.getProfile(state), ...change });

export const profileEpics = [
  openApplianceEpic('retrieveProfileEpic', {
    on: actions.retrieveProfile,
    call: (macAddress) => client.retrieveProfileRef(macAddress),
    store({ profile, active, defaultTemperature }, _, state) {
      // An empty name is stored as null, like a missing one, so "no profile" has a single form.
      const answered = { profileName: profile || null, active, defaultTemperature: defaultTemperature || null };
      // In the demo, a profile already in the store outranks the answer, otherwise the read after
      // a change would undo it.
      const kept = getIsDemoMode(state) ? selectors.getProfile(state) : null;
      return [setProfileLoader(false), actions.storeProfile(kept ?? answered)];
    },
    failureText: 'retrieveProfileEpic:',
    ...reading(setProfileLoader),
  }),

  openApplianceEpic('setProfileEpic', {
    on: actions.setProfile,
    // The client takes the value first and the address second, the reverse of the order here.
    call: (macAddress, profileName) => client.setProfileRef(profileName, macAddress),
    // Runs only once the name is accepted, so a refused profile doesn't switch any temperatures
    // on.
    store: (_, profileName, state) => [
      storeChange(state, { profileName }),
      actions.setProfileTemperature(true),
      actions.retrieveProfile(),
    ],
    ...writing(setProfileLoader),
  }),

  openApplianceEpic('setProfileTemperatureEpic', {
    on: actions.setProfileTemperature,
    call: (macAddress, active) => client.setProfileTemperature(active, macAddress),
    store: (_, active, state) => [storeChange(state, { active }), actions.retrieveProfile()],
    ...writing(setProfileLoader),
  }),

  requestEpic('retrieveFamilySizeEpic', {
    on: actions.retrieveFamilySize,
    call: () => client.retrieveFamilyRef(),
    store({ familyType }, _, state) {
      const kept = getIsDemoMode(state) ? selectors.getFamilySize(state) : null;
      const size = kept ?? familyType;
      // If the service has no size directly after one was saved, don't save it again, to avoid an endless loop.
      const wasJustSaved = selectors.getFamilySizeLoader(state);
      // Without a size in the account, the first read finds the loader off and saves SMALL. That
      // write turns the loader on, so if the next read has no size either, it ends in a 'read'
      // failure.
      const withoutSize = wasJustSaved ? storeProfileFailure('read') : actions.setFamilySize(FamilySizeTypes.SMALL);
      // A size outside FamilySizeTypes, such as 'medium', is kept as it came. temperaturesOf then
      // treats it like a big household.
      return [setFamilySizeLoader(false), size ? actions.storeFamilySize(size as FamilySizeTypes) : withoutSize];
    },
    failureText: 'retrieveFamilySizeEpic:',
    ...reading(setFamilySizeLoader),
  }),

  requestEpic('setFamilySizeEpic', {
    on: actions.setFamilySize,
    call: (size) => client.setFamilySizeRef(size),
    store: (_, size) => [actions.storeFamilySize(size), actions.retrieveFamilySize()],
    ...writing(setFamilySizeLoader),
  }),
];
