/*
 * Connects to a chosen probe and stores it once a first reading has come in. `pair` just sets the
 * state, and the effect answers by opening the connection. Success saves the probe and leaves the
 * page, failure clears the choice and sets a flag, and the stage is derived from these two.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { first, retry, timeout } from 'rxjs';
import { RadarType } from '@/_shared/kuv-ui/components/search/model/RadarType';
import { useAppDispatch } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { goHome } from '@/app/frame/navigation/goHome';
import { configSlice } from '@/services/configuration/state/configSlice';
import type { Accessory } from '../model/Probe';
import { ALL_ARMED } from '../model/ProbeProgram';
import { BleAccessoryService } from '../radio/BleAccessoryService';
import { probeActions as actions } from '../state/accessoriesSlice';
import { useOpenProbe } from './useOpenProbe';

/**
 * The timeout stands after the retry, so these ten seconds cover all three attempts and the pauses
 * between them.
 */
const ANSWER_WITHIN_MS = 10_000;

/** A probe counts as paired after a reading was received over a connection. Leaving the page cancels the pairing. */
export function usePairing() {
  const dispatch = useAppDispatch();
  const openProbe = useOpenProbe();
  const [accessory, setAccessory] = useState<Accessory>();
  const [hasFailed, setHasFailed] = useState(false);

  // Saved before it is opened, so the next page finds it in the store. As an effect event it uses
  // the latest `openProbe` without being a dependency that would reopen the connection.
  const keep = useEffectEvent(({ id, name }: Accessory) => {
    dispatch(actions.savePairedProbe({ id, name, applianceTypeName: 'SP', enrollmentDate: new Date().toISOString() }));
    dispatch(actions.setProbeNotifications({ id, ...ALL_ARMED }));
    dispatch(configSlice.actions.retrieveElectronicDeviceConfig({ deviceId: id }));
    goHome();
    openProbe(id);
  });

  useEffect(() => {
    if (!accessory) return undefined;
    const attempt = BleAccessoryService.getInstance()
      .listen(accessory)
      // Android often refuses the first connection.
      .pipe(first(), retry({ count: 2, delay: 1000 }), timeout(ANSWER_WITHIN_MS))
      .subscribe({
        next: () => keep(accessory),
        error(error: unknown) {
          logger.log('[probe] has not answered', error);
          setHasFailed(true);
          // Lets the same probe be chosen again: setting an unchanged accessory wouldn't run the
          // effect.
          setAccessory(undefined);
        },
      });
    return () => attempt.unsubscribe();
  }, [accessory]);

  // The flag is never reset, but a running attempt hides it, so a second try shows CONNECTING and
  // not ERROR.
  return { stage: accessory ? RadarType.CONNECTING : hasFailed ? RadarType.ERROR : undefined, pair: setAccessory };
}
