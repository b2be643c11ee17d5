import type { AppState } from '@/app/core/AppState';
import { defineSlot } from '@/app/core/points';

/** State that decides which page a widget opens. */
export const widgetFacts = defineSlot({ hasDrinkTimers: (_state: AppState): boolean => false });
