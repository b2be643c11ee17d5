/*
 * Builds the messages with which a simulated appliance reports to the app. Each starts from a
 * frame with the time and the sender. Parameter values then go through `changes`, which looks up
 * the former value and records the new one in `run.reported`. Because of that shared state,
 * messages must be built in the order in which they are due. Only activityRecord leaves it
 * untouched.
 */
import { translate } from '@/app/core/translate';
import type { DemoMessage } from '@/appliances/live/model/MqttEvent';
import { isLC } from '@/appliances/model/ApplianceType';
import { SendCommandChannel, SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { readValues } from '../../catalogue/readValues';
import { parameterOf } from '../../model/parameterOf';
import type { DemoRun, Values } from './DemoRun';

/** The type code that a message carries when it isn't the appliance's own. */
type TypeCode = string | undefined;

const message = (title: string, data: Record<string, unknown>): DemoMessage => ({ value: { title, data } });

/**
 * The time is taken anew for each message and is part of its transactionId. A given typeCode wins
 * over the appliance's own: an LC that washes reports as WM.
 */
function frame({ appliance: { macAddress, applianceTypeName } }: DemoRun, typeCode: TypeCode) {
  const timestamp = new Date().toISOString();
  const transactionId = `${macAddress}_${timestamp}`;
  return { macAddress, timestamp, applianceTypeName: typeCode ?? applianceTypeName, transactionId };
}

/** Pairs of the new and the former values. */
const changes = ({ appliance, reported }: DemoRun, values: Values, before: Values = {}) =>
  Object.entries(values).flatMap(([name, parNewVal]) => {
    // Skipped before anything is recorded, so an undefined value leaves the last reported one in
    // place.
    if (parNewVal === undefined) return [];
    // The two units of an LC share one map, so machMode of its unit TD is kept as TDmachMode. This
    // goes by the appliance's own type, not by the type code of the message.
    const parName = isLC(appliance.applianceTypeName) ? `${appliance.unitName ?? ''}${name}` : name;
    const known = reported.get(parName) ?? parameterOf(appliance.lastShadow?.parameters, parName)?.parNewVal;
    // Has to follow the lookup above, or the former value would equal the new one. After reports
    // of 30 and 80, the second says 30 to 80.
    reported.set(parName, parNewVal);
    return [{ parName, parOldVal: before[name] ?? known ?? '0', parNewVal }];
  });

export const statusChange = (run: DemoRun, eventId: string, values: Values, typeCode?: TypeCode) =>
  message('STATUS_CHANGE', { ...frame(run, typeCode), eventId, parameters: changes(run, values) });

/**
 * Takes names and values as they are: no unit prefix, and undefined ones stay in.
 */
const shadowList = (values: Values, lastUpdate: string) =>
  Object.entries(values).map(([parName, parNewVal]) => ({ parName, parNewVal, lastUpdate }));

/** The status of an air conditioner that begins to work: as the notice of a start, or as a plain change. */
export function cycleStatus(run: DemoRun, title: 'CYCLEACTIVITYSTART' | 'STATUS_CHANGE', values: Values) {
  const event = frame(run, undefined);
  // The notice of a start shows all values as unchanged except onOffStatus, which comes from 0,
  // and windSpeed. If the command has no windSpeed, startClimate sets 1, so the notice says 0 to 1
  // and the plain change 1 to 1.
  const before = title === 'CYCLEACTIVITYSTART' && { windSpeed: run.parameters.windSpeed ?? '0' };
  const status = {
    ...event,
    eventId: '272',
    parameters: changes(run, values, { ...values, onOffStatus: '0', ...before }),
    statusChangeId: `${event.macAddress}#${event.timestamp}`,
    shadowList: shadowList({ machMode: values.machMode }, event.timestamp),
    dispatcherId: 'cycleActivityStart',
  };
  // The notice wraps the status in `message`; the plain change carries it directly.
  return message(title, title === 'STATUS_CHANGE' ? status : { message: status });
}

/**
 * The activity record that the cloud creates for a cycle. `usual` contains the defaults for values that the command
 * lacks.
 */
export function activityRecord(run: DemoRun, eventId: string, usual: string, typeCode?: TypeCode) {
  const { timestamp: activityStarted, ...event } = frame(run, typeCode);
  const { macAddress, applianceTypeName } = event;
  const startStatusChangeId = `${macAddress}#${activityStarted}`;
  const { programName, programType, isFavorite, parameters, minutes } = run;
  // Later entries win: a command's temp replaces the usual one, and the run's minutes replace
  // both. The usual programType stays unless the run has its own.
  const attributes: Values = {
    ...readValues(usual),
    ...parameters,
    remainingTimeMM: String(minutes),
    ...(programType && { programType }),
    ...readValues('mobileOs=android osVersion=29 appVersion=0.0.1 deviceModel=sargo'),
    channel: SendCommandChannel.MobileApp,
    origin: isFavorite ? SendCommandOrigin.FavoriteProgram : SendCommandOrigin.StandardProgram,
    prStrDisp: translate(`PROGRAMS.${programName}`),
    programName,
    principalUserId: 'demo-identity',
  };
  // Read from the merged attributes, so the usual codes fill in when the command has none.
  const startCycle = ['prCode', 'prPosition'].map((parName) => ({ parName, parValue: attributes[parName] }));
  const started = { macAddress, applianceTypeName, startStatusChangeId, activityStarted };
  return message('TECHNICAL_ACTIVITY_ID', {
    message: {
      ...event,
      ...started,
      eventId,
      dispatcherId: 'cycleActivityStart',
      nextStep: 'notifyMobile2',
      startCycle,
      activityId: 122,
      activity: { ...started, resultCode: '0', id: 122, category: 'CYCLE', attributes },
    },
  });
}

/** The status after a finished cycle: ready for the next one, since the door of a demo appliance can't be opened. */
const finished = readValues('machMode=1 prPhase=0 remainingTimeMM=0 delayTime=0');

/** Cooking appliances end in a way of their own. */
const cookingEnds: Record<string, { eventId: string; values: Values } | undefined> = {
  OV: {
    eventId: '34254',
    values: { ...finished, ...readValues('zoneEmployedProbe1=0 tempSelEmployedProbe1=0 tempEmployedProbe1=0') },
  },
  IH: { eventId: '126', values: { remoteCtrValid: '1' } },
};

/**
 * The way of ending is chosen by the type code in the message, so a typeCode passed here decides
 * it as well. The final values go through `changes` too, so the next command starts from the
 * finished state.
 */
export function cycleActivityEnd(run: DemoRun, typeCode?: TypeCode) {
  const event = frame(run, typeCode);
  const { macAddress, timestamp, applianceTypeName } = event;
  const cooking = cookingEnds[applianceTypeName];
  const { eventId, values } = cooking ?? { eventId: '3005', values: finished };
  // Only cycles other than OV and IH repeat the command's parameters and program name at the end.
  const details = cooking
    ? { topic: `tresk/things/${macAddress}/event/appliancestatus/update` }
    : { statusChangeId: `${macAddress}#${timestamp}`, attributes: run.parameters, programName: run.programName };
  return message('CYCLEACTIVITYEND', {
    message: {
      ...event,
      ...details,
      eventId,
      parameters: changes(run, values),
      shadowList: shadowList(values, timestamp),
      dispatcherId: 'cycleActivityEnd',
      completed: 'COMPLETED',
    },
  });
}
