import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { AccountRoute } from '../model/accountRoutes';
import { familyEpics } from './familyEpics';
import { multiAccountSlice } from './state/multiAccountSlice';

export const family: Subsystem = {
  name: 'family',
  slices: [multiAccountSlice],
  epics: familyEpics,
  screens: {
    [AccountRoute.CreateFamilySharing]: {
      load: async () => (await import('./CreateFamilySharingScreen')).CreateFamilySharingScreen,
    },
    [Screen.FamilySharing]: { load: async () => (await import('./FamilySharingScreen')).FamilySharingScreen },
    [AccountRoute.ShareLinkFamilySharing]: {
      load: async () => (await import('./ShareLinkFamilySharingScreen')).ShareLinkFamilySharingScreen,
    },
    [AccountRoute.ScanQrFamilySharing]: {
      load: async () => (await import('./ScanQrFamilySharingScreen')).ScanQrFamilySharingScreen,
    },
    [Screen.FamilyInvitation]: { load: async () => (await import('./FamilyInvitationScreen')).FamilyInvitationScreen },
    [Screen.OwnerChoice]: { load: async () => (await import('./OwnerChoiceScreen')).OwnerChoiceScreen },
    [AccountRoute.ApplianceOwnerList]: {
      load: async () => (await import('./ApplianceOwnerListScreen')).ApplianceOwnerListScreen,
    },
    [AccountRoute.FaqAndHowToFamilySharing]: {
      load: async () => (await import('./FaqAndHowToFamilySharingScreen')).FaqAndHowToFamilySharingScreen,
    },
  },
};
