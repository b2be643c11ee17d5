import { lastingChoices } from '@/account/session/lastingChoices';
import type { Subsystem } from '@/app/core/Subsystem';

const subject = { activeAppliance: true } as const;
const aMedium = { ...subject, params: { id: 'string', path: 'string' } } as const;
const details = () => import('./gallery/MediumDetails');

export const ovenCamera: Subsystem = {
  name: 'ovenCamera',
  logic: { slices: ['ovenCamera', 'appGallery'], load: async () => (await import('./logic')).logic },
  brings: [lastingChoices.with({ ovenCamera: ['isAutomaticSaveInGallery'] })],
  screens: {
    TolviTaste: {
      load: async () => (await import('./recognition/TolviTaste')).TolviTaste,
      header: async () => (await import('../cookingHeaders')).recognition,
      subject,
    },
    TolvitastePreheat: {
      load: async () => (await import('./recognition/TolvitastePreheat')).TolvitastePreheat,
      subject,
    },
    TolvitasteRecognition: {
      load: async () => (await import('./recognition/TolvitasteRecognition')).TolvitasteRecognition,
      subject,
    },
    AllTolvitasteRecipes: {
      load: async () => (await import('./recognition/AllTolvitasteRecipes')).AllTolvitasteRecipes,
      subject,
    },
    TolvitasteProgramDetails: {
      load: async () => (await import('./program/TolvitasteProgramDetails')).TolvitasteProgramDetails,
      subject,
    },
    TolvitasteProbeSelection: {
      load: async () => (await import('./program/TolvitasteProbeSelection')).TolvitasteProbeSelection,
      subject,
    },

    IntegratedWebcam: { load: async () => (await import('./live/IntegratedWebcam')).IntegratedWebcam, subject },
    AppGallery: { load: async () => (await import('./gallery/AppGallery')).AppGallery, subject },
    PhotoDetails: { load: async () => (await details()).PhotoDetails, subject: aMedium },
    VideoDetails: { load: async () => (await details()).VideoDetails, subject: aMedium },
  },
};
