import type { ShadowParameters } from '../../model/Appliance';
import { getApplianceStatus, tellsPhase, type TypeData } from '../../model/phases/getApplianceStatus';
import { isTransitional } from '../../model/phases/laundryPhases';
import type { Phase } from '../../model/phases/Phase';
import { runsProgram } from '../../model/phases/runsProgram';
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
  const isStatus = event.category === 'STATUS_CHANGE';
  const isTold =
    isPresence(event) || (isStatus && previous === 'PROCESSING') || changed.some((name) => tellsPhase(name, typeData));
  if (!isTold && !(isStatus && isTransitional(previous))) return undefined;
  const status = getApplianceStatus(previous, parameters, typeData);
  // Whatever a running appliance reports shows that it hasn't obeyed a pause or a stop yet. But one at rest also tells its
  // temperature before a start has arrived, which can still be stopped.
  return isTold || runsProgram(typeData.applianceTypeName, status) ? status : undefined;
}
