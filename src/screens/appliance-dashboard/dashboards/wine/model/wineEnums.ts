import type { WineType as Type } from '@/services/model/records/wineRecords';

/** In the order in which types are offered. */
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

/** In charts; 0 stands for all types. */
export const WineTypesGraphId: Readonly<Record<WineType, number>> = {
  RED: 1,
  WHITE: 2,
  FORTIFIED: 3,
  DESSERT: 4,
  ROSÉ: 5,
  SPARKLING: 6,
};

/** Stands for the grapes that the statistics don't name. */
export const otherGrapeType = 'WC.VIRTUAL_WINE_STATS_GRAPES.OTHER_TYPE';

/** The pages of a wine list, by their place. */
export const VWCScreens = { STATISTICS: 0, WINE_LIST: 1, VIRTUAL_RACK: 2, FAVORITE: 3 } as const;
export type VWCScreens = (typeof VWCScreens)[keyof typeof VWCScreens];

/** What has happened to a wine. `ADDED_ONE` is one more bottle of a wine that is there. */
export const WCEventType = { ADDED: 'ADDED', ADDED_ONE: 'ADDED_ONE', REMOVED: 'REMOVED', TASTED: 'TASTED' } as const;
export type WCEventType = keyof typeof WCEventType;

/** Why a wine cellar can't be driven. */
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

/** How filling a wine list from a spreadsheet went. */
export const RestoreStatus = {
  SUCCESS: 'success',
  EMPTY_FILE: 'empty_file',
  FAILED: 'failed',
  GENERIC_ERROR: 'generic_error',
} as const;
export type RestoreStatus = (typeof RestoreStatus)[keyof typeof RestoreStatus];

/** The service's word for a format, and the ending of the file. */
export const ExportWineListFormat = { PDF: 'pdf', XLS: 'xls' } as const;
export type ExportWineListFormat = (typeof ExportWineListFormat)[keyof typeof ExportWineListFormat];

/** The series of the cellar's value, week by week. */
export const LastWeeksValue = {
  TOTAL: 'totalValue',
  REMOVED: 'removedWinesValue',
  ADDED: 'addedWinesValue',
} as const;
export type LastWeeksValue = (typeof LastWeeksValue)[keyof typeof LastWeeksValue];
