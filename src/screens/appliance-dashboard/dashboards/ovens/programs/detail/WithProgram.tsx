/*
 * Renders its children only once the program's limits are known, and otherwise a page for the
 * missing program. This order matters because `useCookingDraft` opens its draft on the first
 * render, and wouldn't open it again for a definition that arrives later.
 */
import type { ReactNode } from 'react';
import { useCatalogueStatus } from '../../../../components/useCatalogueStatus';
import { useAppSelector } from '@/app/core/hooks';
import { getSettingsSetParameters, getStartProgram } from '@/appliances/state/activeAppliance';
import { MissingProgramPage } from '@/programs/favourites/components/MissingProgramPage';
import type { CookingDetailParams } from '../model/routes';

interface WithProgramProps extends Pick<CookingDetailParams, 'selectedProgram' | 'editWhenCooking' | 'favoriteId'> {
  children: ReactNode;
}

/**
 * Waits until the program's definition is loaded, as that limits the settings. A running program without one gets
 * general limits.
 */
export function WithProgram({ selectedProgram, editWhenCooking, favoriteId, children }: WithProgramProps) {
  // General settings alone aren't enough: they only count with `editWhenCooking`.
  const isKnown = useAppSelector(
    (state) =>
      !!getStartProgram(state)?.[selectedProgram.command?.programName ?? ''] ||
      (!!editWhenCooking && !!getSettingsSetParameters(state)),
  );
  // Called before the choice below, as a hook has to run on every render.
  const status = useCatalogueStatus({ title: 'COOKING_DETAIL.UNKNOWN', description: 'FAVOURITES.UNKNOWN_PROGRAM' });
  return isKnown ? children : <MissingProgramPage favoriteId={favoriteId} {...status} />;
}
