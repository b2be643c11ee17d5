/*
 * Draws search hits as a list with one section per washing type. The sections arrive grouped and
 * filtered from `useSearchResults`, so nothing is searched here, and `searchString` only travels
 * on to the cards. A tap hands the program back together with the key of its section, while an
 * empty `sections` array brings up `SearchEmptyState`.
 */
import { SectionList } from 'react-native';
import { ProgramDetailCard } from '@/_shared/design-system/components/cards/ProgramDetailCard';
import { IconTheme } from '@/_shared/design-system/components/icon/IconTheme';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { numberText } from '@/app/core/units';
import type { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { entryId, type ProgramListEntry } from '../../model/ProgramListEntry';
import type { useSearchResults } from '../hooks/useSearchResults';
import { getBadgesAndTagsProgram, getProgramDescription } from '../model/programCardTexts';
import { shownTitle } from '../model/sortRules';
import { washingTypeTitle } from '../model/washingTypeTitle';
import { SearchEmptyState } from './SearchEmptyState';

interface SearchResultsProps {
  searchString: string;
  /**
   * `key` is the washing type of the section. The hook has dropped the sections without hits, so
   * no heading shows a count of 0.
   */
  sections: ReturnType<typeof useSearchResults>;
  /**
   * The washing type is passed along because one program can stand in several sections, and the
   * entry alone doesn't tell which of them was tapped.
   */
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
      contentContainerStyle={{ gap: 10, paddingBottom: 40 }}
      ListEmptyComponent={SearchEmptyState}
      renderSectionHeader={({ section: { key, data } }) => (
        <Typography variant="body_sm_bold" headingLevel={3} style={{ paddingTop: 12 }}>
          {`${washingTypeTitle(key, type).toUpperCase()} (${numberText(data.length)})`}
        </Typography>
      )}
      renderItem={({ item: program, section }) => {
        const { badges, tags } = getBadgesAndTagsProgram(program.cluster, program.isFavorite);
        // The `&&` on `iconPath` keeps a program without an icon from failing on `.src`.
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
