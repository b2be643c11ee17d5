/*
 * Describes the family feature to the app as one object: its name, its state slice, its epics and
 * a map from route names to screens. Each screen is given as a loader with a dynamic import, so
 * its module is requested when the loader is called, not when this object is built.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { familyEpics } from './familyEpics';
import { multiAccountSlice } from './state/multiAccountSlice';

export const family: Subsystem = {
  name: 'family',
  slices: [multiAccountSlice],
  epics: familyEpics,
  screens: {
    CreateFamilySharing: {
      // `openFamilySharing` navigates to this key by its literal text, so the two have to be
      // renamed together.
      load: async () => (await import('./CreateFamilySharingScreen')).CreateFamilySharingScreen,
    },
    [Screen.FamilySharing]: { load: async () => (await import('./FamilySharingScreen')).FamilySharingScreen },
    ShareLinkFamilySharing: {
      load: async () => (await import('./ShareLinkFamilySharingScreen')).ShareLinkFamilySharingScreen,
    },
    ScanQrFamilySharing: {
      load: async () => (await import('./ScanQrFamilySharingScreen')).ScanQrFamilySharingScreen,
    },
    [Screen.FamilyInvitation]: { load: async () => (await import('./FamilyInvitationScreen')).FamilyInvitationScreen },
    [Screen.OwnerChoice]: { load: async () => (await import('./OwnerChoiceScreen')).OwnerChoiceScreen },
    ApplianceOwnerList: {
      load: async () => (await import('./ApplianceOwnerListScreen')).ApplianceOwnerListScreen,
    },
    FaqAndHowToFamilySharing: {
      load: async () => (await import('./FaqAndHowToFamilySharingScreen')).FaqAndHowToFamilySharingScreen,
    },
  },
};
