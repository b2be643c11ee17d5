import type { CareRules } from '@/services/model/records/programAdvice';

/** In the order on a label, which has at most one symbol of each group. */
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

/** If there are several symbols of a group, the first one. */
export function symbolOf(symbols: readonly string[] | undefined, group: SymbolGroup) {
  const members: readonly CareSymbol[] = symbolGroups[group];
  return symbols?.flatMap((name) => members.filter((member) => member === name))[0];
}

/** Replaces or removes the symbol of a group. */
export const withSymbol = (symbols: readonly string[], changed: SymbolGroup, symbol: CareSymbol | undefined) =>
  groups.flatMap((group) => (group === changed ? symbol : symbolOf(symbols, group)) ?? []);

export const knownSymbols = (symbols: readonly string[] | undefined) =>
  groups.flatMap((group) => symbolOf(symbols, group) ?? []);

/** The label's rule for a washer or a dryer. Without one the garment is kept out, unless its symbol allows the machine. */
export function adviceOf(symbols: readonly string[] | undefined, isDryer: boolean, rules: CareRules | null) {
  const symbol = symbolOf(symbols, isDryer ? 'DRYING' : 'WASHING');
  const advice = symbol && rules?.[symbol];
  return { symbol, advice, isKeptOut: !advice && !/^(WASH|TUMBLE)_/.test(symbol ?? '') };
}
