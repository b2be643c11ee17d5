/*
 * Turns inverter records into what the charts of a view need: a series with a point per record for
 * each line, and a total for each slice of the pie. A table assigns every view its flows, which
 * are functions that take one energy value from a record. `energyFlows` applies them to each
 * record for the points and sums them for the totals. Negative results are raised to 0 only there,
 * at the end.
 */
import type { KitColor } from '@/_shared/design-system/model/kitTheme';
import type { LegacyColor } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { members } from '@/appliances/model/phases/members';
import type { InverterRecord } from '@/services/model/records/statistics';

export const InverterLineChartStatisticsIds = members(
  'SOLAR_PRODUCTION',
  'EXPORT_TO_GRID',
  'FROM_GRID',
  'FROM_BATTERY',
  'FROM_SOLAR',
  'CHARGED',
  'DISCHARGED',
);
/**
 * Shares its name with the constant above; as a type it is the union of that constant's keys.
 */
export type InverterLineChartStatisticsIds = keyof typeof InverterLineChartStatisticsIds;

export const InverterPieChartStatisticsIds = members('SELF_USE', 'EXPORTED', 'SELF_CONSUME', 'IMPORTED');
export type InverterPieChartStatisticsIds = keyof typeof InverterPieChartStatisticsIds;

export type InverterView = 'production' | 'consumption' | 'grid' | 'battery';

type Flow = (record: InverterRecord) => number;

/**
 * Makes a flow that reads one field. A value that `numberOf` can't supply counts as 0, so a gap
 * doesn't spoil the sum. The date is excluded, as it is no amount of energy.
 */
const field =
  (name: Exclude<keyof InverterRecord, 'date'>): Flow =>
  (record) =>
    numberOf(record[name]) ?? 0;

const produced = field('pvTotalEnergy');
const exported = field('gridTotalEnergyOut');
const imported = field('gridTotalEnergyIn');
const charged = field('batteryTotalChargedEnergy');
const discharged = field('batteryTotalDischargedEnergy');
/**
 * May be negative: 0 produced and 2 charged give -2.
 */
const fromSolar: Flow = (record) => field('solarProduction')(record) - charged(record);
/**
 * Adds to the unclamped value, so 5 produced, 2 charged and 1 discharged give 4, and 0, 2 and 1
 * give -1.
 */
const ownEnergy: Flow = (record) => fromSolar(record) + discharged(record);

/**
 * Each entry holds an id, its flow and its colour. Lines and slices take their colours from
 * different palettes.
 */
interface View {
  lines: readonly (readonly [InverterLineChartStatisticsIds, Flow, LegacyColor])[];
  shares: readonly (readonly [InverterPieChartStatisticsIds, Flow, KitColor])[];
}

/**
 * The order of the entries is that of the legend and of the slices. An empty `shares` means a view
 * without a pie.
 */
const views: Record<InverterView, View> = {
  production: {
    lines: [
      ['SOLAR_PRODUCTION', produced, 'darkReddishPurple'],
      ['EXPORT_TO_GRID', exported, 'azure'],
    ],
    shares: [
      ['SELF_USE', ownEnergy, 'red-100'],
      ['EXPORTED', exported, 'pink-300'],
    ],
  },
  consumption: {
    lines: [
      ['FROM_GRID', imported, 'azure'],
      ['FROM_BATTERY', discharged, 'camarone'],
      ['FROM_SOLAR', fromSolar, 'orangeYellow'],
    ],
    shares: [
      ['SELF_CONSUME', ownEnergy, 'red-100'],
      ['IMPORTED', imported, 'pink-300'],
    ],
  },
  grid: {
    lines: [
      ['FROM_GRID', imported, 'azure'],
      ['EXPORT_TO_GRID', exported, 'orangeYellow'],
    ],
    shares: [],
  },
  battery: {
    lines: [
      ['CHARGED', charged, 'camarone'],
      ['DISCHARGED', discharged, 'lightGreen4'],
    ],
    shares: [],
  },
};

/** Rounds halves up, also if a floating-point error has left them slightly below. */
const toTenths = (value: number) => Math.round(Number((value * 10).toFixed(6))) / 10;

const titleOf = (id: string) => translate(`INVERTER.STATISTICS.${id}`);

/**
 * The lines and the pie of a view, in kWh. None is below 0: a battery that was also charged from the grid can have taken
 * more than the solar energy.
 */
export function energyFlows(view: InverterView, records: readonly InverterRecord[], labelOf: (date: string) => string) {
  // No records means no series at all, not series of zeros; the screen recognises an empty period
  // by that.
  const { lines, shares } = records.length > 0 ? views[view] : { lines: [], shares: [] };
  // Sums first, then rounds, then clamps. A negative record therefore lowers the total, so -2 and
  // 5 give 3, whereas the points of the line are clamped one by one.
  const totalOf = (flow: Flow) => Math.max(0, toTenths(records.reduce((sum, record) => sum + flow(record), 0)));
  return {
    series: lines.map(([id, flow, color]) => ({
      id,
      name: titleOf(id),
      data: records.map((record) => ({ x: labelOf(record.date), y: Math.max(0, flow(record)) })),
      color,
      countLegend: totalOf(flow),
    })),
    shares: shares.map(([type, flow, color]) => ({ type, title: titleOf(type), value: totalOf(flow), color })),
  };
}

/**
 * Derived from the result, so it follows any change to the series above.
 */
export type FlowSeries = ReturnType<typeof energyFlows>['series'][number];
