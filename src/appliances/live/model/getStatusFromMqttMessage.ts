import type { ShadowParameters } from '../../model/Appliance';
import { getApplianceStatus, tellsPhase, type TypeData } from '../../model/phases/getApplianceStatus';
import type { MqttEvent } from './MqttEvent';
import { shadowChangesOf } from './shadowChanges';

const isPresence = ({ category }: MqttEvent) => category === 'CONNECTED' || category === 'DISCONNECTED';

/** The phase that an event puts an appliance in; nothing when the event says nothing of it, as most don't. */
export function getStatusFromMqttMessage(
  event: MqttEvent,
  previous: string | undefined,
  parameters: ShadowParameters,
  typeData: TypeData,
): string | undefined {
  const changed = Object.keys(shadowChangesOf(event) ?? {});
  const isTold = isPresence(event) || changed.some((name) => tellsPhase(name, typeData));
  return isTold ? getApplianceStatus(previous, parameters, typeData) : undefined;
}
