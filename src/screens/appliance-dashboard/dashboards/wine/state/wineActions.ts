import { createAction } from '@reduxjs/toolkit';

/** The wine cellar's slice takes this over when it comes. */
export const storeBottlesCountAction = createAction<unknown>('wineCellar/STORE_BOTTLES_COUNT');
