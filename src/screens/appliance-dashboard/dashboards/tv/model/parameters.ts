/*
 * Adds the television's parameter names to `StatusParameters` by declaration merging.
 */
import type { Named } from '@/appliances/model/ParameterName';

declare module '@/appliances/model/ParameterName' {
  interface StatusParameters extends Named<'volume' | 'muteStatus' | 'channel' | 'displayedApp'> {}
}
