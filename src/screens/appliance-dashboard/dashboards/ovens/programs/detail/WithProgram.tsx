import type { ReactNode } from 'react';
import { useCatalogueStatus } from '../../../../components/useCatalogueStatus';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { getSettingsSetParameters, getStartProgram } from '@/appliances/state/activeAppliance';
import type { CookingDetailParams } from '../model/routes';

interface WithProgramProps extends Pick<CookingDetailParams, 'selectedProgram' | 'editWhenCooking'> {
  children: ReactNode;
}

/**
 * Waits until the program's definition is loaded, as that limits the settings. A running program without one gets
 * general limits.
 */
export function WithProgram({ selectedProgram, editWhenCooking, children }: WithProgramProps) {
  const isKnown = useAppSelector(
    (state) =>
      !!getStartProgram(state)?.[selectedProgram.command?.programName ?? ''] ||
      (!!editWhenCooking && !!getSettingsSetParameters(state)),
  );
  const status = useCatalogueStatus({ title: 'COOKING_DETAIL.UNKNOWN', description: 'FAVOURITES.UNKNOWN_PROGRAM' });
  return isKnown ? children : <PageFrame {...status} />;
}
