import { members } from './phases/members';

/** The lines of washing machines and washer-dryers, as a record's `series` names them. */
export const WashingSeries = {
  ...members('plovendar', 'zeth', 'kormel', 'kormelPro', 'lindraPro', 'sarnoPro', 'fennolux', 'trimvel', 'virtual'),
  ...members('q31', 'q36', 'q42', 'kw63', 'kw5', 'kw4', 'kw2', 'wy4'),
  ...members('better', 'best', 'kivra7', 'tippoWasher', 'lc', 'treskBI'),
  wash4k1: '4k1',
  wash4k7: '4k7',
  wash2m8: '2m8',
  wash6r3b: '6r3b',
  vokra142: 'v-okra142',
  vokra142Pro: 'v-okra142Pro',
  vokra168: 'v-okra168',
  vokra317: 'v-okra317',
  vokra317Pro: 'v-okra317Pro',
  vokra529: 'v-okra529Pro',
  jv8: 'JV8',
  jvPlus: 'JV+',
} as const;

export const ApplianceTDSeries = {
  ...members('kw5', 'kw4', 'best', 'kormelPro'),
  KW63: 'kw63',
  NKW63: 'nkw63',
  PLOMB317: 'plomb317',
  KORMEL: 'kormel',
  plomb4k1: '4k1',
  plomb4k3: '4k3',
  plomb4k7: '4k7',
  plomb529: 'plomb529',
  jv8: 'JV8',
} as const;

/** `renta` is a dryer that is rented. */
export const TumbleDryerSeriesVersion = members('renta');
