import { CardGrid } from '@/_shared/design-system/components/layout/CardGrid';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceGroupRecord } from '@/appliances/model/ApplianceGroupRecord';
import { ApplianceCard } from './ApplianceCard';
import { GroupCard } from './GroupCard';
import { groupAirConditioner, isGroupEntry, type GridEntry } from './model/groupAirConditioner';

interface AppliancesGridProps {
  appliances: readonly Appliance[];
  groups?: readonly ApplianceGroupRecord[];
  /** Shows a card per group instead of one per appliance. */
  isGroupedView?: boolean;
  onItemPress: (entry: GridEntry) => void;
}

/** A few cards in two columns, or in one if the text is large, for a page that scrolls. Each card subscribes to its own data. */
export function AppliancesGrid({ appliances, groups, isGroupedView, onItemPress }: AppliancesGridProps) {
  const entries: readonly GridEntry[] = isGroupedView ? groupAirConditioner(appliances, groups) : appliances;
  const isPinned = !useIsLargeText();
  return (
    <CardGrid>
      {entries.map((entry) =>
        isGroupEntry(entry) ? (
          <GroupCard
            key={entry.SK}
            isPinned={isPinned}
            name={entry.nickName}
            members={entry.appliances ?? [entry.macAddress].flat()}
            onPress={() => onItemPress(entry)}
            testID={entry.SK}
          />
        ) : (
          <ApplianceCard
            key={entry.macAddress}
            isPinned={isPinned}
            macAddress={entry.macAddress}
            onPress={() => onItemPress(entry)}
          />
        ),
      )}
    </CardGrid>
  );
}
