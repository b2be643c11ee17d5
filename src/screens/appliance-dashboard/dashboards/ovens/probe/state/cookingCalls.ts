import { createAction } from '@reduxjs/toolkit';
import type { CookingAlert } from '../model/ProbeProgram';

/** There are also alerts when the signal is lost, and when the cooking was ended because of that. */
export type CookingCall = CookingAlert | 'unheard' | 'disconnected';

export const cookingCalls = createAction<{ id: string; about: CookingCall }>('accessories/COOKING_CALLS');
