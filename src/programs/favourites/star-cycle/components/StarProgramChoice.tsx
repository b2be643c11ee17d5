/*
 * Lets the person pick one program from two tabs that split the same list by `isFavorite`. The tab
 * is local state, while the choice belongs to the parent and comes back as `chosen`. `OneChoice`
 * works with ids, so entries are turned into ids for display and looked up again on a change.
 */
import { useState } from 'react';
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { TabBar } from '@/_shared/design-system/components/navigation/TabBar';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { translate } from '@/app/core/translate';
import { shownTitle } from '../../../list/model/sortRules';
import { entryId, type ProgramListEntry } from '../../../model/ProgramListEntry';

interface StarProgramChoiceProps {
  programs: readonly ProgramListEntry[];
  chosen: ProgramListEntry | undefined;
  /**
   * Gets the whole entry, or undefined if the id belongs to none of the entries under the open
   * tab.
   */
  onChoose: (program: ProgramListEntry | undefined) => void;
}

/** All programs and the favourites, each under its tab. */
export function StarProgramChoice({ programs, chosen, onChoose }: StarProgramChoiceProps) {
  // `chosen` only decides the tab at the first render; a later choice from outside doesn't switch
  // it.
  const [tab, setTab] = useState<'allPrograms' | 'favorites'>(chosen?.isFavorite ? 'favorites' : 'allPrograms');
  // An entry is under exactly one tab, as `isFavorite` is compared with a boolean.
  const shown = programs.filter(({ isFavorite }) => isFavorite === (tab === 'favorites'));
  return (
    <>
      <TabBar
        tabs={[
          { id: 'allPrograms', label: translate('WASHING_CMD&CTRL.ALL_PROGRAMS_TAB.CYCLES') },
          { id: 'favorites', label: translate('WASHING_CMD&CTRL.DRAWER_PROGRAM_FILTERS.FAVORITE') },
        ]}
        selected={tab}
        onSelect={setTab}
      />
      {shown.length > 0 ? (
        <OneChoice
          choices={shown.map((program) => ({ value: entryId(program), label: shownTitle(program) }))}
          value={chosen && entryId(chosen)}
          onChange={(id) => onChoose(shown.find((program) => entryId(program) === id))}
        />
      ) : (
        <EmptyState
          illustrationName="FAVOURITE"
          title={translate('FAVOURITES.NONE_TITLE')}
          description={translate('FAVOURITES.NONE_DESCRIPTION')}
        />
      )}
    </>
  );
}
