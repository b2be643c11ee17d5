import type { CareRules } from '@/services/model/records/programAdvice';

/** In the order of a label, which has one symbol of each group at most. */
export const symbolGroups = {
  WASHING: ['WASH_30', 'WASH_40', 'WASH_60', 'WASH_95', 'WASH_40_MILD', 'WASH_30_GENTLE', 'HAND_WASH', 'NO_WASH'],
  BLEACHING: ['BLEACH', 'OXYGEN_BLEACH', 'NO_BLEACH'],
  DRYING: ['TUMBLE_NORMAL', 'TUMBLE_LOW', 'NO_TUMBLE', 'LINE_DRY', 'DRY_FLAT'],
  IRONING: ['IRON_LOW', 'IRON_MEDIUM', 'IRON_HIGH', 'NO_IRON'],
  CLEANING: ['DRY_CLEAN', 'WET_CLEAN', 'NO_DRY_CLEAN'],
} as const;
export type SymbolGroup = keyof typeof symbolGroups;
export type CareSymbol = (typeof symbolGroups)[SymbolGroup][number];

export const groups = ['WASHING', 'BLEACHING', 'DRYING', 'IRONING', 'CLEANING'] as const satisfies SymbolGroup[];

/** Of several of a group the first counts. */
export function symbolOf(symbols: readonly string[] | undefined, group: SymbolGroup) {
  const members: readonly CareSymbol[] = symbolGroups[group];
  return symbols?.flatMap((name) => members.filter((member) => member === name))[0];
}

/** The label with this symbol in its group's place, or with none there. */
export const withSymbol = (symbols: readonly string[], changed: SymbolGroup, symbol: CareSymbol | undefined) =>
  groups.flatMap((group) => (group === changed ? symbol : symbolOf(symbols, group)) ?? []);

export const knownSymbols = (symbols: readonly string[] | undefined) =>
  groups.flatMap((group) => symbolOf(symbols, group) ?? []);

/** What the label says about a washer or a dryer. A symbol without an advice keeps the garment out of it. */
export function adviceOf(symbols: readonly string[] | undefined, isDryer: boolean, rules: CareRules | null) {
  const symbol = symbolOf(symbols, isDryer ? 'DRYING' : 'WASHING');
  return { symbol, advice: symbol && rules?.[symbol] };
}
