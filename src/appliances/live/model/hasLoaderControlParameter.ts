/** A change of one of these parameters confirms that a command has arrived. */
const names = [
  'tempSel',
  'windSpeed',
  'onOffStatus',
  'muteStatus',
  'rapidMode',
  'silentSleepStatus',
  'humanSensingStatus',
  '10degreeHeatingStatus',
  'tempAirOutdoor',
  'tempAirIndoor',
  'machMode',
  'tempIndoor',
  'tempOutdoor',
  'windDirectionVertical',
  'windDirectionHorizontal',
  '4SidesWindDirection1',
  '4SidesWindDirection2',
  '4SidesWindDirection3',
  '4SidesWindDirection4',
  'healthMode',
  'ch2oCleaningStatus',
  'pm2p5CleaningStatus',
  'selfCleaningStatus',
  'selfCleaning56Status',
];

/**
 * Looks at names only: a parameter counts even if its value is undefined or the same as before.
 * One hit, such as `tempSel`, is enough; an empty object gives false.
 */
export const hasLoaderControlParameter = (parameters: object) => names.some((name) => Object.hasOwn(parameters, name));
