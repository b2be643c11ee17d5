import type { AirQuality, AllergicProfile } from '@/services/model/records/air';
import { allergensOf, HIGH } from './allergicProfile';
import { levelOf, loadOf, scales, type AQEnums, type Four, type Level } from './bands';
import { liveValuesOf, parametersOf, type AirParameter } from './outdoorAir';

const valueNames = {
  PM10: 'valPM10',
  PM25: 'valPM25',
  birch: 'valBirch',
  grass: 'valGrass',
  olive: 'valOlive',
  ragweed: 'valRag',
} as const satisfies Record<AirParameter, string>;

export type AdviceValues = Record<(typeof valueNames)[AirParameter], number>;

/** Missing and invalid values count as 0. */
export function adviceValuesOf(air: AirQuality | undefined): AdviceValues {
  const { PM10 = 0, PM25 = 0, birch = 0, grass = 0, olive = 0, ragweed = 0 } = liveValuesOf(air);
  return { valPM10: PM10, valPM25: PM25, valBirch: birch, valGrass: grass, valOlive: olive, valRag: ragweed };
}

const oneUp: Four<Level> = [1, 2, 3, 3];

/**
 * How relevant a value is for this person, and the matching advice. For a strong allergy the pollen's level is raised
 * by one band.
 */
function adviceOn(kind: AQEnums, name: AirParameter, values: AdviceValues, profile: AllergicProfile | undefined) {
  const value = values[valueNames[name]];
  const band = levelOf(kind, loadOf(name, value));
  if (kind === 'AQI') return { level: band, text: `AP.HEALTH_ADVICE.AIR_${band}` };
  if (value <= 0) return { level: band, text: 'AP.HEALTH_ADVICE.NO_POLLEN' };

  const allergy = profile?.allergic ? allergensOf(profile).find(({ allergyId }) => allergyId === name) : undefined;
  const level = allergy?.val === HIGH ? oneUp[band] : band;
  return { level, text: `AP.HEALTH_ADVICE.${allergy ? 'ALLERGY' : 'POLLEN'}_${level}`, isPersonal: !!allergy };
}

/** The dot's colour and the advice's text key, for the cards of particles and pollen. */
export function checkHealthAdvice(values: AdviceValues, { name }: { name: AirParameter }, profile?: AllergicProfile) {
  const pollution = adviceOn('AQI', name, values, profile);
  const pollen = adviceOn('POLLEN', name, values, profile);
  return {
    renderColorPollution: scales.AQI.bands[pollution.level].color,
    renderDescriptionPollution: pollution.text,
    renderColorPollen: scales.POLLEN.bands[pollen.level].color,
    renderDescriptionPollen: pollen.text,
  };
}

/** The most relevant advice for this person. If several are equally relevant, one about an allergy comes first. */
export function foremostAdvice(air: AirQuality | undefined, profile: AllergicProfile | undefined) {
  const live = liveValuesOf(air);
  const values = adviceValuesOf(air);
  const advice = (['AQI', 'POLLEN'] as const).flatMap((kind) =>
    parametersOf[kind].flatMap((name) =>
      live[name] === undefined ? [] : { name, ...adviceOn(kind, name, values, profile) },
    ),
  );
  const weightOf = ({ level, isPersonal }: (typeof advice)[number]) => level + (isPersonal ? 0.5 : 0);
  return advice.sort((one, other) => weightOf(other) - weightOf(one))[0];
}
