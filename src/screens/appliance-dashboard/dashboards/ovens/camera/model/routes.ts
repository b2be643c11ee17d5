/*
 * Adds the camera's and gallery's screens, with their parameters, and two loader names to the
 * app-wide interfaces by declaration merging. It holds types alone and has no effect at run time.
 */
import type { NoParams } from '@/app/core/Routes';
import type { ChosenProbe } from './recognisedStart';

/** The route to return to from the gallery. */
interface From {
  from?: 'IntegratedWebcam';
}

/**
 * Shared by the photo and video pages, so what a photo may lack, such as the video address, is
 * optional.
 */
export interface MediumParams extends From {
  id: string;
  path: string;
  videoUri?: string;
  formattedDate?: string;
  date?: string;
  time?: string;
  duration?: number | string;
  timestamp?: number | string;
}

declare module '@/app/core/Routes' {
  interface Routes {
    TolviTaste: NoParams;
    TolvitastePreheat: NoParams;
    TolvitasteRecognition: NoParams;
    AllTolvitasteRecipes: NoParams;
    /** Without a recipe it's for the standard program of the current cluster. */
    TolvitasteProgramDetails: { idRef?: string; isGenericProgram?: boolean };
    TolvitasteProbeSelection: { selectedProbe?: ChosenProbe | null; idRef?: string; targetTemperature?: number };

    IntegratedWebcam: NoParams;
    AppGallery: From;
    PhotoDetails: MediumParams;
    VideoDetails: MediumParams;
  }
}

declare module '@/app/core/Loaders' {
  interface Loaders {
    retrieveTimelapses: boolean;
    deleteTimelapses: boolean;
  }
}
