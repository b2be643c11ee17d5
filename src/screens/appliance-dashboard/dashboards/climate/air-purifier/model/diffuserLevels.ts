/**
 * Defines the diffuser's levels for two kinds of lookup: by the `value` that the appliance reports
 * and by the `title` that a schedule stores. Either lookup gives undefined if nothing matches, as
 * for the status "0". `proposedSlot` compares a level with this object by identity, so the list
 * has to contain the object itself, not a copy.
 */
export const CUSTOM_LEVEL = {
  value: '4',
  title: 'AP.MODE_DIFFUSER.LEVEL_CUSTOM',
  description: 'AP.MODE_DIFFUSER.LEVEL_CUSTOM_DESCRIPTION',
} as const;
export const SANITISING_LEVEL = {
  value: '3',
  title: 'AP.MODE_DIFFUSER.LEVEL_Q_BREVIA',
  description: 'AP.MODE_DIFFUSER.LEVEL_Q_BREVIA_DESCRIPTION',
} as const;

/** `value` identifies a level in the appliance's parameters, `title` in a schedule. */
export const diffuserParams = [
  { value: '1', title: 'AP.MODE_DIFFUSER.LEVEL_SOFT', description: 'AP.MODE_DIFFUSER.LEVEL_SOFT_DESCRIPTION' },
  { value: '2', title: 'AP.MODE_DIFFUSER.LEVEL_MID', description: 'AP.MODE_DIFFUSER.LEVEL_MID_DESCRIPTION' },
  CUSTOM_LEVEL,
  SANITISING_LEVEL,
] as const;

export type DiffuserLevel = (typeof diffuserParams)[number];

export const diffuserLevelOf = (aromaStatus: string | undefined) =>
  diffuserParams.find(({ value }) => value === aromaStatus);

export const scheduledLevelOf = (scheduledMode: string | undefined) =>
  diffuserParams.find(({ title }) => title === scheduledMode);
