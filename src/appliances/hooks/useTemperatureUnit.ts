import type { TemperatureUnit } from '@/app/core/units';
import { useParameter } from './useParameter';

/** The unit on the open appliance's display, where "0" is °C. Values in its status and in commands are always in °C. */
export const useTemperatureUnit = (): TemperatureUnit => ((useParameter('tempUnit') ?? '0') === '0' ? '°C' : '°F');
