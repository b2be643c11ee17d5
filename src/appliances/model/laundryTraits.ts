import { isTD, isWD, isWM } from './ApplianceType';
import { ApplianceTDSeries as Dryer, WashingSeries as Washer } from './laundrySeries';

/**
 * The features that differ between washers and dryers, each with the series that have it. Screens must use these
 * instead of comparing a series.
 */
const traits = {
  kwCoded: [Washer.kw63, Washer.kw5, Washer.kw4, Washer.kw2, Dryer.NKW63],
  kw63: [Washer.kw63, Dryer.NKW63],
  kw5: [Washer.kw5],
  jv8: [Washer.jv8],
  jvPlus: [Washer.jvPlus],
  plovendar: [Washer.plovendar],
  vokra529: [Washer.vokra529],
  dryer529: [Dryer.plomb529],
  line4k: [Washer.wash4k1, Washer.wash4k7],
  /** The delay of a start is counted to the end of the program. */
  delaysItsEnd: [Washer.wash4k1, Washer.wash4k7, Washer.plovendar],
  /** The warning about a low tank isn't shown again after the person has ignored it once. */
  warnsOfDosingOnce: [Washer.wash4k7],
  /** The door can be unlocked while a program is paused. */
  unlocksInPause: [
    Washer.kormel,
    Washer.kormelPro,
    Washer.zeth,
    Washer.plovendar,
    Washer.wash4k1,
    Washer.wash4k7,
    Washer.vokra142,
    Washer.vokra142Pro,
    Washer.vokra168,
    Washer.vokra317,
    Washer.vokra317Pro,
    Washer.vokra529,
    Washer.sarnoPro,
    Washer.lindraPro,
    Washer.kw63,
    Washer.kw5,
    Washer.better,
    Washer.best,
  ],
} satisfies Record<string, readonly string[]>;

type Series = string | undefined;

export const hasTrait = (series: Series, trait: keyof typeof traits) => traits[trait].some((each) => each === series);

export const isSeriesKW = (series: Series) => hasTrait(series, 'kwCoded');
export const isKW63 = (series: Series) => hasTrait(series, 'kw63');
export const isKW5 = (series: Series) => hasTrait(series, 'kw5');
export const isJV8 = (series: Series) => hasTrait(series, 'jv8');
export const isJvPlus = (series: Series) => hasTrait(series, 'jvPlus');
export const isPlovendar = (series: Series) => hasTrait(series, 'plovendar');
export const isWashingvokra529 = (series: Series) => hasTrait(series, 'vokra529');
export const isTD529 = (series: Series) => hasTrait(series, 'dryer529');

export const isWD4k1_4k7 = (type: string | undefined, series: Series) => isWD(type) && hasTrait(series, 'line4k');
export const isTD4k1 = (type: string | undefined, series: Series) => isTD(type) && series === Dryer.plomb4k1;

/** Takes the attributes of a dryer's model. This line has filters of its own kind. */
export const isTDQirm = ({ seriesVersion }: Readonly<Record<string, string | undefined>>) => seriesVersion === 'qirm';

export const visibleButtonUnlockDoor = (type: string | undefined, series: Series) =>
  (isWM(type) || isWD(type)) && hasTrait(series, 'unlocksInPause');
