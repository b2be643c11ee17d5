import type { AppState } from '@/app/core/AppState';
import { defineSlot } from '@/app/core/points';

/** What decides on which page a widget opens. */
export const widgetFacts = defineSlot({ hasDrinkTimers: (_state: AppState): boolean => false });
