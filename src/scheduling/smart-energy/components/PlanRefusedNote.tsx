import { useEffect, useEffectEvent } from 'react';
import { Button } from '@/_shared/design-system/components/button/Button';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getPlanInSight } from '@/appliances/state/getPlanInSight';
import { useNotification } from '@/notifications/useNotification';
import { Note } from '@/screens/appliance-dashboard/components/Note';
import { configSlice } from '@/services/configuration/state/configSlice';
import { endPlan } from '../endPlan';

const { selectors } = configSlice;

interface Props {
  macAddress: string;
  /** The appliance may hold a load that the plan would wash again. */
  hasOtherLoad?: boolean;
}

/**
 * Shows on a dashboard that a plan will still start the appliance, although cancelling or changing it was tried, or the
 * same load is washed now, or clean already.
 */
export function PlanRefusedNote({ macAddress, hasOtherLoad = false }: Props) {
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector((state) => selectors.isSmartGridRefused(state, macAddress));
  const plan = useAppSelector((state) => getPlanInSight(state, macAddress));
  const isSending = useAppSelector(selectors.getSmartSolarLoader);
  const isStillOn = useAppSelector((state) => hasFailed && !!selectors.getSmartGridPlan(state, macAddress));

  // Also a toast, as the note may be scrolled out of view, or on the page of a laundry centre's other unit.
  const { toastMessageV2 } = useNotification();
  const tell = useEffectEvent(() => toastMessageV2('', { text: translate('SMART_ENERGY.PLAN.STILL_ON_TITLE') }));
  useEffect(() => {
    if (isStillOn) tell();
  }, [isStillOn]);

  if (!plan || !(hasFailed || hasOtherLoad)) return null;
  return (
    <Note
      isProblem={hasFailed}
      title="SMART_ENERGY.PLAN.STILL_ON_TITLE"
      description={hasFailed ? 'SMART_ENERGY.PLAN.STILL_ON_DESCRIPTION' : 'LAUNDRY.PLAN_STARTS_AGAIN'}
    >
      <Button.Action
        size="sm"
        variant="secondary"
        label={translate('SMART_ENERGY.PLAN.END')}
        isLoading={isSending}
        onPress={() => dispatch(endPlan(plan))}
        testID="withdraw-again"
      />
    </Note>
  );
}
