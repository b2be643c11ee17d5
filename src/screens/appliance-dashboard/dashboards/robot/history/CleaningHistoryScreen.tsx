/*
 * Lists the active robot's past cleanings as cards and loads further ones on request.
 * useCleaningHistory supplies the reports, the page status and loadMore, while the robot slice
 * tells whether a read failed. Pressing a card passes its whole report on as a route parameter, so
 * the report page doesn't have to look it up.
 */
import { ProgramCard } from '@/_shared/blocks/program-cards/ProgramCard';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { momentText } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { StaleWhileOffline } from '../../../components/StaleWhileOffline';
import { robotSlice } from '../state/robotSlice';
import { reportFacts } from './model/reportFacts';
import { useCleaningHistory } from './useCleaningHistory';

/** The active robot's cleaning history, with pagination. */
export function CleaningHistoryScreen() {
  const { history, status, onRetry, isLoading, loadMore } = useCleaningHistory(useMacAddress());
  // Shown as a warning below the cards, so the cleanings that were already read stay in place.
  const hasFailed = useAppSelector(robotSlice.selectors.getHasHistoryFailed);
  const today = useToday();
  // Without a history the list is empty, but a status from the hook takes priority over 'empty'.
  // The button for more only appears while there's a lastEvaluatedKey to continue from.
  const { reports = [], lastEvaluatedKey } = history ?? {};

  return (
    <PageFrame
      title={translate('RVC.HISTORY.TITLE')}
      subtitle={translate('RVC.HISTORY.DESCRIPTION')}
      status={status ?? (reports.length === 0 ? 'empty' : undefined)}
      onRetry={onRetry}
      emptyState={{
        illustrationName: 'NO_DATA',
        title: translate('RVC.HISTORY.EMPTY_TITLE'),
        description: translate('RVC.HISTORY.EMPTY_DESCRIPTION'),
      }}
    >
      <StaleWhileOffline />
      <Box gap={12}>
        {reports.map((report) => {
          const { programName, startedAt } = report;
          // The title if the program is unknown, otherwise the description, so the start is shown
          // once either way. The raw startedAt is the card's key and has to be unique in the list.
          const start = momentText(startedAt, today);
          return (
            <ProgramCard
              key={startedAt}
              title={programName ? translate(programName) : start}
              description={programName && start}
              facts={reportFacts(report)}
              onPress={() => NavigationService.navigate('RobotCleaningReport', { report })}
              testID="cleaning"
            />
          );
        })}
      </Box>
      {hasFailed && <InfoBox.Standalone type="warning" title={translate('RVC.HISTORY.NOT_READ')} />}
      {lastEvaluatedKey && (
        <Button.Action
          isFullWidth
          variant="secondary"
          label={translate('RVC.HISTORY.MORE')}
          isLoading={isLoading}
          onPress={loadMore}
          testID="more-cleanings"
        />
      )}
    </PageFrame>
  );
}
