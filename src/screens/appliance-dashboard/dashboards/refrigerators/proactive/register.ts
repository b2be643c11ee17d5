/*
 * Registers the screens of the proactive temperature and its additions to other parts of the app.
 * Screens are given as load functions, so their modules are imported only when one is needed, and
 * screens from the same module share an import function. The additions are a lasting choice and a
 * slot through which the main view can start the background watch.
 */
import { lastingChoices } from '@/account/session/lastingChoices';
import type { Subsystem } from '@/app/core/Subsystem';
import { mainViewSlots } from '@/session/delayed/slots';

/**
 * One entry under two screen names below, so both open the same component.
 */
const section = {
  load: async () => (await import('./modes/ProactiveTemperatureSectionScreen')).ProactiveTemperatureSection,
};
/**
 * A module is evaluated once, however often it is imported, so the screens that share one of these
 * functions also share its module.
 */
const modes = () => import('./modes/ModeScreen');
const policies = () => import('./consent/PolicyScreen');
const permissions = () => import('./consent/PermissionScreen');
const flow = () => import('./habit-flow/ProfileHabitScreen');
const habitHeader = async () => (await import('./habit-flow/habitHeaders')).profileHabit;

/** It has no logic of its own: its actions belong to the refrigerators' slice, which is loaded with the first one. */
export const proactiveTemperature: Subsystem = {
  name: 'proactiveTemperature',
  subject: { activeAppliance: true },
  brings: [
    lastingChoices.with({ refrigerator: ['habitsOffsets'] }),
    mainViewSlots.with({
      // The action is written out by hand, as importing the slice for its creator would load it
      // together with this registration. The type must therefore stay equal to the one the
      // refrigerators' code listens for; the compiler doesn't link this text to it.
      startBackgroundProactiveTemperature: (payload) => ({
        type: 'refrigerator/START_BACKGROUND_PROACTIVE_TEMPERATURE',
        payload,
      }),
    }),
  ],
  screens: {
    REFProactiveTemperatureSection: section,
    ProactiveTemperatureSection: section,
    ShoppingBasedTemperature: { load: async () => (await modes()).ShoppingBasedTemperature },
    WeatherBasedTemperature: { load: async () => (await modes()).WeatherBasedTemperature },
    HabitsBasedTemperature: { load: async () => (await modes()).HabitsBasedTemperature },
    ProactiveTemperaturePrivacy: { load: async () => (await policies()).ProactiveTemperaturePrivacy },
    WeatherPolicy: { load: async () => (await policies()).WeatherPolicy },
    HabitsPolicy: { load: async () => (await policies()).HabitsPolicy },
    ProactiveTemperaturePermission: { load: async () => (await permissions()).ProactiveTemperaturePermission },
    WeatherPermission: { load: async () => (await permissions()).WeatherPermission },
    ProfileTemperaturePrivacy: {
      load: async () => (await import('./consent/ProfileTemperaturePrivacyScreen')).ProfileTemperaturePrivacy,
    },
    WebViewPolicy: {
      load: async () => (await import('./consent/WebViewPolicyScreen')).WebViewPolicy,
      subject: { activeAppliance: 'kept' },
    },
    ProfileHabitRefrigerator: {
      load: async () => (await flow()).ProfileHabitContainer,
      header: habitHeader,
    },
    ProfileHabitQuestionTwoRefrigerator: {
      load: async () => (await flow()).ProfileHabitQuestionTwo,
      header: habitHeader,
    },
    SearchContainer: {
      // Needs a callback among its parameters, to which the chosen supermarket can be given.
      // MapsContainer below also needs a region to start from.
      load: async () => (await import('./supermarkets/SearchContainerScreen')).SearchContainer,
      subject: { activeAppliance: 'kept', params: { onSelectSuperMarket: 'function' } },
    },
    MapsContainer: {
      load: async () => (await import('./supermarkets/MapsContainerScreen')).MapsContainer,
      subject: { activeAppliance: 'kept', params: { onSelectSuperMarket: 'function', initialRegion: 'object' } },
    },
  },
};
