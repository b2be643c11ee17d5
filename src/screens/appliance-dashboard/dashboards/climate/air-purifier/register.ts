/*
 * Declares the purifier's screens, logic and additions to shared parts of the app without loading
 * their code. Each `load` or `header` is a function that imports its module only when called, so a
 * static import of a screen here would defeat that. The additions marked `for: ['AP']` name the
 * appliance type that they are meant for.
 */
import { lastingChoices } from '@/account/session/lastingChoices';
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { ownScheduleScreens } from '@/scheduling/forms/model/ownScheduleScreens';
import { tabBarCompanions } from '../../../frame/model/framePoints';
import { dashboardBodies } from '../../../model/dashboardBodies';

/**
 * The headers share one module, which is evaluated once however many of them are requested.
 */
const headers = async () => (await import('./airPurifierRouteHeaders')).airPurifierRouteHeaders;

export const airPurifiers: Subsystem = {
  name: 'airPurifiers',
  subject: { activeAppliance: true },
  logic: { slices: ['airPurifier'], load: async () => (await import('./logic')).logic },
  screens: {
    [Screen.QBreviaReminder]: {
      load: async () => (await import('./reminders/SanitisingReminderScreen')).SanitisingReminderScreen,
      header: async () => (await headers()).reminder,
    },
    SanitisingReminderList: {
      load: async () => (await import('./reminders/SanitisingReminderListScreen')).SanitisingReminderList,
      header: async () => (await headers()).reminderList,
    },
    ApplianceCommandPage: {
      load: async () => (await import('./reminders/ApplianceCommandScreen')).ApplianceCommandPage,
    },
    [Screen.COAlert]: {
      load: async () => (await import('./co-alert/COAlertScreen')).COAlertScreen,
      header: async () => (await headers()).coAlert,
      subject: { activeAppliance: 'kept' },
    },
    ApplianceMultiError: {
      // It needs no `header` here, since the screen gives its title to `PageFrame` itself.
      // `openFaultHelp` navigates to it by this name.
      load: async () => (await import('./faults/ApplianceMultiErrorScreen')).ApplianceMultiErrorScreen,
    },
  },
  brings: [
    lastingChoices.with({ airPurifier: ['scheduleOffsets'] }),
    dashboardBodies.with({
      for: ['AP'],
      load: async () => (await import('./dashboard/AirPurifierDashboard')).AirPurifierDashboard,
    }),
    tabBarCompanions.with({
      for: ['AP'],
      load: async () => (await import('./components/AllergyPrivacyPopup')).AllergyPrivacyPopup,
    }),
    ownScheduleScreens.with({
      for: ['AP'],
      load: async () => (await import('./sleep/SleepModeScheduleScreen')).SleepModeScheduleScreen,
    }),
  ],
};
