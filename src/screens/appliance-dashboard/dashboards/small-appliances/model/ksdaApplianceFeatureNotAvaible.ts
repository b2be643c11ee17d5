/*
 * Tells whether a menu entry is the maintenance page of a type without maintenance.
 */
import { Screen } from '@/app/core/Screen';

const withoutMaintenance = new Set<string | undefined>(['TO', 'CH', 'HB', 'BL']);

export const ksdaApplianceFeatureNotAvaible = (type: string | undefined, { path }: { path?: string }) =>
  path === Screen.Maintenance && withoutMaintenance.has(type);
