import type { IconThemeVariant } from '@/_shared/design-system/model/iconStyles';
import { temperatureText } from '@/app/core/units';
import { formattedDuration } from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/durationTexts';
import type { ProgramListEntry } from '../../model/ProgramListEntry';
import { getClustersName } from './clusters';

/** "1h 08m · 30 °C · For a mixed load" */
export const getProgramDescription = ({ duration, temperature, description }: ProgramListEntry) =>
  [duration && formattedDuration(duration), temperature && temperatureText(temperature), description]
    .filter(Boolean)
    .join(' · ');

const badgeOfCluster = new Map<string, IconThemeVariant>([
  ['eco', 'eco'],
  ['quick', 'rapid'],
  ['ai', 'ai'],
]);

/** The clusters that have a sign are shown by it, the others by their name. */
export const getBadgesAndTagsProgram = (clusters: readonly string[], isFavorite: boolean) => ({
  badges: [...(isFavorite ? ['favorite' as const] : []), ...clusters.flatMap((name) => badgeOfCluster.get(name) ?? [])],
  tags: clusters.filter((name) => !badgeOfCluster.has(name)).map(getClustersName),
});
