/*
 * Adds the robot's parameter names to StatusParameters by declaration merging, for type checks
 * only.
 */
import type { Named } from '@/appliances/model/ParameterName';

declare module '@/appliances/model/ParameterName' {
  interface StatusParameters extends Named<
    'batteryLevel' | 'powerMode' | 'edgeStatus' | 'fullAndGo' | 'soundLevel' | 'findSound' | 'directionControl'
  > {}
}
