/*
 * Turns events of appliances into broker messages by two routes. Status, connection and command
 * events go to a topic built from the MAC address, while the start and end of a cycle go to each
 * person that homes lists for the appliance. Apart from connection messages, they all begin with
 * the fields from eventOf, whose counter is shared by all appliances of one listener.
 */
import type { Activity, HomeAppliance } from '../appliances/HomeAppliance';
import type { Listener } from '../appliances/Listeners';
import type { Homes } from '../homes/Homes';
import type { Broker } from './Broker';
import { topics } from './topics';

/** Publishes the status reports of appliances as MQTT messages. */
export function reportsTo(broker: Broker, homes: Homes): Omit<Listener, 'toldDirectly'> {
  // Raised before use, so the first event gets the id "8001".
  let events = 8000;

  const eventOf = ({ macAddress, record }: HomeAppliance) => {
    const timestamp = new Date().toISOString();
    // Uses the same instant as the timestamp field, so the two always agree within an event.
    const transactionId = `${macAddress}_${timestamp}`;
    return {
      macAddress,
      timestamp,
      eventId: String(++events),
      applianceTypeName: record.applianceTypeName,
      transactionId,
    };
  };

  /** A notice about a program. It repeats the appliance's whole status. */
  const notify = (title: string, appliance: HomeAppliance, more: object) => {
    // Notices are dropped, not queued, while the appliance is offline.
    if (!appliance.isConnected) return;
    const shadow = Object.entries(appliance.shadow);
    // Built once before the loop, so everybody gets the same event id and timestamp. The extra
    // fields come last and win over those of the event.
    const message = {
      ...eventOf(appliance),
      parameters: shadow.map(([parName, { parNewVal, parOldVal = '' }]) => ({ parName, parOldVal, parNewVal })),
      shadowList: shadow.map(([parName, { parNewVal, lastUpdate }]) => ({ parName, parNewVal, lastUpdate })),
      ...more,
    };
    for (const person of homes.peopleOf(appliance))
      broker.notify(person, { title, eventType: title, data: { message } });
  };

  const recordOf = ({ macAddress, record }: HomeAppliance, activity: Activity) => {
    const { id, activityStarted, programName, parameters, attributes } = activity;
    const startStatusChangeId = `${macAddress}#${activityStarted}`;
    const started = { macAddress, applianceTypeName: record.applianceTypeName, activityStarted, startStatusChangeId };
    // On equal names attributes replace parameters, and the activity's own programName replaces
    // both.
    const values = { ...parameters, ...attributes, programName };
    return {
      ...started,
      activityId: id,
      activity: { ...started, id, resultCode: '0', category: 'CYCLE', attributes: values },
    };
  };

  return {
    statusChanged: (appliance, parameters) =>
      broker.publish(topics.status(appliance.macAddress), { ...eventOf(appliance), parameters }),

    connectionChanged: ({ macAddress, isConnected, connection }) =>
      broker.publish(topics.presence(macAddress, isConnected), {
        clientId: macAddress,
        eventType: isConnected ? 'connected' : 'disconnected',
        timestamp: connection.timestampEvent,
      }),

    // The command's transactionId has to follow the spread, since it replaces the generated one
    // and ties the answer to its command.
    commandExecuted: (appliance, { command, timestampExecuted }) =>
      broker.publish(topics.executed(appliance.macAddress), {
        ...eventOf(appliance),
        transactionId: command?.transactionId,
        commandName: command?.commandName,
        resultCode: '0',
        timestampExecuted,
      }),

    cycleStarted(appliance, activity) {
      // Missing values become "0": with only prCode "12", startCycle holds prCode "12" and
      // prPosition "0".
      const { prCode = '0', prPosition = '0' } = activity.parameters ?? {};
      const startCycle = Object.entries({ prCode, prPosition }).map(([parName, parValue]) => ({ parName, parValue }));
      const dispatcherId = 'cycleActivityStart';
      // A start sends two notices, each with its own event id; only the first carries the
      // activity's record.
      notify('TECHNICAL_ACTIVITY_ID', appliance, { ...recordOf(appliance, activity), startCycle, dispatcherId });
      notify('CYCLEACTIVITYSTART', appliance, { dispatcherId });
    },

    cycleEnded: (appliance, { programName }) =>
      notify('CYCLEACTIVITYEND', appliance, { dispatcherId: 'cycleActivityEnd', completed: 'COMPLETED', programName }),
  };
}
