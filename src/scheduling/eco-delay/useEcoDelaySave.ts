import { useEffect, useEffectEvent, useState } from 'react';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { washingSlice } from '@/screens/appliance-dashboard/dashboards/laundry/state/washingSlice';
import type { EcoDelayStart } from '@/services/model/records/ecoDelay';

const { actions, selectors } = washingSlice;

/** Saves a configuration. A failure shows a toast; `isSaved` stays true until the confirmation is closed. */
export function useEcoDelaySave() {
  const dispatch = useAppDispatch();
  const { toastMessageV2 } = useNotification();
  const isSaving = useLoader('setEcoDelayStart');
  const isSaved = useAppSelector(selectors.getEcoDelayStartSuccess);
  const isRefused = useAppSelector(selectors.getEcoDelayStartError);
  /** Needed because the flags in the store may be left from an earlier screen's request. */
  const [hasSent, setHasSent] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  if (hasSent && isRefused && !hasFailed) setHasFailed(true);
  const closeModal = () => dispatch(actions.showModalSuccessEcoDelayStart(false));

  const tellFailure = useEffectEvent(() => {
    toastMessageV2(NotificationIds.WASH_ID.ECO_DELAY_START_ERROR, {
      text: translate('DW.ECODELAYSTART.NOT_SAVED'),
      isVisible: true,
    });
    dispatch(actions.showToastErrorEcoDelayStart(false));
  });
  useEffect(() => {
    if (isRefused) tellFailure();
  }, [isRefused]);

  return {
    isSaving,
    isSaved: hasSent && isSaved,
    hasFailed,
    closeModal,
    save(configuration: EcoDelayStart) {
      if (isSaving) return;
      closeModal();
      setHasSent(true);
      setHasFailed(false);
      dispatch(actions.setEcoDelayStart(configuration));
    },
  };
}
