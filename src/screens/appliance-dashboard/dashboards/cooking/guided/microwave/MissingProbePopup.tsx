/*
 * Watches the probe answer and the detected probe, and opens a popup from an effect; it draws
 * nothing itself.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useNotification } from '@/notifications/useNotification';
import { NO_PROBE } from '../../../ovens/model/probeAtHand';
import { renderPopupDisconnectProbe } from '../../../ovens/probe/oven/renderPopupDisconnectProbe';
import type { StepBodyProps } from '../step/GuidedStep';
import type { MicrowaveFacts } from './microwaveFlow';

/** Shows a popup if the chosen probe isn't detected by the microwave. */
export function MissingProbePopup({ chosen, facts }: StepBodyProps<MicrowaveFacts, 'ProbeSelectionEveryDayCooking'>) {
  const notifications = useNotification();
  // Focus is part of the condition, so coming back to the screen with the probe still missing
  // shows the popup again.
  const isMissing = useIsFocused() && !!chosen.probe && facts.probeObstacle === NO_PROBE;
  // An effect event keeps `notifications` out of the dependencies.
  const tell = useEffectEvent(() => renderPopupDisconnectProbe(notifications));
  useEffect(() => {
    if (isMissing) tell();
  }, [isMissing]);
  return null;
}
