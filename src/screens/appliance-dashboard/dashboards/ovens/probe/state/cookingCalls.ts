import { createAction } from '@reduxjs/toolkit';
import type { CookingAlert } from '../model/ProbeProgram';

/**
 * There are also alerts at the start, if the probe is already that hot, when the signal is lost, and when the cooking was
 * ended because of that or because the probe may be in other food.
 */
export type CookingCall = CookingAlert | 'alreadyHot' | 'unheard' | 'disconnected' | 'nextDish';

export const cookingCalls = createAction<{ id: string; about: CookingCall }>('accessories/COOKING_CALLS');
