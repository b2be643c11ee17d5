import { AccessibilityIDs as signInIDs } from '@/account/model/accessibilityIds';

/** The ids of the main controls, for screen readers' tools and tests. */
export const AccessibilityIDs = {
  ...signInIDs,
  Favourite: 'FAVOURITE_BTN',
  MainDrawerSelector: 'MAIN_DRAWER_SELECTOR_BTN',
  ProgramListFilter: 'PROGRAM_LIST_FILTER_BTN',
  ProgramSelector: 'PROGRAM_SELECTOR_BTN',
  SettingsSelector: 'SETTINGS_SELECTOR_BTN',
  Skip: 'SKIP_BTN',
  Widget: 'WIDGET_BTN',
  Hamburger: 'HAMBURGER_BTN',
} as const;
