import { createAction } from '@reduxjs/toolkit';

/** The heat pump's slice takes this over when it comes. */
export const storeZones = createAction<unknown>('airToWater/STORE_ZONES');
