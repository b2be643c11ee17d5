/** Where the profiles were opened from. */
export const OriginPathProfileTemperature = {
  QUICK_SET_DASHBOARD_MODAL: 'QuickSetModal',
  MORE_MENU: 'MoreMenu',
  SPECIAL_FEATURE_MENU: 'SpecialFeatureMenu',
} as const;
/**
 * The union of the values, not of the keys: 'MoreMenu' fits, 'MORE_MENU' doesn't.
 */
export type OriginPathProfileTemperature =
  (typeof OriginPathProfileTemperature)[keyof typeof OriginPathProfileTemperature];
