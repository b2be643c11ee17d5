/*
 * Declares the taste screens as a subsystem that needs an active appliance. A screen's module is
 * imported only when its `load` is called, so none of them is read along with this list. Where a
 * screen takes params, `subject` names them with their types, which must match what callers pass.
 */
import type { Subsystem } from '@/app/core/Subsystem';

export const wineTaste: Subsystem = {
  name: 'wine-taste',
  subject: { activeAppliance: true },
  screens: {
    WineProfile: {
      load: async () => (await import('./WineProfileScreen')).WineProfile,
      header: async () => (await import('../wineHeaders')).wineProfile,
    },
    InspireMe: {
      load: async () => (await import('./InspireMeScreen')).InspireMeScreen,
      subject: { activeAppliance: 'kept' },
    },
    MyTaste: { load: async () => (await import('./MyTasteScreen')).MyTaste },
    MyTasteSurvey: {
      load: async () => (await import('./MyTasteSurveyScreen')).MyTasteSurvey,
      subject: { params: { status: 'string', tastingExperience: 'number' } },
    },
    MyTasteSuccess: {
      load: async () => (await import('./MyTasteSuccessScreen')).MyTasteSuccess,
      subject: { params: { status: 'string', myPreference: 'object', myLevel: 'string' } },
    },
    SuggestedWines: { load: async () => (await import('./SuggestedWinesScreen')).SuggestedWines },
  },
};
