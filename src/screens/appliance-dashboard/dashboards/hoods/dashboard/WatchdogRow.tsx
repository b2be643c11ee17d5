import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useSetting } from '@/appliances/hooks/useSetting';
import { HoodWatchdog } from '@/generated/icons/kitchen';
import { hoodSlice } from '../state/hoodSlice';
import { HoodControlCardRow, type HoodControlCardRowProps } from './HoodControlCardRow';
import type { Lock } from './useHoodLocks';

const { actions, selectors } = hoodSlice;

interface Props extends Pick<HoodControlCardRowProps, 'disabled' | 'onDisablePress' | 'state'> {
  watchdog: boolean;
  manageWatchdog: () => void;
}

const HoodControlWatchdog = ({ watchdog, manageWatchdog, ...row }: Props) => (
  <HoodControlCardRow
    {...row}
    icon={HoodWatchdog}
    title={translate('HO.DASHBOARD.WATCHDOGS_TITLE')}
    description={translate('HO.DASHBOARD.WATCHDOGS_DESCRIPTION')}
    value={watchdog}
    onChange={manageWatchdog}
    testID="watchdog"
  />
);

export function WatchdogRow(lock: Lock) {
  const dispatch = useAppDispatch();
  const known = useAppSelector(selectors.getWatchdog);
  const reported = useParameter('fromWatchdog');
  const { value: wish, state } = useSetting('fromWatchdog');
  const watchdog = state === 'waiting' ? wish === '1' : known;

  useEffect(() => {
    if (reported !== undefined) dispatch(actions.setWatchdogAction(reported === '1'));
  }, [dispatch, reported]);

  const manageWatchdog = () => dispatch(actions.switchWatchdog(!watchdog));
  return <HoodControlWatchdog {...lock} watchdog={watchdog} state={state} manageWatchdog={manageWatchdog} />;
}
