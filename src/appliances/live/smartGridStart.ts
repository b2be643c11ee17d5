import type { AppState } from '@/app/core/AppState';
import { defineSlot } from '@/app/core/points';

/**
 * Whether an appliance waits for cheap energy before it starts: it then shows as scheduled while it's ready. The
 * remote configuration knows, and fills this in when it's registered.
 */
export const smartGridStart = defineSlot({
  isOn: (_state: AppState, _macAddress: string): boolean => false,
});
