/** The codes by which an appliance's type is known everywhere. */
const codes = [
  'AC',
  'AF',
  'AP',
  'AS',
  'BL',
  'CH',
  'CVC',
  'DW',
  'FRE',
  'HB',
  'HO',
  'HW',
  'IH',
  'IN',
  'KT',
  'MAF',
  'MB',
  'MW',
  'OV',
  'REF',
  'RVC',
  'SP',
  'TD',
  'TO',
  'TV',
  'VE',
  'WC',
  'WD',
  'WH',
  'WM',
  'AW',
  'WT',
  'NC',
  'LC',
  'CM',
] as const;

export type ApplianceType = (typeof codes)[number];

/**
 * Object.fromEntries only knows string keys, so the cast restores the exact type of each code. It
 * holds because keys and values both come from `codes`: ApplianceType.WM is 'WM'.
 */
export const ApplianceType = Object.fromEntries(codes.map((code) => [code, code])) as {
  readonly [Code in ApplianceType]: Code;
};

/** The type name of the record that stands for a group of air conditioners. */
export const ApplianceGroup = { AC_GROUP: 'AC_GROUP' } as const;

/**
 * Wide on purpose: a missing type or an unknown name can be asked about without a check first, and
 * the answer is simply false.
 */
type TypeName = string | null | undefined;

/**
 * The set is built once per predicate, when the module loads, and the returned function keeps it.
 * The codes to look for are type-checked, so a misspelt one doesn't compile, while the tested name
 * may be anything. Matching is exact and heeds case.
 */
const isOneOf = (...types: ApplianceType[]) => {
  const names = new Set<TypeName>(types);
  return (type: TypeName) => names.has(type);
};

/**
 * The group's name isn't one of `codes`, so `isOneOf` can't take it. Hence isAC('AC_GROUP') is
 * false, and code that means both has to ask both.
 */
export const isAC_GROUP = (type: TypeName) => type === ApplianceGroup.AC_GROUP;
export const isRefrigerator = isOneOf('REF', 'FRE');
/** Dishwashers count as washing. */
export const isWashing = isOneOf('WM', 'WD', 'DW', 'TD', 'LC', 'NC');
export const isCookAppliance = isOneOf('OV', 'MW', 'HO', 'BL', 'KT', 'TO', 'HB', 'CH', 'IH', 'AF', 'MAF');

export const isAC = isOneOf('AC');
export const isAP = isOneOf('AP');
export const isAS = isOneOf('AS');
export const isAW = isOneOf('AW');
export const isBL = isOneOf('BL');
export const isCVC = isOneOf('CVC');
export const isDW = isOneOf('DW');
export const isFRE = isOneOf('FRE');
export const isIH = isOneOf('IH');
export const isInverter = isOneOf('IN');
export const isKT = isOneOf('KT');
export const isLC = isOneOf('LC');
export const isMW = isOneOf('MW');
export const isNC = isOneOf('NC');
export const isOV = isOneOf('OV');
export const isREF = isOneOf('REF');
export const isSP = isOneOf('SP');
export const isTD = isOneOf('TD');
export const isTV = isOneOf('TV');
export const isWC = isOneOf('WC');
export const isWD = isOneOf('WD');
export const isWH = isOneOf('WH');
export const isWM = isOneOf('WM');
