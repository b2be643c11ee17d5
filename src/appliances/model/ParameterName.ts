/** Parameters for `StatusParameters`. A pattern such as `tempZ${number}` stands for all that fit it. */
export type Named<Name extends string> = Record<Name, true>;

/**
 * What appliances report. Here stands what the phases and the home read; a subsystem adds its own in its `model/`:
 *
 *     declare module '@/appliances/model/ParameterName' {
 *       interface StatusParameters extends Named<'spinSpeed' | `tempZ${number}`> {}
 *     }
 */
export interface StatusParameters extends Named<
  | 'machMode'
  | 'onOffStatus'
  | 'remoteCtrValid'
  | 'prCode'
  | 'prPosition'
  | 'prPhase'
  | 'remainingTimeHH'
  | 'remainingTimeMM'
  | 'error'
  | 'errors'
  | `errorZ${number}`
  | 'eppParserSet'
  | 'currentEnergy'
  | 'nightWashStatus'
  | 'waterTankStatus'
  | 'dvMode'
  | 'cewMacAddress'
  | `${'idAvailable' | 'idEmployed' | 'tempEmployed'}Probe${number}`
  | `${'prCode' | 'power' | 'quickMode'}Z${number}`
  | 'windSpeed'
  | 'healthMode'
  | 'silentSleepStatus'
  | 'selfCleaningStatus'
  | 'selfCleaning56Status'
  | '10degreeHeatingStatus'
  | 'heatingStatus'
  | 'workingMode'
  | 'sterilizationCurrentStatus'
  | 'anodeCommunicationStatus'
  | 'anodeLowLevelIndicate'
  | 'returnToBase'
  | 'batteryStatus'
> {}

/** The two units of a laundry centre put their name before that of their parameters. */
export type ParameterName = `${'' | 'WM' | 'TD'}${keyof StatusParameters}`;
