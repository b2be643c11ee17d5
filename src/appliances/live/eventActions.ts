import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { timeOf } from '@/app/core/timeOf';
import type { Appliance, ApplianceConnectionState, LastActivity, ShadowParameters } from '../model/Appliance';
import { mapApplianceAttributes } from '../model/ApplianceCommands';
import { isLC } from '../model/ApplianceType';
import { unitOfProgram } from '../model/laundryUnits';
import { stageOf } from '../model/withNewerValues';
import { appliancesSlice } from '../state/appliancesSlice';
import { ApplianceStatusHandlerService } from './ApplianceStatusHandlerService';
import { commandAnswers, receiptAnswers } from './commandAnswers';
import type { MqttEvent } from './model/MqttEvent';
import { differentFrom, newerThan } from './model/newerThan';
import { shadowChangesOf } from './model/shadowChanges';
import { mqttEventReceived } from './state/mqttSlice';

const { actions, selectors } = appliancesSlice;

type Fields = Record<string, unknown>;
type Answer = (event: MqttEvent, appliance: Appliance, state: AppState) => Action[];

/** In notices the data is nested in `message`. */
const contentOf = ({ data }: MqttEvent) => (data.message ?? data) as Fields;

/** Passes the event to the status handler, which emits the new status itself. */
function tellHandler(event: MqttEvent, appliance: Appliance, state: AppState, changes: ShadowParameters = {}) {
  const { macAddress, lastShadow } = appliance;
  const commands = selectors.getCommandsOf(state, macAddress);
  const parameters = { ...lastShadow?.parameters, ...changes };
  ApplianceStatusHandlerService.getInstance().handleMqttEvent(event, macAddress, parameters, {
    ...appliance,
    commands,
  });
}

function applianceOf(event: MqttEvent, state: AppState) {
  const { macAddress } = contentOf(event);
  return typeof macAddress === 'string' ? selectors.getAppliance(state, macAddress) : undefined;
}

/** The actions for status messages that have arrived together: one change of the store for all of them. */
export function statusActions(events: readonly MqttEvent[], state: AppState): Action[] {
  const news = new Map<string, ShadowParameters>();
  for (const event of events) {
    const appliance = applianceOf(event, state);
    if (!appliance) continue;
    const earlier = news.get(appliance.macAddress);
    const pick = event.category === 'STATUS_CHANGE' ? newerThan : differentFrom;
    const changes = pick({ ...appliance.lastShadow?.parameters, ...earlier }, shadowChangesOf(event) ?? {});
    if (Object.keys(changes).length === 0) continue;
    const all = { ...earlier, ...changes };
    news.set(appliance.macAddress, all);
    tellHandler(event, appliance, state, all);
  }
  if (news.size === 0) return [];
  const updates = Array.from(news, ([macAddress, data]) => ({ macAddress, data }));
  return [
    actions.updateShadows(updates),
    ...updates.flatMap(({ macAddress, data }) => commandAnswers(state, macAddress, data)),
  ];
}

const changeStatus: Answer = (event, _, state) => statusActions([event], state);

const changeConnection: Answer = (event, appliance, state) => {
  const category = event.category as ApplianceConnectionState;
  const { macAddress, connectionStatus } = appliance;
  const at = timeOf(contentOf(event).timestamp as string) || undefined;
  // The end of an old connection may be reported after the start of the next one.
  if (at && connectionStatus?.at && at < connectionStatus.at) return [];
  if (connectionStatus?.category === category) return [actions.setConnectionStatus({ macAddress, category, at })];
  tellHandler(event, { ...appliance, connectionStatus: { category } }, state);
  const offline = { macAddress, eventType: category, timestamp: new Date().toISOString() };
  return [
    actions.setConnectionStatus({ macAddress, category, at }),
    ...(category === 'DISCONNECTED' ? [actions.handleOfflineApplianceAction(offline)] : []),
  ];
};

/** Whoever reports is connected: the broker may tell the end of the former connection after the start of the present one. */
export function connectionsShownBy(events: readonly MqttEvent[], state: AppState): [MqttEvent][] {
  return events.flatMap((event) => {
    const { macAddress, connectionStatus } = applianceOf(event, state) ?? {};
    const { category, at } = connectionStatus ?? {};
    if (category !== 'DISCONNECTED' || !(timeOf(contentOf(event).timestamp as string) > (at ?? 0))) return [];
    // Just after that end, which may be told again. By the time of the report, one whose clock is fast couldn't go offline.
    return [[{ category: 'CONNECTED', data: { macAddress, timestamp: at && at + 1 } }]];
  });
}

const changeAttributes: Answer = ({ data }, { macAddress }) => {
  const { attributes = data.parameters } = data;
  const changed = Array.isArray(attributes) ? mapApplianceAttributes(attributes) : (attributes as Fields | undefined);
  return changed ? [actions.updateApplianceAttributes({ applianceId: macAddress, attributes: changed })] : [];
};

/** Adds the prefix "PROGRAMS." if an activity's program name lacks it, to match the dictionary. */
const dictionaryName = (name: unknown) =>
  typeof name === 'string' && name ? name.replace(/^(PROGRAMS\.)?/, 'PROGRAMS.') : undefined;

/** Stores the activity that the cloud has created for a started program; dashboards show it. */
const startActivity: Answer = (event, appliance) => {
  const { macAddress } = appliance;
  const { activity } = contentOf(event) as { activity?: LastActivity & { attributes?: Fields } };
  if (!activity) return [];
  // The broker may deliver a message late or twice.
  if (activity.activityStarted && stageOf(appliance) > stageOf({ lastActivity: activity })) return [];
  const { attributes = {} } = activity;
  const parameters = (attributes.parameters ?? attributes) as LastActivity['parameters'];
  const prStr = (attributes.attributes as Fields | undefined)?.prStr ?? attributes.prStr ?? attributes.prStrDisp;
  const lastActivity: LastActivity = {
    ...activity,
    programName: dictionaryName(attributes.programName),
    parameters,
    attributes: { ...attributes, prStr: prStr as string | undefined },
  };
  return [actions.updateAppliance({ macAddress, lastActivity })];
};

/** A late message may be about an earlier program, and a laundry centre has one record for the programs of both units. */
function isAboutLast({ applianceTypeName, lastActivity }: Appliance, { timestamp, programName }: Fields) {
  if (timeOf(timestamp as string) < timeOf(lastActivity?.activityStarted)) return false;
  const [ended, last] = [programName, lastActivity?.programName].map(dictionaryName);
  return !isLC(applianceTypeName) || !ended || !last || unitOfProgram(ended) === unitOfProgram(last);
}

const endActivity: Answer = (event, appliance, state) => {
  const { macAddress, lastActivity } = appliance;
  const activityEnded = contentOf(event).timestamp as string | undefined;
  return [
    ...changeStatus(event, appliance, state),
    ...(lastActivity && isAboutLast(appliance, contentOf(event))
      ? [actions.updateAppliance({ macAddress, lastActivity: { ...lastActivity, activityEnded } })]
      : []),
  ];
};

const answers: Record<string, Answer | undefined> = {
  STATUS_CHANGE: changeStatus,
  CYCLEACTIVITYSTART: changeStatus,
  CYCLEACTIVITYEND: endActivity,
  TECHNICAL_ACTIVITY_ID: startActivity,
  CONNECTED: changeConnection,
  DISCONNECTED: changeConnection,
  ATTRIBUTE_CHANGE: changeAttributes,
  EXECUTED_COMMAND: (event, appliance, state) => {
    tellHandler(event, appliance, state);
    return receiptAnswers(state, appliance.macAddress, contentOf(event));
  },
};

/** Categories that are handled here. All others are dispatched for the features that handle them. */
const OWN = new Set(['STATUS_CHANGE', 'CONNECTED', 'DISCONNECTED', 'ATTRIBUTE_CHANGE', 'EXECUTED_COMMAND']);

/** The actions for an event. Events about unknown appliances are ignored. */
export function eventActions(event: MqttEvent, state: AppState): Action[] {
  const { category = '' } = event;
  const answer = answers[category];
  if (!answer) return [mqttEventReceived(event)];
  const appliance = applianceOf(event, state);
  if (!appliance) return [];
  return [...answer(event, appliance, state), ...(OWN.has(category) ? [] : [mqttEventReceived(event)])];
}
