/*
 * Shows the purifier's stored sleep and aroma diffuser schedules as rows of a dashboard section.
 * The stored programs come from the store, and one slot for each schedule is picked out of them
 * and spread into its row. The status of the reading separately decides whether a placeholder or a
 * failure note with a retry button appears. Sleep is opened by navigating to its own screen, while
 * opening the diffuser is left to the parent through the callback.
 */
import { ScheduleRow } from '@/_shared/blocks/schedule/ScheduleRow';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { SkeletonRow } from '@/_shared/design-system/components/layout/SkeletonRow';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { PurifierNight } from '@/generated/icons/airPurifier';
import { Note, NoteButton } from '../../../../components/Note';
import { SANITISING_LEVEL, scheduledLevelOf } from '../model/diffuserLevels';
import { diffuserSlotOf, sleepSlotOf } from '../model/schedules';
import { airPurifierSlice } from '../state/airPurifierSlice';
import { useReading } from '../useReading';

const openSleepPlan = () => NavigationService.navigate(Screen.ScheduleProgram);

export function PurifierSchedules({ onOpenDiffuser }: { onOpenDiffuser: () => void }) {
  // A status that is set but isn't 'loading' counts as a failure, and an unset status shows no
  // notice. The rows don't look at the status, so programs already in the store stay visible
  // beside the placeholder or the note.
  const { status, onRetry } = useReading('scheduledPrograms');
  const stored = useAppSelector(airPurifierSlice.selectors.getScheduledPrograms)?.payload;
  const sleep = sleepSlotOf(stored);
  const diffuser = diffuserSlotOf(stored);
  // Undefined when the stored mode matches no level; the row then falls back to the general
  // diffuser title.
  const level = scheduledLevelOf(stored?.aromaDiffuser?.scheduledMode);

  // The invitation to plan sleep needs an unset status as well as a missing slot. While loading or
  // after a failure, a missing slot doesn't prove that there is no plan.
  return (
    <PageSection title={translate('AP.DASHBOARD.SCHEDULES')} gap={8}>
      {status === 'loading' && <SkeletonRow />}
      {status && status !== 'loading' && (
        <Note title="AP.DASHBOARD.SCHEDULES_FAILED" description="AP.DASHBOARD.SCHEDULES_FAILED_DESCRIPTION">
          <NoteButton label="GLOBALS.GENERAL.TRY_AGAIN" onPress={onRetry} />
        </Note>
      )}
      {sleep && (
        <ScheduleRow
          {...sleep}
          title={translate('AP.SLEEP_MODE_SCHEDULE.SLEEP_MODE')}
          onPress={openSleepPlan}
          testID="sleep-plan"
        />
      )}
      {diffuser && (
        <ScheduleRow
          {...diffuser}
          title={
            level
              ? translate('AP.DASHBOARD.AROMA_SESSION', { level: translate(level.title) })
              : translate('AP.TITLES.AROMA_DIFFUSER')
          }
          onPress={onOpenDiffuser}
          testID="aroma-plan"
        />
      )}
      {diffuser && level === SANITISING_LEVEL && (
        <InfoBox.Standalone type="warning" description={translate('AP.MODE_DIFFUSER.SANITISES_BY_ITSELF')} />
      )}
      {!status && !sleep && (
        <List.Item>
          <Item.Semantic
            title={translate('AP.DASHBOARD.PLAN_SLEEP')}
            description={translate('AP.DASHBOARD.PLAN_SLEEP_DESCRIPTION')}
            leadingIcon={{ iconMonochromeName: PurifierNight }}
            interactionType="navigation"
            onPress={openSleepPlan}
            testID="sleep-plan"
          />
        </List.Item>
      )}
    </PageSection>
  );
}
