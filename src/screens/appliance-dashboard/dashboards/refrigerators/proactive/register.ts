import { lastingChoices } from '@/account/session/lastingChoices';
import type { Subsystem } from '@/app/core/Subsystem';
import { mainViewSlots } from '@/session/delayed/slots';

const subject = { activeAppliance: true } as const;
const section = {
  load: async () => (await import('./modes/ProactiveTemperatureSectionScreen')).ProactiveTemperatureSection,
  subject,
};
const modes = () => import('./modes/ModeScreen');
const policies = () => import('./consent/PolicyScreen');
const permissions = () => import('./consent/PermissionScreen');
const flow = () => import('./habit-flow/ProfileHabitScreen');
const habitHeader = async () => (await import('./habit-flow/habitHeaders')).profileHabit;

/** It has no logic of its own: its actions belong to the refrigerators' slice, which is loaded with the first one. */
export const proactiveTemperature: Subsystem = {
  name: 'proactiveTemperature',
  brings: [
    lastingChoices.with({ refrigerator: ['habitsOffsets'] }),
    mainViewSlots.with({
      startBackgroundProactiveTemperature: (payload) => ({
        type: 'refrigerator/START_BACKGROUND_PROACTIVE_TEMPERATURE',
        payload,
      }),
    }),
  ],
  screens: {
    REFProactiveTemperatureSection: section,
    ProactiveTemperatureSection: section,
    ShoppingBasedTemperature: { load: async () => (await modes()).ShoppingBasedTemperature, subject },
    WeatherBasedTemperature: { load: async () => (await modes()).WeatherBasedTemperature, subject },
    HabitsBasedTemperature: { load: async () => (await modes()).HabitsBasedTemperature, subject },
    ProactiveTemperaturePrivacy: { load: async () => (await policies()).ProactiveTemperaturePrivacy, subject },
    WeatherPolicy: { load: async () => (await policies()).WeatherPolicy, subject },
    HabitsPolicy: { load: async () => (await policies()).HabitsPolicy, subject },
    ProactiveTemperaturePermission: { load: async () => (await permissions()).ProactiveTemperaturePermission, subject },
    WeatherPermission: { load: async () => (await permissions()).WeatherPermission, subject },
    ProfileTemperaturePrivacy: {
      load: async () => (await import('./consent/ProfileTemperaturePrivacyScreen')).ProfileTemperaturePrivacy,
      subject,
    },
    WebViewPolicy: { load: async () => (await import('./consent/WebViewPolicyScreen')).WebViewPolicy },
    ProfileHabitRefrigerator: {
      load: async () => (await flow()).ProfileHabitContainer,
      header: habitHeader,
      subject,
    },
    ProfileHabitQuestionTwoRefrigerator: {
      load: async () => (await flow()).ProfileHabitQuestionTwo,
      header: habitHeader,
      subject,
    },
    SearchContainer: {
      load: async () => (await import('./supermarkets/SearchContainerScreen')).SearchContainer,
      subject: { params: { onSelectSuperMarket: 'function' } },
    },
    MapsContainer: {
      load: async () => (await import('./supermarkets/MapsContainerScreen')).MapsContainer,
      subject: { params: { onSelectSuperMarket: 'function', initialRegion: 'object' } },
    },
  },
};
