import { useState } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { Question } from '../components/Question';
import { useOverlays } from '../components/useOverlays';
import type { PanelOverlay } from '../model/PanelOverlay';
import { airPurifierSlice } from '../state/airPurifierSlice';
import { AromaDiffuserDrawer } from './AromaDiffuserDrawer';
import { HumidifierDrawer } from './HumidifierDrawer';

const { setHumidifierParams } = airPurifierSlice.actions;

/** Made anew for each opening, so that a drawer begins with what the purifier reports. */
export function AirPurifierModeDrawers({ shown, close, passTo }: ReturnType<typeof useOverlays<PanelOverlay>>) {
  const dispatch = useAppDispatch();
  const [opened] = useState(shown);
  const overlay = { isVisible: shown !== undefined, onClose: close };

  if (opened === 'HUMIDIFIER_TURN_OFF')
    return (
      <Question
        {...overlay}
        title={translate('AP.HUMIDIFIER_MODAL.TURN_OFF_TITLE')}
        description={translate('AP.HUMIDIFIER_MODAL.TURN_OFF_SUBTITLE')}
        confirmLabel={translate('AP.HUMIDIFIER_MODAL.TURN_OFF')}
        onConfirm={() => dispatch(setHumidifierParams(null))}
      />
    );
  if (opened === 'HUMIDIFIER') return <HumidifierDrawer {...overlay} onTurnOff={() => passTo('HUMIDIFIER_TURN_OFF')} />;
  return <AromaDiffuserDrawer {...overlay} beginsWithSchedule={opened === 'DIFFUSER_SCHEDULE'} />;
}
