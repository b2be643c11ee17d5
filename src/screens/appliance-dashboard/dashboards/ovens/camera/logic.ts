/*
 * Bundles the state slices and epics of the oven camera and the app gallery into one value, so
 * that both are registered together.
 */
import type { Logic } from '@/app/core/Subsystem';
import { appGallerySlice } from '@/screens/content/gallery/state/appGallerySlice';
import '@/services/clients/recipes/recipeTexts';
import { cameraEpics } from './cameraEpics';
import { galleryEpics } from './gallery/galleryEpics';
import { ovenCameraSlice } from './state/ovenCameraSlice';

export const logic: Logic = { slices: [ovenCameraSlice, appGallerySlice], epics: [...cameraEpics, ...galleryEpics] };
