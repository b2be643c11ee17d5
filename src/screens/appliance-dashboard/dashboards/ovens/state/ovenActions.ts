import { createAction } from '@reduxjs/toolkit';

/** What ovens and probes are given. Their slices take these over when they come. */
export const storeJollyFunction = createAction<unknown>('ovenFeatures/STORE_JOLLY_FUNCTION');
export const storeAllRecipes = createAction<readonly unknown[] | undefined>('ovenFeatures/STORE_ALL_RECIPES');
export const setActiveProbeId = createAction<string | undefined>('probe/SET_ACTIVE_PROBE_ID');
