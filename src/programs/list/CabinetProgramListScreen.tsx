import { useMemo } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { ItemInfo } from '@/_shared/design-system/components/items/ItemInfo';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { entryId } from '../model/ProgramListEntry';
import { programsSlice } from '../state/programsSlice';
import { useGoToProgramCycleDetail } from '../useGoToProgramCycleDetail';
import { ProgramsSkeleton } from './components/ProgramsSkeleton';
import { useAppliancePrograms } from './hooks/useAppliancePrograms';
import { useProgramsStatus } from './hooks/useProgramsStatus';
import { useReloadProgramList } from './hooks/useReloadProgramList';
import { getProgramListNC } from './model/getProgramListNC';

/** What a garment cabinet can do, a row for each kind of care. */
export function CabinetProgramListScreen() {
  const list = useAppSelector(programsSlice.selectors.getAllProgramsList);
  const groups = useMemo(() => getProgramListNC(list), [list]);
  const { navigateToProgramDetail } = useGoToProgramCycleDetail();
  const page = useProgramsStatus();
  useReloadProgramList(useAppliancePrograms().setProgramFiltersAndList);

  return (
    <PageFrame {...page} title={translate('WASHING_CMD&CTRL.ALL_PROGRAMS_TAB.CYCLES')} skeleton={<ProgramsSkeleton />}>
      <Box gap={10}>
        {groups.map(({ title, description, programs: [program] }) => (
          <CardFrame key={program ? entryId(program) : title} borderRadiusKey="kuv_sem_border_radius_lg">
            <ItemInfo
              title={title}
              description={description}
              leadingIcon={program?.isFavorite ? { iconMonochromeName: 'icon.common.favorite-fill' } : undefined}
              backgroundColorKey="kuv_sem_color_onAccent_primary"
              trailingAction={{
                iconMonochromeName: 'icon.common.chevron-right',
                onPress: () => navigateToProgramDetail({ program, isOnlyWashing: false }),
              }}
            />
          </CardFrame>
        ))}
      </Box>
    </PageFrame>
  );
}
