/*
 * Frames rows that the caller has already built and sorted, and looks after reading them. The
 * state of the last read comes from the schedule slice by the id of the active appliance, and the
 * number of rows decides how it shows. Without rows it fills the whole page as a status, and with
 * rows the list stays in place.
 */
import type { ReactNode } from 'react';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { SkeletonRow } from '@/_shared/design-system/components/layout/SkeletonRow';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { scheduleSlice } from '../state/scheduleSlice';

const { actions, selectors } = scheduleSlice;

/**
 * Page status by reading state, used only without rows: a finished read that gave nothing is what
 * makes the page empty.
 */
const whileEmpty = { loading: 'loading', failed: 'failed', read: 'empty' } as const;

/** Reloads and lists the schedules of the active appliance or group, with a button to add one. */
export function ScheduleList({ rows, onAdd }: { rows: readonly ReactNode[]; onAdd: () => void }) {
  const dispatch = useAppDispatch();
  const id = useMacAddress();
  // An id with no recorded reading counts as loading, so a first visit doesn't claim that there
  // are no schedules.
  const reading = useAppSelector((state) => selectors.getReadingOf(state, id)) ?? 'loading';
  const isOffline = useIsOffline();
  const read = () => void dispatch(actions.readSchedules(id));
  useKeptFresh(read, id);

  const add = { label: translate('SCHEDULES.ADD'), onPress: onAdd, testID: 'add-schedule' };
  // Being offline outranks the reading state here.
  if (rows.length === 0) {
    return (
      <PageStatus
        status={isOffline ? 'offline' : whileEmpty[reading]}
        onRetry={read}
        skeleton={
          <Box gap={8}>
            <SkeletonRow />
            <SkeletonRow />
          </Box>
        }
        emptyState={{
          illustrationName: 'NO_SCHEDULES',
          title: translate('SCHEDULES.NONE_TITLE'),
          description: translate('SCHEDULES.NONE_DESCRIPTION'),
          button: add,
        }}
      />
    );
  }
  // Rows from an earlier read stay usable after a failed one, with a warning above them that
  // offers the same `read` again.
  return (
    <Box gap={16}>
      {reading === 'failed' && (
        <InfoBox.Standalone
          type="warning"
          title={translate('SCHEDULES.MAY_BE_OLD')}
          button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: read }}
        />
      )}
      <Box gap={8}>{rows}</Box>
      <Button.Action {...add} isFullWidth iconMonochromeName="icon.commmon.plus" />
    </Box>
  );
}
