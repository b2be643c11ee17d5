import { members } from '@/appliances/model/phases/members';

/** The kinds of zone row, and of the drawer that a row opens. */
export const RefrigeratorCommandType = members(
  'INVENTORY',
  'TEMPERATURE',
  'MODE_SELECTION',
  'VISUAL_ZONE',
  'VISUAL_GREVOLI_ZONE',
  'CABINET_SETTINGS',
);
export type RefrigeratorCommandType = keyof typeof RefrigeratorCommandType;

/** Opens a zone's drawer with its explanations. */
export const DrawerContentsInfoRef = members('INFO_MODE');
export type DrawerContentsInfoRef = keyof typeof DrawerContentsInfoRef;

/** Whether a switch zone is currently a fridge or a freezer. */
export const InventoryListType = members('FRIDGE', 'FREEZER');
export type InventoryListType = keyof typeof InventoryListType;

export const CabinetSettingsType = members('FREEZER');
export type CabinetSettingsType = keyof typeof CabinetSettingsType;
