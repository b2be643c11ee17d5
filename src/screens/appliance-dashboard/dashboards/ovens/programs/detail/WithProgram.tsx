import type { ReactNode } from 'react';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { getSettingsSetParameters, getStartProgram } from '@/appliances/state/activeAppliance';
import type { CookingDetailParams } from '../model/routes';
import { useCatalogueStatus } from '../useCatalogueStatus';

interface WithProgramProps extends Pick<CookingDetailParams, 'selectedProgram' | 'editWhenCooking'> {
  children: ReactNode;
}

/** A program is set only within the bounds that the appliance gives; one that runs has those of any program. */
export function WithProgram({ selectedProgram, editWhenCooking, children }: WithProgramProps) {
  const isKnown = useAppSelector(
    (state) =>
      !!getStartProgram(state)?.[selectedProgram.command?.programName ?? ''] ||
      (!!editWhenCooking && !!getSettingsSetParameters(state)),
  );
  const status = useCatalogueStatus({ title: 'COOKING_DETAIL.UNKNOWN', description: 'FAVOURITES.UNKNOWN_PROGRAM' });
  return isKnown ? children : <PageFrame {...status} />;
}
