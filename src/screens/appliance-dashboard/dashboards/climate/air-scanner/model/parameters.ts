import type { Named } from '@/appliances/model/ParameterName';

declare module '@/appliances/model/ParameterName' {
  interface StatusParameters extends Named<
    /** In µg/m³. */
    | 'pm2p5'
    | 'pm10'
    /** Organic vapours, on a scale from 0 to 4. */
    | 'voc'
    /** The total since the last reset. */
    | 'dustLevelTotal'
  > {}
}
