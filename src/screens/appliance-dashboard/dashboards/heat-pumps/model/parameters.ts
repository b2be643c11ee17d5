/*
 * Declares the names of the status parameters that the heat pump code reads, for the type checker
 * only. Template types spell out the families of names, which are then merged into the shared
 * interface.
 */
import type { Named } from '@/appliances/model/ParameterName';

/**
 * For example `tempSelTempCon3`. Any number is accepted, so the compiler doesn't notice a
 * thermostat that doesn't exist.
 */
type Thermostat = `${'temp' | 'tempSel' | 'zone' | 'onOffStatus' | 'mode' | 'config' | 'fanSpeed'}TempCon${number}`;
type HeatingZone = `${'temp' | 'tempSel' | 'climaticControl' | 'manualCurve' | 'curveOffset'}Z${number}`;
/** The curves 1 and 2 are for cooling the two zones, 3 and 4 for heating them. */
type Curve = `${'low' | 'high'}${'Water' | 'Outdoor'}TempCurve${number}`;
type Reading =
  | 'tempOutdoor'
  | 'tempWaterIn'
  | 'tempWaterOut'
  | 'waterFlow'
  | 'waterPressure'
  | 'compressorFrequency'
  | 'powerConsumption'
  | 'operatingHours'
  | 'turboTimeLeft';

/**
 * The import above makes this file a module; without one, this block would declare the module
 * instead of extending it.
 */
declare module '@/appliances/model/ParameterName' {
  interface StatusParameters
    extends
      Named<Thermostat | HeatingZone | Curve | Reading>,
      Named<'tempDhw' | 'tempSelDhw' | 'dhwPriorityStatus' | 'fastDhw' | 'waterLevel'>,
      Named<`${'startTime' | 'endTime'}EcoMode` | 'ecoMode'>,
      Named<`${'startTime' | 'endTime'}HolidayMode` | 'holidayMode'>,
      Named<`quietMode${number}` | `${'startTime' | 'endTime'}QuietMode${number}`>,
      Named<'turboMode' | 'turboDuration'>,
      Named<'sterilizationMode' | `${'tempSel' | 'weekRep' | 'startTime'}SterilizationMode`> {}
}
