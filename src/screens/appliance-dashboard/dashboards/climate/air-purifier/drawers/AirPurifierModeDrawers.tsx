/*
 * Chooses which humidifier or diffuser overlay to show on the dashboard and passes it its
 * visibility and close handler. The humidifier drawer doesn't turn anything off itself: it passes
 * on to a question, whose confirmation sends the command.
 */
import { useState } from 'react';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useOverlays } from '../components/useOverlays';
import type { PanelOverlay } from '../model/PanelOverlay';
import { airPurifierSlice } from '../state/airPurifierSlice';
import { AromaDiffuserDrawer } from './AromaDiffuserDrawer';
import { HumidifierDrawer } from './HumidifierDrawer';

const { setHumidifierParams } = airPurifierSlice.actions;

/** Remounted on each opening, so that a drawer starts with the reported values. */
export function AirPurifierModeDrawers({ shown, close, passTo }: ReturnType<typeof useOverlays<PanelOverlay>>) {
  const dispatch = useAppDispatch();
  // Keeps the overlay from the first render. When shown becomes undefined, the same overlay is
  // still rendered, now with isVisible false, instead of changing into another one.
  const [opened] = useState(shown);
  const overlay = { isVisible: shown !== undefined, onClose: close };

  if (opened === 'HUMIDIFIER_TURN_OFF')
    return (
      <QuestionDialog
        isVisible={overlay.isVisible}
        title={translate('AP.HUMIDIFIER_MODAL.TURN_OFF_TITLE')}
        description={translate('AP.HUMIDIFIER_MODAL.TURN_OFF_SUBTITLE')}
        button={{ label: translate('AP.HUMIDIFIER_MODAL.TURN_OFF') }}
        onAnswer={(isConfirmed) => {
          // Closes on either answer. Null in place of a level and a percentage is what the
          // confirmed question sends to turn the humidifier off.
          close();
          if (isConfirmed) dispatch(setHumidifierParams(null));
        }}
      />
    );
  if (opened === 'HUMIDIFIER') return <HumidifierDrawer {...overlay} onTurnOff={() => passTo('HUMIDIFIER_TURN_OFF')} />;
  return <AromaDiffuserDrawer {...overlay} beginsWithSchedule={opened === 'DIFFUSER_SCHEDULE'} />;
}
