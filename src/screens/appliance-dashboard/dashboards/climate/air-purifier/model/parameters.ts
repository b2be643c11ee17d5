import type { Named } from '@/appliances/model/ParameterName';

declare module '@/appliances/model/ParameterName' {
  interface StatusParameters extends Named<
    /** The `value` of a diffuser level, or "0". */
    | 'aromaStatus'
    /** Minutes. */
    | 'aromaDuration'
    | 'aromaTimeLeft'
    /** Seconds. */
    | 'aromaPumpOn'
    | 'aromaPumpOff'
    /** The `value` of a humidity level, or "0". */
    | 'humidificationStatus'
    | 'humiditySelLow'
    | 'humiditySelMed'
    | 'humiditySelHigh'
  > {}
}

/** For the purifier itself, its diffuser and its humidifier. */
export const OFF = '0';
export const ON = '1';
