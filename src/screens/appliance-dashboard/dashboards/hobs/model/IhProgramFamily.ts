/**
 * Names the known program families and finds the first of them in a text list.
 */
export const IhProgramFamily = { STANDARD: 'standard', SPECIAL: 'special', RECIPE: 'recipe' } as const;
export type IhProgramFamily = (typeof IhProgramFamily)[keyof typeof IhProgramFamily];

/** The first known family in a list such as "[steam|special]". */
export function getIhProgramFamily(value: unknown): IhProgramFamily | undefined {
  if (typeof value !== 'string') return undefined;
  const parts = value.replace(/^\[|\]$/g, '').split('|');
  // The list's order decides: "[recipe|standard]" gives "recipe". Only whole parts match.
  return parts.flatMap((part) => Object.values(IhProgramFamily).filter((family) => family === part))[0];
}
