/*
 * Sends values to the active heat pump and follows the one that `setAwParameters` returns as
 * awaited. The command counts as taken when the reported parameter equals that value.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { SettingState } from '@/_shared/design-system/model/SettingState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import type { CommandName } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { setAwParameters, type AwaitedValue, type HeatPumpValues } from './setAwParameters';

/**
 * For pages that send several values together: the status of the last command. `onTaken` is called when the heat pump
 * has accepted it.
 */
export function useAwParameters(onTaken?: () => void) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const [awaited, setAwaited] = useState<AwaitedValue>();
  // True from `send` until the value is reported, so `onTaken` isn't called again if the same
  // value is reported later.
  const isWaiting = useRef(false);
  const stage = useAppSelector(
    (state) => awaited && appliancesSlice.selectors.getWishOf(state, macAddress, awaited.name)?.stage,
  );
  const isTaken = useAppSelector(
    (state) =>
      awaited !== undefined &&
      appliancesSlice.selectors.getAppliance(state, macAddress)?.lastShadow?.parameters?.[awaited.name]?.parNewVal ===
        awaited.value,
  );

  // An effect event calls the latest `onTaken` without making it a dependency of the effect.
  const finish = useEffectEvent(() => {
    if (isWaiting.current) onTaken?.();
    isWaiting.current = false;
  });
  useEffect(() => {
    if (isTaken) finish();
  }, [isTaken]);

  function send(parameters: HeatPumpValues, commandName?: CommandName) {
    const news = dispatch(setAwParameters(parameters, commandName));
    setAwaited(news);
    isWaiting.current = news !== undefined;
    // With nothing to wait for, the caller can go on at once.
    if (!news) onTaken?.();
  }

  // Any stage other than 'failed' counts as waiting; without a stage there is no state.
  const state: SettingState | undefined = stage === 'failed' ? 'failed' : stage && 'waiting';
  return { send, state };
}
