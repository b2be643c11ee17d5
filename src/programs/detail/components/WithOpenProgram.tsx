/*
 * Opens the picked or selected program, keeps the hooks that accompany an open program running,
 * and chooses what the page shows. With a draft it hands over to `children`; without the
 * appliance's programs it shows the catalogue's status; with programs but no draft it shows the
 * page for a missing program. With neither a picked nor a selected program it goes back.
 */
import { useEffect, type ReactNode } from 'react';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { getSelectedCommand } from '@/appliances/state/selectedCommand';
import { useCatalogueStatus } from '@/screens/appliance-dashboard/components/useCatalogueStatus';
import type { CommandSource } from '../../engine/model/ProgramCommand';
import { useHygienicCheck } from '../../engine/useHygienicCheck';
import { useOpenProgram } from '../../engine/useOpenProgram';
import { useProgramDraft, type OpenProgram } from '../../engine/useProgramDraft';
import { MissingProgramPage } from '../../favourites/components/MissingProgramPage';
import { useFollowRun } from '../hooks/useFollowRun';
import { detailText } from '../model/detailText';

interface WithOpenProgramProps {
  /** Defaults to the store's selected command. */
  picked?: CommandSource;
  isOnlyWashing?: boolean;
  /**
   * Called as a plain function and only once a draft exists, so it must not use hooks directly:
   * they would count as this component's own and be skipped while loading.
   */
  children: (open: OpenProgram) => ReactNode;
}

/** Opens a program and renders `children` with it. Until then the page shows that it's loading or has failed. */
export function WithOpenProgram({ picked, isOnlyWashing, children }: WithOpenProgramProps) {
  useOpenProgram(picked, { isOnlyWashing });
  useFollowRun();
  useHygienicCheck();
  const open = useProgramDraft();
  const catalogue = useCatalogueStatus();
  const hasPrograms = useAppSelector((state) => !!getStartProgram(state));
  const hasSubject = useAppSelector((state) => !!picked || !!getSelectedCommand(state));
  const favoriteId = useAppSelector((state) => (picked ?? getSelectedCommand(state))?.id);
  // Navigation is a side effect and so can't happen during rendering. The effect also fires if the
  // selection is cleared later while the page is still open.
  useEffect(() => {
    if (!hasSubject) NavigationService.goBack();
  }, [hasSubject]);

  if (open) return children(open);
  // Comes before the missing page because a program can't be called unknown until there are
  // programs to look in.
  if (!hasPrograms) return <PageFrame {...catalogue} />;
  return (
    <MissingProgramPage
      favoriteId={favoriteId}
      // Programs that were stored on the phone may lack it.
      {...catalogue}
      emptyState={{
        illustrationName: 'EMPTY_SEARCH',
        title: detailText('UNKNOWN_TITLE'),
        description: translate('FAVOURITES.UNKNOWN_PROGRAM'),
        button: { label: translate('GLOBALS.GENERAL.BACK'), variant: 'secondary', onPress: NavigationService.goBack },
      }}
    />
  );
}
