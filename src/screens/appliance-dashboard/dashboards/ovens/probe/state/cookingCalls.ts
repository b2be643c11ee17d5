import { createAction } from '@reduxjs/toolkit';
import type { CookingAlert } from '../model/ProbeProgram';

/** A cooking also calls when it can no longer be watched, and when it has been given up for that. */
export type CookingCall = CookingAlert | 'unheard' | 'disconnected';

export const cookingCalls = createAction<{ id: string; about: CookingCall }>('accessories/COOKING_CALLS');
