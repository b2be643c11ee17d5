import type { WineType as Type } from '@/services/model/records/wineRecords';

/** In order of display. */
export const WineType = {
  RED: 'RED',
  ROSÉ: 'ROSÉ',
  SPARKLING: 'SPARKLING',
  WHITE: 'WHITE',
  FORTIFIED: 'FORTIFIED',
  DESSERT: 'DESSERT',
} as const satisfies Record<Type, Type>;
export type WineType = Type;
export const wineTypes: readonly WineType[] = Object.values(WineType);

/** The types' ids in charts; 0 is for all types. */
export const WineTypesGraphId: Readonly<Record<WineType, number>> = {
  RED: 1,
  WHITE: 2,
  FORTIFIED: 3,
  DESSERT: 4,
  ROSÉ: 5,
  SPARKLING: 6,
};

/** For grapes that aren't listed separately in the statistics. */
export const otherGrapeType = 'WC.VIRTUAL_WINE_STATS_GRAPES.OTHER_TYPE';

/** The pages of a wine list, by index. */
export const VWCScreens = { STATISTICS: 0, WINE_LIST: 1, VIRTUAL_RACK: 2, FAVORITE: 3 } as const;
export type VWCScreens = (typeof VWCScreens)[keyof typeof VWCScreens];

/** The types of entries in the history. `ADDED_ONE` is another bottle of an existing wine. */
export const WCEventType = { ADDED: 'ADDED', ADDED_ONE: 'ADDED_ONE', REMOVED: 'REMOVED', TASTED: 'TASTED' } as const;
export type WCEventType = keyof typeof WCEventType;

/** Why a wine cellar can't be controlled. */
export const WCError = {
  ERROR: 'error',
  NOT_CONNECTED: 'not_connected',
  IS_OFF: 'is_off',
  IS_REMOTE_CONTROL_OFF: 'is_remote_control_off',
  NONE: 'none',
} as const;
export type WCError = (typeof WCError)[keyof typeof WCError];

export const BehavioralTutorialId = { ADD_WINE_TUTORIAL: 'addWineTutorial', PROFILATION: 'profilation' } as const;
export type BehavioralTutorialId = (typeof BehavioralTutorialId)[keyof typeof BehavioralTutorialId];

/** The result of importing a spreadsheet. */
export const RestoreStatus = {
  SUCCESS: 'success',
  EMPTY_FILE: 'empty_file',
  FAILED: 'failed',
  GENERIC_ERROR: 'generic_error',
} as const;
export type RestoreStatus = (typeof RestoreStatus)[keyof typeof RestoreStatus];

/** The service's names of the formats, which are also the file extensions. */
export const ExportWineListFormat = { PDF: 'pdf', XLS: 'xls' } as const;
export type ExportWineListFormat = (typeof ExportWineListFormat)[keyof typeof ExportWineListFormat];

/** The series in the weekly chart of the cellar's value. */
export const LastWeeksValue = {
  TOTAL: 'totalValue',
  REMOVED: 'removedWinesValue',
  ADDED: 'addedWinesValue',
} as const;
export type LastWeeksValue = (typeof LastWeeksValue)[keyof typeof LastWeeksValue];
