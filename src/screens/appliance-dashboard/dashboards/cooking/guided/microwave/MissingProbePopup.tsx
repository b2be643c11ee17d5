import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useNotification } from '@/notifications/useNotification';
import { renderPopupDisconnectProbe } from '../../../ovens/probe/oven/renderPopupDisconnectProbe';
import { NO_PROBE } from '../model/probeAtHand';
import type { StepBodyProps } from '../step/GuidedStep';
import type { MicrowaveFacts } from './microwaveFlow';

/** Tells whoever chooses a probe that the microwave doesn't hear. */
export function MissingProbePopup({ chosen, facts }: StepBodyProps<MicrowaveFacts, 'ProbeSelectionEveryDayCooking'>) {
  const notifications = useNotification();
  const isMissing = useIsFocused() && !!chosen.probe && facts.probeObstacle === NO_PROBE;
  const tell = useEffectEvent(() => renderPopupDisconnectProbe(notifications));
  useEffect(() => {
    if (isMissing) tell();
  }, [isMissing]);
  return null;
}
