/*
 * Shows the stored program list as rows of care kinds, each with a picture, a duration and a heart
 * for a favourite. `getProgramListNC` groups the entries, and the first program of a group
 * supplies the row's details and the target of a press. The rows come from the store, while the
 * hooks for status and reloading only steer the page around them.
 */
import { useMemo } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { ItemFrame } from '@/_shared/design-system/components/items/ItemFrame';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { hoursAndMinutes } from '@/app/core/durations';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { entryId, type ProgramListEntry } from '../model/ProgramListEntry';
import { programsSlice } from '../state/programsSlice';
import { useGoToProgramCycleDetail } from '../useGoToProgramCycleDetail';
import { ProgramsSkeleton } from './components/ProgramsSkeleton';
import { useAppliancePrograms } from './hooks/useAppliancePrograms';
import { useProgramsStatus } from './hooks/useProgramsStatus';
import { useReloadProgramList } from './hooks/useReloadProgramList';
import { getProgramListNC } from './model/getProgramListNC';

/**
 * The last part of the key names the picture: a key ending in `.MIXED` gives `cabinet-MIXED`. The
 * general picture is passed along for kinds that have none of their own.
 */
const pictureOf = (program: ProgramListEntry | undefined) => ({
  uri: packagedAddress(`cabinet-${program?.key.split('.').at(-1)}`),
  fallback: packagedAddress('cabinet-any'),
});
/**
 * Only a missing duration leaves the label out; a duration of 0 is still formatted.
 */
const durationOf = (program: ProgramListEntry | undefined) =>
  program?.duration === undefined ? undefined : hoursAndMinutes(program.duration);

/** What a garment cabinet can do, a row for each kind of care. */
export function CabinetProgramListScreen() {
  const list = useAppSelector(programsSlice.selectors.getAllProgramsList);
  // Regrouped only when the stored list changes. A group without programs keeps its row: its title
  // then serves as the key, and the helpers above accept the undefined program.
  const groups = useMemo(() => getProgramListNC(list), [list]);
  // The press passes `isFromList`, along with the entry itself and not its id.
  const { navigateToProgramDetail } = useGoToProgramCycleDetail();
  const page = useProgramsStatus();
  // The setter is handed over uncalled, so the reload hook decides when it runs.
  useReloadProgramList(useAppliancePrograms().setProgramFiltersAndList);

  return (
    <PageFrame {...page} title={translate('WASHING_CMD&CTRL.ALL_PROGRAMS_TAB.CYCLES')} skeleton={<ProgramsSkeleton />}>
      <Box gap={10}>
        {groups.map(({ title, description, programs: [program] }) => (
          <ItemFrame
            key={program ? entryId(program) : title}
            onPress={() => navigateToProgramDetail({ program, isFromList: true })}
          >
            <Picture source={pictureOf(program)} width={64} height={64} borderRadius={12} />
            <ItemCore title={title} description={description} feedback={{ label: durationOf(program) }} />
            {program?.isFavorite && <IconMonochrome name="icon.common.favorite-fill" size="sm" />}
            <IconMonochrome name="icon.common.chevron-right" size="sm" />
          </ItemFrame>
        ))}
      </Box>
    </PageFrame>
  );
}
