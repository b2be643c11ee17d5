import { useMemo } from 'react';
import { SectionList, StyleSheet } from 'react-native';
import { ProgramDetailCard } from '@/_shared/design-system/components/cards/ProgramDetailCard';
import { IconTheme } from '@/_shared/design-system/components/icon/IconTheme';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { numberText } from '@/app/core/units';
import type { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { getApplianceUnitName } from '@/appliances/state/activeAppliance';
import { entryId, type ProgramListEntry } from '../../model/ProgramListEntry';
import { getListSources } from '../../state/listSources';
import { buildProgramList, filterProgramsByUnit, washingTypesIn } from '../model/buildProgramList';
import { getFilteredProgramsList, passing } from '../model/filterRules';
import { getBadgesAndTagsProgram, getProgramDescription } from '../model/programCardTexts';
import { shownTitle } from '../model/sortRules';
import { washingTypeTitle } from '../model/washingTypeTitle';
import { SearchEmptyState } from './SearchEmptyState';

interface SearchResultsProps {
  searchString: string;
  onOpen: (program: ProgramListEntry, washingType: WashingTypes) => void;
}

/** The programs whose name contains the text, ignoring the list's filters. */
export function SearchResults({ searchString, onOpen }: SearchResultsProps) {
  const sources = useAppSelector(getListSources);
  const unitName = useAppSelector(getApplianceUnitName);
  const groups = useMemo(() => {
    const listFor = (type?: WashingTypes) => filterProgramsByUnit(buildProgramList(sources, type), unitName);
    return washingTypesIn(listFor()).map((key) => ({ key, all: passing(listFor(key), { washingType: key }) }));
  }, [sources, unitName]);
  const sections = groups
    .map(({ key, all }) => ({ key, data: getFilteredProgramsList(all, searchString) }))
    .filter(({ data }) => data.length > 0);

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
          {`${washingTypeTitle(key, sources.appliance?.applianceTypeName).toUpperCase()} (${numberText(data.length)})`}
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
