import type { AppState } from '@/app/core/AppState';
import { defineSlot } from '@/app/core/points';

/**
 * Whether an appliance waits for cheap energy before it starts: it's then shown as scheduled instead of ready.
 * Implemented by the remote configuration.
 */
export const smartGridStart = defineSlot({
  isOn: (_state: AppState, _macAddress: string): boolean => false,
});
