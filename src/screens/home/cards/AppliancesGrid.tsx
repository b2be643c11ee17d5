import { StyleSheet, View } from 'react-native';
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

const keyOf = (entry: GridEntry) => (isGroupEntry(entry) ? entry.SK : entry.macAddress);

/** A few cards in two columns, or in one if the text is large, for a page that scrolls. Each card subscribes to its own data. */
export function AppliancesGrid({ appliances, groups, isGroupedView, onItemPress }: AppliancesGridProps) {
  const entries: readonly GridEntry[] = isGroupedView ? groupAirConditioner(appliances, groups) : appliances;
  const isPinned = !useIsLargeText();
  return (
    <View style={styles.grid}>
      {entries.map((entry) => (
        <View key={keyOf(entry)} style={[styles.cell, isPinned && styles.half]}>
          {isGroupEntry(entry) ? (
            <GroupCard
              isPinned={isPinned}
              name={entry.nickName}
              members={entry.appliances ?? [entry.macAddress].flat()}
              onPress={() => onItemPress(entry)}
              testID={entry.SK}
            />
          ) : (
            <ApplianceCard isPinned={isPinned} macAddress={entry.macAddress} onPress={() => onItemPress(entry)} />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -4 },
  cell: { width: '100%', padding: 4 },
  half: { width: '50%' },
});
