/*
 * Lists the categories of usage hints and the appliances they are meant for. Each row ties a
 * category to one or more appliance types and may narrow that down by brand or series. The rows
 * hold only short names, which lead to the texts and pictures through their keys, so renaming a
 * category or a hint means renaming those keys as well.
 */
import type { ApplianceType } from '@/appliances/model/ApplianceType';
import { CVCSeries } from '@/appliances/model/series';

/** A category with its hints. These names are part of the keys of their texts and pictures. */
export interface HintTopic {
  /**
   * Differs in every row, whereas `name` may be shared by several.
   */
  code: string;
  /** The name in the text keys, if it differs from `code`. */
  name?: string;
  /**
   * A type may occur in several rows: 'WD' gets washing, stains, care symbols and drying.
   */
  types: readonly ApplianceType[];
  /**
   * Set only for rows that are meant for one brand; the others leave it out.
   */
  brand?: string;
  /**
   * Tells apart rows for the same type, such as the two about vacuum filters.
   */
  series?: readonly string[];
  /** Empty if the category's hints are defined separately. */
  hints: readonly string[];
  /**
   * A subset of `hints`, not an addition to it: 'DOSE' is in both lists. The same holds for
   * `withStep`.
   */
  newHints?: readonly string[];
  /** Hints with a warning as a further step. */
  withStep?: readonly string[];
}

/**
 * Shared by two series whose categories have different codes but the same hints. Because of the
 * common `name`, their texts are needed only once. `as const` keeps 'CVC' a literal type; without
 * it `types` would widen to a list of strings.
 */
const vacuumFilters = {
  name: 'CVC_FILTERS',
  types: ['CVC'],
  hints: ['OFF', 'EMPTY', 'TAKE_OUT', 'RINSE', 'DRY', 'PUT_BACK'],
  withStep: ['RINSE', 'PUT_BACK'],
} as const;

/**
 * A hint's name is unique only within its row: 'DRY' belongs both to the vacuum filters and to the
 * microwave's food troubles. Look one up together with its category.
 */
export const hintTopics: readonly HintTopic[] = [
  { code: 'BETTER_WASHING', types: ['WM', 'WD', 'LC', 'NC'], hints: ['SORTING', 'LOAD', 'DOSE'], newHints: ['DOSE'] },
  { code: 'LAUNDRY_STAINS', types: ['WM', 'WD', 'LC'], hints: ['WINE', 'GREASE', 'GRASS'] },
  { code: 'CARE_SYMBOLS', types: ['WM', 'WD', 'TD', 'LC', 'NC'], hints: ['TUB', 'TRIANGLE', 'SQUARE'] },
  { code: 'BETTER_DRYING', types: ['TD', 'WD', 'LC'], hints: ['LINT', 'SPIN', 'DOWN'] },
  { code: 'BETTER_DISHES', types: ['DW'], hints: ['SCRAPE', 'BASKETS', 'SALT'], newHints: ['BASKETS'] },
  { code: 'STAINS_GUIDE_DW', types: ['DW'], hints: ['TEA', 'CLOUDY'] },
  { code: 'PRESERVATION', types: ['REF'], hints: ['SHELVES', 'OUTSIDE', 'LEFTOVERS'], newHints: ['LEFTOVERS'] },
  { code: 'FREEZING', types: ['REF', 'FRE'], hints: ['PORTIONS', 'THAW'] },
  { code: 'WINE_KEEPING', types: ['WC'], hints: ['SERVING', 'AGEING', 'OPENED'] },
  { code: 'HOB_COOKING', types: ['IH'], hints: ['PANS', 'LID', 'SUGAR'] },
  { code: 'FRESH_KITCHEN', types: ['HO'], hints: ['EARLY', 'GREASE_FILTER'] },
  { code: 'PROBE_COOKING', types: ['SP'], hints: ['PLACE', 'REST'] },
  { code: 'FOODS_MW', types: ['MW'], hints: ['RICE', 'CHOCOLATE'] },
  { code: 'USEFUL_TIPS_MW', types: ['MW'], hints: ['DISHES', 'LEMON'] },
  { code: 'AIR_FRYING', types: ['AF', 'MAF'], hints: ['SHAKE', 'FROM_OVEN'] },
  { code: 'HOT_DRINKS', types: ['KT', 'CM'], hints: ['HEAT', 'DESCALE'] },
  { code: 'BETTER_TOAST', types: ['TO'], hints: ['BREADS', 'CRUMBS'] },
  { code: 'BLENDING', types: ['BL', 'HB', 'CH', 'MB'], hints: ['ORDER', 'PULSE'] },
  { code: 'GOOD_AIR', types: ['AP', 'AS', 'VE', 'AC'], hints: ['AIRING', 'POLLEN', 'DAMP'], newHints: ['POLLEN'] },
  { code: 'HOT_WATER', types: ['WH', 'HW', 'WT'], hints: ['SHOWER', 'AWAY'] },
  { code: 'SAVE_HEATING', types: ['AW'], hints: ['STEADY', 'CLEAR'] },
  { code: 'OWN_ENERGY', types: ['IN'], hints: ['NOON', 'SHADE'] },
  { code: 'ROBOT_CLEANING', types: ['RVC'], hints: ['DOCK', 'BRUSHES'] },
  { code: 'HOW_TO_USE_ZETH', types: ['CVC'], hints: ['TOOLS', 'BATTERY'] },
  { ...vacuumFilters, code: 'CVC_TX2_MAINTENANCE_FILTERS', series: [CVCSeries.TX2] },
  { ...vacuumFilters, code: 'CVC_TR7_FILTERS_MAINTENANCE', series: [CVCSeries.TR7] },
  { code: 'CVC_TROUBLESHOOTING', types: ['CVC'], hints: ['WEAK', 'ROLLER'] },
  { code: 'MW_TROUBLESHOOTING', types: ['MW'], hints: ['NO_START', 'SPARKS'] },
  { code: 'MW_TROUBLESHOOTING_FOOD', types: ['MW'], hints: ['COLD', 'DRY'] },
  { code: 'BETTER_PICTURE', types: ['TV'], hints: ['LIGHT', 'VOICES'] },
  { code: 'SMART_USE', types: ['AC'], hints: [] },
  { code: 'ACCESSORIES_MW', types: ['MW'], brand: 'mordan', hints: [] },
  { code: 'COOKING_TIPS_MW', types: ['MW'], brand: 'mordan', hints: [] },
];
