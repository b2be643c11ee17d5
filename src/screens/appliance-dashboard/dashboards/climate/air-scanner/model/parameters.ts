import type { Named } from '@/appliances/model/ParameterName';

declare module '@/appliances/model/ParameterName' {
  interface StatusParameters extends Named<
    /** Micrograms in a cubic metre. */
    | 'pm2p5'
    | 'pm10'
    /** Vapours, on a scale up to 4. */
    | 'voc'
    /** Summed up since the last reset. */
    | 'dustLevelTotal'
  > {}
}
