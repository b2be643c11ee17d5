/*
 * Starts the first of a cycle's programs that the appliance offers. The store decides whether that
 * is possible now; if not, the button is disabled and gives the reason. A press hands the
 * definition to useStart together with the question about the empty basket, and send then issues
 * the command and switches to the dashboard.
 */
import { Button } from '@/_shared/design-system/components/button/Button';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useSendCommand } from '@/appliances/hooks/useSendCommand';
import { useStart } from '@/appliances/hooks/useStart';
import type { CommandDetails } from '@/appliances/model/CommandOrder';
import { activeApplianceStatus, getStartProgram } from '@/appliances/state/activeAppliance';
import { showDashboardWith } from '@/app/frame/navigation/showDashboard';
import { useReach } from '@/screens/appliance-dashboard/components/useReach';
import { canDrive } from '@/screens/appliance-dashboard/model/reach';
import { isActiveUpdating } from '@/screens/enrollment/state/campaigns';
import type { CareCycle } from '../model/MaintenanceSection';
import { useEmptyBasketQuestion } from './useEmptyBasketQuestion';

interface Props {
  appliance: ApplianceRecord;
  cycle: CareCycle;
  label: string;
}

/** Why the program can't start now, as a text key. */
function useObstacle(hasProgram: boolean) {
  const reach = useReach();
  const phase = useAppSelector(activeApplianceStatus);
  const isUpdating = useAppSelector(isActiveUpdating);
  // The first reason that applies is shown, so the order matters. Door locks come before the
  // general test of reach, which has no text for them.
  if (reach === 'DOOR_LOCKS') return 'APPLIANCE_DASHBOARD.DOOR_LOCKS_DESCRIPTION';
  // Whatever else prevents driving the appliance is put down to remote control.
  if (!canDrive(reach)) return `MAINTENANCE.NOT_NOW.${reach === 'OFFLINE' ? 'OFFLINE' : 'REMOTE_CONTROL'}`;
  if (isUpdating) return 'WASHING_CMD&CTRL.UPDATING_FIRMWARE_STATUS.DESC';
  // Has to precede the next test, which would report a fault as busy.
  if (phase?.startsWith('ERROR')) return 'MAINTENANCE.NOT_NOW.FAULT';
  // A phase that isn't known yet counts as busy too.
  if (phase !== 'READY' && phase !== 'END_MODE') return 'MAINTENANCE.NOT_NOW.BUSY';
  return hasProgram ? undefined : 'MAINTENANCE.NOT_NOW.NO_PROGRAM';
}

/** Starts a cleaning or check-up program, and opens the dashboard, which shows the result. */
export function CycleButton({ appliance, cycle, label }: Props) {
  // Names are tried in their given order: if only the second is known, its definition is used. An
  // empty list, or start programs that aren't loaded, gives undefined and so the NO_PROGRAM text.
  const definition = useAppSelector((state) =>
    cycle.programs.map((name) => getStartProgram(state)?.[name]).find(Boolean),
  );
  const obstacle = useObstacle(!!definition);
  const sendCommand = useSendCommand();
  const { start, isStarting } = useStart<CommandDetails>({
    questions: [useEmptyBasketQuestion(appliance, cycle.isLimestone)],
    // The dashboard is opened right after the command is handed over, without waiting for a
    // result.
    send(details) {
      sendCommand('startProgram', details);
      showDashboardWith({ unitName: appliance.unitName });
    },
  });

  return (
    <Button.Action
      size="sm"
      variant="secondary"
      label={label}
      isLoading={isStarting}
      isDisabled={!!obstacle}
      disabledReason={obstacle && translate(obstacle)}
      onPress={() => start({ definition })}
    />
  );
}
