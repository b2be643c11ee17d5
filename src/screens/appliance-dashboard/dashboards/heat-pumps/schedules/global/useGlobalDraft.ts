import { useEffect, useState } from 'react';
import type { Draft } from '@/_shared/blocks/draft-page/useDraft';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useParameter } from '@/appliances/hooks/useParameter';
import type { GlobalSchedule } from '@/services/model/records/heatPump';
import type { GlobalModeDraft } from '../../model/GlobalModeDraft';
import { airToWaterSlice } from '../../state/airToWaterSlice';
import { getGlobalModeComparableState } from '../model/globalSchedule';

const { storeScheduleGlobalMode } = airToWaterSlice.actions;
const { getScheduleGlobalMode } = airToWaterSlice.selectors;

/** The draft is in the store, as the page with the list of modes changes it too. */
export function useGlobalDraft(stored: GlobalSchedule | undefined): Draft<GlobalModeDraft> {
  const dispatch = useAppDispatch();
  const command = {
    tempSelZ1: useParameter('tempSelZ1'),
    tempSelZ2: useParameter('tempSelZ2'),
    tempSelDhw: useParameter('tempSelDhw'),
  };
  // A new schedule starts with the current settings.
  const [initial] = useState<GlobalModeDraft>(
    stored ?? { command, timeSlots: { startTime: '08:00', endTime: '20:00' } },
  );
  const kept = useAppSelector(getScheduleGlobalMode) ?? initial;
  // Another heat pump's editor above may have emptied the store before a mode was chosen.
  const values = { ...initial, ...kept };
  useEffect(() => {
    dispatch(storeScheduleGlobalMode(initial));
    return () => void dispatch(storeScheduleGlobalMode(undefined));
  }, [dispatch, initial]);

  const contentOf = (draft: GlobalModeDraft) => JSON.stringify(getGlobalModeComparableState(draft));
  return {
    values,
    changes: kept,
    change: (changed) => dispatch(storeScheduleGlobalMode({ ...values, ...changed })),
    isChanged: contentOf(values) !== contentOf(initial),
  };
}
