import type { Subsystem } from '@/app/core/Subsystem';

const subject = { activeAppliance: true } as const;

export const wineTaste: Subsystem = {
  name: 'wine-taste',
  screens: {
    WineProfile: {
      load: async () => (await import('./WineProfileScreen')).WineProfile,
      header: async () => (await import('../wineHeaders')).wineProfile,
      subject,
    },
    InspireMe: { load: async () => (await import('./InspireMeScreen')).InspireMeScreen },
    MyTaste: { load: async () => (await import('./MyTasteScreen')).MyTaste, subject },
    MyTasteSurvey: {
      load: async () => (await import('./MyTasteSurveyScreen')).MyTasteSurvey,
      subject: { activeAppliance: true, params: { status: 'string', tastingExperience: 'number' } },
    },
    MyTasteSuccess: {
      load: async () => (await import('./MyTasteSuccessScreen')).MyTasteSuccess,
      subject: { activeAppliance: true, params: { status: 'string', myPreference: 'object', myLevel: 'string' } },
    },
    SuggestedWines: { load: async () => (await import('./SuggestedWinesScreen')).SuggestedWines, subject },
  },
};
