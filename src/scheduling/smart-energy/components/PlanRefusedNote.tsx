import { useEffect, useEffectEvent } from 'react';
import { Button } from '@/_shared/design-system/components/button/Button';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useNotification } from '@/notifications/useNotification';
import { Note } from '@/screens/appliance-dashboard/components/Note';
import { ToggleFeature } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import { endPlan } from '../endPlan';

const { selectors } = configSlice;

/** Shows on a dashboard that cancelling or changing a plan has failed, so that the old plan will still start. */
export function PlanRefusedNote({ macAddress }: { macAddress: string }) {
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector((state) => selectors.isSmartGridRefused(state, macAddress));
  const plan = useAppSelector((state) => selectors.getAllSmartGridOptions(state)?.[macAddress]);
  const isSending = useAppSelector(selectors.getSmartSolarLoader);
  const isStillOn = hasFailed && plan?.toggleFeature === ToggleFeature.ENABLE;

  // Also a toast, as the note may be scrolled out of view.
  const { toastMessageV2 } = useNotification();
  const tell = useEffectEvent(() => toastMessageV2('', { text: translate('SMART_ENERGY.PLAN.STILL_ON_TITLE') }));
  useEffect(() => {
    if (isStillOn) tell();
  }, [isStillOn]);

  if (!isStillOn) return null;
  return (
    <Note isProblem title="SMART_ENERGY.PLAN.STILL_ON_TITLE" description="SMART_ENERGY.PLAN.STILL_ON_DESCRIPTION">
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
