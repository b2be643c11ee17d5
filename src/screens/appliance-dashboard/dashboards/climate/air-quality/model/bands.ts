import { colors } from '@/_shared/design-system/model/legacyColors';
import type { AirValues } from '@/services/model/records/air';

/** One of four steps, from harmless to harmful. */
export interface Band {
  /** The range of values as text. */
  range: string;
  color: string;
  colorText: string;
  /** Text keys. */
  title: string;
  description: string;
}

const tones = [
  { name: 'LOW', color: colors.lightishGreen, colorText: colors.greenPea },
  { name: 'MEDIUM', color: '#ffb000', colorText: colors.orangeYellow },
  { name: 'HIGH', color: colors.ecstasy, colorText: colors.mineShaft },
  { name: 'VERY_HIGH', color: colors.red2, colorText: colors.darkRed },
] as const;

export type Level = 0 | 1 | 2 | 3;
export type Four<Item> = readonly [Item, Item, Item, Item];

/**
 * Creates four bands with the common colours. Their text keys are `${texts}.LOW_LEVEL`, `${texts}.LOW_DESCRIPTION` and
 * so on.
 */
export function bandsOf(texts: string, ranges: Four<string>): Four<Band> {
  const band = (level: Level): Band => {
    const { name, ...tone } = tones[level];
    return {
      ...tone,
      range: ranges[level],
      title: `${texts}.${name}_LEVEL`,
      description: `${texts}.${name}_DESCRIPTION`,
    };
  };
  return [band(0), band(1), band(2), band(3)];
}

/** A value belongs to a band if it's greater than the band's threshold. */
const scaleOf = (texts: string, [low, medium, high]: readonly [number, number, number]) => ({
  texts,
  thresholds: [0, low, medium, high] as const,
  bands: bandsOf(texts, [`0–${low}`, `${low + 1}–${medium}`, `${medium + 1}–${high}`, `${high + 1}+`]),
});

export const AQEnums = { AQI: 'AQI', POLLEN: 'POLLEN' } as const;
export type AQEnums = keyof typeof AQEnums;

/**
 * The scales for all charts, advice, forecasts and explanations. That of pollen is our own assumption: pollen services
 * have one for each plant.
 */
export const scales = {
  AQI: scaleOf('AP.AQI_BANDS', [50, 100, 150]),
  POLLEN: scaleOf('AP.POLLEN_BANDS', [30, 70, 150]),
} satisfies Record<AQEnums, unknown>;

/** Far fewer grains of ragweed cause symptoms. That they count five times is part of our assumption. */
const weights: AirValues = { ragweed: 5 };

/** The value's place on its scale. */
export const loadOf = (name: keyof AirValues, value: number) => value * (weights[name] ?? 1);

export const levelOf = (kind: AQEnums, value: number): Level =>
  ([3, 2, 1] as const).find((level) => value > scales[kind].thresholds[level]) ?? 0;

export const bandOf = (kind: AQEnums, value: number) => scales[kind].bands[levelOf(kind, value)];
