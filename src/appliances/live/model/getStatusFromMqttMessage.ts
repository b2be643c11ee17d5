import type { ShadowParameters } from '../../model/Appliance';
import { getApplianceStatus, tellsPhase, type TypeData } from '../../model/phases/getApplianceStatus';
import { isTransitional } from '../../model/phases/laundryPhases';
import type { Phase } from '../../model/phases/Phase';
import type { MqttEvent } from './MqttEvent';
import { shadowChangesOf } from './shadowChanges';

const isPresence = ({ category }: MqttEvent) => category === 'CONNECTED' || category === 'DISCONNECTED';

/** The phase that follows from an event; undefined for most events, which don't affect it. */
export function getStatusFromMqttMessage(
  event: MqttEvent,
  previous: Phase | undefined,
  parameters: ShadowParameters,
  typeData: TypeData,
): Phase | undefined {
  const changed = Object.keys(shadowChangesOf(event) ?? {});
  // A status message ends the timeouts, so it also has to end the optimistic status.
  const endsGuess = event.category === 'STATUS_CHANGE' && (isTransitional(previous) || previous === 'PROCESSING');
  const isTold = endsGuess || isPresence(event) || changed.some((name) => tellsPhase(name, typeData));
  return isTold ? getApplianceStatus(previous, parameters, typeData) : undefined;
}
