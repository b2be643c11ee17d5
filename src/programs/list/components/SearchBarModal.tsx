/*
 * Runs the search by name, from typing to opening a program. The trimmed text drives everything:
 * it goes to useSearchResults, and while it is empty the recent searches are read and offered as
 * chips. Pressing a chip puts its text into the field, which starts the search just like typing.
 * Opening a result first stores the text as a recent search and then goes to the program's page.
 */
import { useEffect, useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { SearchBar } from '@/_shared/design-system/components/input/SearchBar';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { logger } from '@/app/core/logger';
import { translate } from '@/app/core/translate';
import { getSearchedProgramsList, updateSearchedProgramsList } from '@/appliances/database/SearchedPrograms';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import type { ProgramListEntry } from '../../model/ProgramListEntry';
import { useGoToProgramCycleDetail } from '../../useGoToProgramCycleDetail';
import { useSearchResults } from '../hooks/useSearchResults';
import { Chip } from './Chip';
import { SearchResults } from './SearchResults';

/** Recent searches, newest first. They are read from storage again whenever the search field becomes empty. */
function useRecentSearches(macAddress: string, isWanted: boolean) {
  const [searches, setSearches] = useState<string[]>([]);
  // Reads only while the field is empty, and again when the appliance changes. A search stored in
  // the meantime therefore appears the next time the field is cleared.
  useEffect(() => {
    if (!isWanted) return;
    void getSearchedProgramsList(macAddress).then((list) => {
      // A missing list counts as empty. map creates a new array, so reversing it in place leaves
      // the list from storage as it was.
      const texts = list?.map(({ label }) => label) ?? [];
      texts.reverse();
      setSearches(texts);
    });
  }, [macAddress, isWanted]);
  // Hides the searches at once when typing begins. The state is kept, so the earlier list can be
  // shown while the next read is running.
  return isWanted ? searches : [];
}

/** Replaces the list while the person searches by name. */
export function SearchBarModal({ onClose }: { onClose: () => void }) {
  const macAddress = useMacAddress();
  const { navigateToProgramDetail } = useGoToProgramCycleDetail();
  const [typed, setTyped] = useState('');
  // Spaces alone count as an empty field, so the recent searches stay visible. The field itself
  // keeps the text as typed.
  const searchString = typed.trim();
  const sections = useSearchResults(searchString);
  const recent = useRecentSearches(macAddress, searchString === '');

  // The washing type comes from the section in which the result was found, as results aren't
  // limited to the type selected in the list.
  async function open(program: ProgramListEntry, washingType: WashingTypes) {
    try {
      // What is stored is the search text and not the key of the opened program, although the
      // field is called programKey. Without an appliance address or a text nothing is stored.
      if (macAddress && searchString) await updateSearchedProgramsList({ macAddress, programKey: searchString });
    } catch (error) {
      // A failure here is only logged: keeping the search is a convenience and must not stop the
      // program from opening.
      logger.log('[programs] a search was not kept', error);
    }
    navigateToProgramDetail({ program, isOnlyWashing: washingType === WashingTypes.WASH, isFromList: true });
  }

  return (
    <Box flex={1} gap={12}>
      <Box flexDirection="row" alignItems="center" gap={4}>
        <IconButton
          variant="ghost"
          iconMonochromeName="icon.common.close"
          accessibilityLabel={translate('PROGRAM_LIST.CLOSE_SEARCH')}
          onPress={onClose}
        />
        <Box flex={1}>
          <SearchBar
            value={typed}
            onChange={setTyped}
            placeholder={translate('GLOBALS.GENERAL.SEARCH_PROGRAMS')}
            findsNothing={sections.length === 0}
            autoFocus
          />
        </Box>
      </Box>
      {recent.length > 0 && (
        <PageSection title={translate('PROGRAM_LIST.RECENT_SEARCHES')}>
          <Box flexDirection="row" flexWrap="wrap" gap={8}>
            {recent.map((text) => (
              <Chip key={text} label={text} icon="icon.cross.time" onPress={() => setTyped(text)} />
            ))}
          </Box>
        </PageSection>
      )}
      <SearchResults
        searchString={searchString}
        sections={sections}
        onOpen={(program, washingType) => void open(program, washingType)}
      />
    </Box>
  );
}
