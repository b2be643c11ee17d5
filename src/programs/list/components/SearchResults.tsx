import { SectionList, StyleSheet } from 'react-native';
import { ProgramDetailCard } from '@/_shared/design-system/components/cards/ProgramDetailCard';
import { IconTheme } from '@/_shared/design-system/components/icon/IconTheme';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { IconThemeVariant } from '@/_shared/design-system/model/iconStyles';
import { useAppSelector } from '@/app/core/hooks';
import { numberText, temperatureText } from '@/app/core/units';
import type { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { formattedDuration } from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/durationTexts';
import { entryId, type ProgramListEntry } from '../../model/ProgramListEntry';
import type { useSearchResults } from '../hooks/useSearchResults';
import { getClustersName } from '../model/clusters';
import { shownTitle } from '../model/sortRules';
import { washingTypeTitle } from '../model/washingTypeTitle';
import { SearchEmptyState } from './SearchEmptyState';

/** "1h 08m · 30 °C · For a mixed load" */
const getProgramDescription = ({ duration, temperature, description }: ProgramListEntry) =>
  [duration && formattedDuration(duration), temperature && temperatureText(temperature), description]
    .filter(Boolean)
    .join(' · ');

const badgeOfCluster = new Map<string, IconThemeVariant>([
  ['eco', 'eco'],
  ['quick', 'rapid'],
  ['ai', 'ai'],
]);

/** The clusters that have a sign are shown by it, the others by their name. */
const getBadgesAndTagsProgram = (clusters: readonly string[], isFavorite: boolean) => ({
  badges: [...(isFavorite ? ['favorite' as const] : []), ...clusters.flatMap((name) => badgeOfCluster.get(name) ?? [])],
  tags: clusters.filter((name) => !badgeOfCluster.has(name)).map(getClustersName),
});

interface SearchResultsProps {
  searchString: string;
  sections: ReturnType<typeof useSearchResults>;
  onOpen: (program: ProgramListEntry, washingType: WashingTypes) => void;
}

export function SearchResults({ searchString, sections, onOpen }: SearchResultsProps) {
  const type = useAppSelector(getActiveApplianceType);
  return (
    <SectionList
      sections={sections}
      keyExtractor={entryId}
      keyboardShouldPersistTaps="handled"
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
      ListEmptyComponent={SearchEmptyState}
      renderSectionHeader={({ section: { key, data } }) => (
        <Typography variant="body_sm_bold" headingLevel={3} style={styles.heading}>
          {`${washingTypeTitle(key, type).toUpperCase()} (${numberText(data.length)})`}
        </Typography>
      )}
      renderItem={({ item: program, section }) => {
        const { badges, tags } = getBadgesAndTagsProgram(program.cluster, program.isFavorite);
        return (
          <ProgramDetailCard
            title={shownTitle(program)}
            details={getProgramDescription(program)}
            searchString={searchString}
            tags={tags}
            badges={badges.map((variant) => (
              <IconTheme key={variant} variant={variant} />
            ))}
            faviconSource={program.iconPath && { uri: program.iconPath.src }}
            action={{ onPress: () => onOpen(program, section.key) }}
          />
        );
      }}
    />
  );
}

const styles = StyleSheet.create({ list: { gap: 10, paddingBottom: 40 }, heading: { paddingTop: 12 } });
