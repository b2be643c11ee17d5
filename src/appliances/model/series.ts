/**
 * The maker's product lines, as the cloud names them in an appliance's `series` and, for the variants of a line, in its
 * `seriesVersion`. Both are compared exactly, also in their case.
 */

/** `K_JD_48` is a wine cellar that exists in the app only. */
export const waterHeaterSeriesCodes = {
  WQ5: 'wq5',
  K_JD_48: 'KJD 48',
  KZ8: 'kz8',
  TX2: 'tx2',
  TXQ: 'txq',
  J2: 'j2',
  UB3: 'ub3',
  NV6: 'nv6',
  UB5: 'ub5',
  UB9: 'ub9',
} as const;

/** The water heaters that differ in their screens. */
export const WHSeries = {
  UB3: waterHeaterSeriesCodes.UB3,
  UB5: waterHeaterSeriesCodes.UB5,
  NV6: waterHeaterSeriesCodes.NV6,
  KZ8: waterHeaterSeriesCodes.KZ8,
} as const;

/**
 * Compare with the values, not the keys: WC562Rank8 holds '562Rank8' without the letters in front,
 * and Kivra50 holds 'kivra50' with a small k.
 */
export const WineSeries = { WC562Rank8: '562Rank8', Kivra50: 'kivra50' } as const;
/**
 * A name that begins with a digit can't follow a dot, so the key has a prefix that the value
 * '3d60Kivra9' lacks.
 */
export const WineSeriesVersion = { SV_3d60Kivra9: '3d60Kivra9' } as const;

/** The forms of air conditioners. */
export const ACSeries = {
  cassette: 'cassette',
  console: 'console',
  duct: 'duct',
  cabinet: 'cabinet',
  tessik: 'tessik',
} as const;

/**
 * The keys are in capitals but the values in small letters, so a key used in place of its value
 * would never match.
 */
export const REFSeries = { VELMORA: 'velmora', TIRROVANE: 'tirrovane' } as const;

/**
 * Here each key is the same text as its value, uneven capitals included: 'multidoorBrik83Kivra7'
 * has a capital K, 'multidoorBrik90kivra7Iw' a small one. Evening them out in the values would
 * break the exact comparison.
 */
export const RefrigeratorSeriesVersion = {
  brik90Kivra10Iw: 'brik90Kivra10Iw',
  tirrovaneUpright: 'tirrovaneUpright',
  monodoorFreezer: 'monodoorFreezer',
  monodoorFreezerPremium: 'monodoorFreezerPremium',
  monodoorRefrigeratorPremium: 'monodoorRefrigeratorPremium',
  multidoor3d: 'multidoor3d',
  multidoorBrik83Kivra1: 'multidoorBrik83Kivra1',
  multidoorBrik83Kivra5: 'multidoorBrik83Kivra5',
  multidoorBrik83Kivra7: 'multidoorBrik83Kivra7',
  multidoorBrik90kivra7Iw: 'multidoorBrik90kivra7Iw',
  multidoorBrik90kivra9: 'multidoorBrik90kivra9',
  multidoorfd: 'multidoorfd',
  multidoorfd83: 'multidoorfd83',
  multidoorqv90: 'multidoorqv90',
  multidoorqv90b: 'multidoorqv90b',
  zizarezedud100: 'zizarezedud100',
  velmora2d60kivra3bis: 'velmora2d60kivra3bis',
  velmora2dPelva: 'velmora2dPelva',
  velmora2dTresk: 'velmora2dTresk',
  velmora2dTitanium2: 'velmora2dTitanium2',
  velmora3d3: 'velmora3d3',
  sd60Kivra1: 'sd60Kivra1',
  telvoza2d: 'telvoza2d',
  upright306Kivra1: 'upright306Kivra1',
  up595Kivra1: 'up595Kivra1',
} as const;

/**
 * Some keys say nothing of their value, as VISION with 'olvidor'. Compare whole values:
 * 'zorTouch4.0' is also the beginning of 'zorTouch4.0Evo', so a test by prefix would take ZT4_EVO
 * for ZT4.
 */
export const CookingSeriesVersion = {
  VISION: 'olvidor',
  QEM: 'qem',
  NQS: 'nqs',
  ZT4: 'zorTouch4.0',
  ZT4_EVO: 'zorTouch4.0Evo',
  DUNEL: 'dunel',
  FV_ZERO: 'falvinaZero',
  NQSEVO: 'nqsEvo',
  ZT4_BRUMA_FELL_KNOB: 'zt40withknob',
  ZT4_BRUMA_FELL_NO_KNOB: 'zt40withoutknob',
  BASIC: 'basic',
  GRAPHIC: 'graphic',
  COLOR: 'color',
  PREMIUM: 'premium',
} as const;

/**
 * 'combi' and 'grill' begin other values of this list too, so a prefix isn't enough here either.
 * 'basic', 'color' and 'premium' also occur in CookingSeriesVersion.
 */
export const MicrowaveSeries = {
  combi: 'combi',
  combiM: 'combiM',
  combiFan: 'combiFan',
  combiInverterFan: 'combiInverterFan',
  grill: 'grill',
  grillInverter: 'grillInverter',
  solo: 'solo',
  basic: 'basic',
  color: 'color',
  premium: 'premium',
} as const;

/**
 * Two values have a hyphen that their keys lack: skarn142 is 's-karn142' and skarn317 is
 * 's-karn317'.
 */
export const HobSeriesEnum = {
  kivra4: 'kivra4',
  kivra6: 'kivra6',
  kivra6nqs: 'kivra6nqs',
  skarn142: 's-karn142',
  quorrel: 'quorrel',
  newQuorrel: 'newQuorrel',
  velbrin: 'velbrin',
  velbrinPro: 'velbrinPro',
  skarn317: 's-karn317',
  nimbrel: 'nimbrel',
  double: 'double',
  nqs: 'nqs',
} as const;

/**
 * With `as const`, a type derived from these values admits just 'wired' and 'wireless', not any
 * string.
 */
export const ProbeType = { WIRED: 'wired', WIRELESS: 'wireless' } as const;

/** Small kitchen appliances. Those of the line 7 are connected. */
export const kSDASeries = { KIVRA_5: 'kivra5', KIVRA_7: 'kivra7' } as const;
/**
 * Blenders, kettles and toasters share the one value 'kivra7', so the series alone doesn't tell
 * them apart; the appliance's type has to be known as well.
 */
export const BlenderSeries = { KIVRA7: kSDASeries.KIVRA_7 } as const;
export const KettleSeries = { KIVRA7: kSDASeries.KIVRA_7 } as const;
export const ToasterSeries = { KIVRA7: kSDASeries.KIVRA_7 } as const;

/** Air fryers, by model code. */
export const kSDAModels = {
  KUT7R_204: 'KUT7R 204',
  KUT7R_203: 'KUT7R 203',
  KUT7ME_204: 'KUT7ME 204',
  KUT7ME_203: 'KUT7ME 203',
} as const;
/**
 * The value of PELVA is '5l', which has nothing in common with its key, so search for both when
 * tracing it.
 */
export const AFSeriesVersion = {
  DOBRENDRAWER: 'dobrenDrawer',
  SKELVDRAWER: 'skelvDrawer',
  MORVAVIEW: 'morvaView',
  PELVA: '5l',
} as const;

/**
 * 'txq' and 'tx2' are also values of waterHeaterSeriesCodes, written out separately in both
 * places. A match means a line of this list only once the appliance's type is known.
 */
export const CVCSeries = {
  TXQ: 'txq',
  TX2: 'tx2',
  TX6: 'tx6',
  TX8: 'tx8',
  TX3: 'tx3',
  TR9: 'tr9',
  TR7: 'tr7',
  TM4: 'tm4',
  TM6: 'tm6',
  TM8: 'tm8',
  TB4: 'tb4',
  TB8: 'tb8',
  TBK6: 'tbk6',
  TG6: 'tg6',
} as const;
