/**
 * Tells by its type whether an appliance takes garments; an undefined type gives false.
 */
const types = new Set<string | undefined>(['WM', 'WD', 'TD', 'LC']);

export const takesGarments = (applianceType: string | undefined) => types.has(applianceType);
