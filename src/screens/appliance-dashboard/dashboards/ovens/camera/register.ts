/*
 * Describes the oven camera to the app: its state, its logic and its pages. Everything heavy sits
 * behind a dynamic import, so the code of a page is loaded only when that page is needed. The
 * screen names are the ones that the recognition's code passes to NavigationService, so both have
 * to change together.
 */
import { lastingChoices } from '@/account/session/lastingChoices';
import type { Subsystem } from '@/app/core/Subsystem';

const aMedium = { params: { id: 'string', path: 'string' } } as const;
/**
 * Shared by the photo and the video page, which live in one module. A repeated import gives the
 * same module again.
 */
const details = () => import('./gallery/MediumDetails');

/**
 * The setting for automatic saving is named here as well as in the slice's persist list, so
 * renaming the field means changing both.
 */
export const ovenCamera: Subsystem = {
  name: 'ovenCamera',
  subject: { activeAppliance: true },
  logic: { slices: ['ovenCamera', 'appGallery'], load: async () => (await import('./logic')).logic },
  brings: [lastingChoices.with({ ovenCamera: ['isAutomaticSaveInGallery'] })],
  screens: {
    TolviTaste: {
      load: async () => (await import('./recognition/TolviTaste')).TolviTaste,
      header: async () => (await import('../cookingHeaders')).recognition,
    },
    TolvitastePreheat: { load: async () => (await import('./recognition/TolvitastePreheat')).TolvitastePreheat },
    TolvitasteRecognition: {
      load: async () => (await import('./recognition/TolvitasteRecognition')).TolvitasteRecognition,
    },
    AllTolvitasteRecipes: {
      load: async () => (await import('./recognition/AllTolvitasteRecipes')).AllTolvitasteRecipes,
    },
    TolvitasteProgramDetails: {
      load: async () => (await import('./program/TolvitasteProgramDetails')).TolvitasteProgramDetails,
    },
    TolvitasteProbeSelection: {
      load: async () => (await import('./program/TolvitasteProbeSelection')).TolvitasteProbeSelection,
    },

    IntegratedWebcam: { load: async () => (await import('./live/IntegratedWebcam')).IntegratedWebcam },
    AppGallery: { load: async () => (await import('./gallery/AppGallery')).AppGallery },
    PhotoDetails: { load: async () => (await details()).PhotoDetails, subject: aMedium },
    VideoDetails: { load: async () => (await details()).VideoDetails, subject: aMedium },
  },
};
