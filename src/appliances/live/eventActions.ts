import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import type { Appliance, ApplianceConnectionState, LastActivity, ShadowParameters } from '../model/Appliance';
import { mapApplianceAttributes } from '../model/ApplianceCommands';
import { appliancesSlice } from '../state/appliancesSlice';
import { ApplianceStatusHandlerService } from './ApplianceStatusHandlerService';
import { hasLoaderControlParameter } from './model/hasLoaderControlParameter';
import type { MqttEvent } from './model/MqttEvent';
import { shadowChangesOf } from './model/shadowChanges';
import { mqttEventReceived } from './state/mqttSlice';

const { actions, selectors } = appliancesSlice;

type Fields = Record<string, unknown>;
type Answer = (event: MqttEvent, appliance: Appliance, state: AppState) => Action[];

/** Notices hold what they are about in `message`. */
const contentOf = ({ data }: MqttEvent) => (data.message ?? data) as Fields;

const COMMAND_LOADERS = ['sendCommand', 'changeTemperature', 'sendCommandPulseLoader'];
/** Switches off what tells that a command is under way, as far as it's on. */
export const endCommandLoaders = (state: AppState) =>
  COMMAND_LOADERS.filter((name) => loadersSlice.selectors.getLoader(state, name)).map((loaderName) =>
    loadersSlice.actions.setLoader({ loaderName, value: false }),
  );

/** Notices and snapshots repeat an appliance's whole status: only what is new in it counts. */
export const newsIn = (changes: ShadowParameters, known: ShadowParameters) =>
  Object.fromEntries(Object.entries(changes).filter(([name, value]) => value?.parNewVal !== known[name]?.parNewVal));

/** Lets the status handler know. What follows for the shown status comes over its stream. */
function tellHandler(event: MqttEvent, appliance: Appliance, state: AppState, changes: ShadowParameters = {}) {
  const { macAddress, lastShadow } = appliance;
  const commands = selectors.getCommandsOf(state, macAddress);
  const parameters = { ...lastShadow?.parameters, ...changes };
  ApplianceStatusHandlerService.getInstance().handleMqttEvent(event, macAddress, parameters, {
    ...appliance,
    commands,
  });
}

const changeStatus: Answer = (event, appliance, state) => {
  const changes = shadowChangesOf(event) ?? {};
  const data = event.category === 'STATUS_CHANGE' ? changes : newsIn(changes, appliance.lastShadow?.parameters ?? {});
  tellHandler(event, appliance, state, data);
  if (Object.keys(data).length === 0) return [];
  return [
    actions.updateShadow({ macAddress: appliance.macAddress, data }),
    ...(hasLoaderControlParameter(data) ? endCommandLoaders(state) : []),
  ];
};

const changeConnection: Answer = (event, appliance, state) => {
  const category = event.category as ApplianceConnectionState;
  const { macAddress, connectionStatus } = appliance;
  if (connectionStatus?.category === category) return [];
  tellHandler(event, { ...appliance, connectionStatus: { category } }, state);
  const offline = { macAddress, eventType: category, timestamp: new Date().toISOString() };
  return [
    actions.setConnectionStatus({ macAddress, category }),
    ...(category === 'DISCONNECTED' ? [actions.handleOfflineApplianceAction(offline)] : []),
  ];
};

const changeAttributes: Answer = ({ data }, { macAddress }) => {
  const { attributes = data.parameters } = data;
  const changed = Array.isArray(attributes) ? mapApplianceAttributes(attributes) : (attributes as Fields | undefined);
  return changed ? [actions.updateApplianceAttributes({ applianceId: macAddress, attributes: changed })] : [];
};

/** A program has begun: dashboards show the activity that the cloud has opened for it. */
const startActivity: Answer = (event, { macAddress }) => {
  const { activity } = contentOf(event) as { activity?: LastActivity & { attributes?: Fields } };
  if (!activity) return [];
  const { attributes = {} } = activity;
  const parameters = (attributes.parameters ?? attributes) as LastActivity['parameters'];
  const prStr = (attributes.attributes as Fields | undefined)?.prStr ?? attributes.prStr ?? attributes.prStrDisp;
  const lastActivity: LastActivity = {
    ...activity,
    programName: attributes.programName as string | undefined,
    parameters,
    attributes: { ...attributes, prStr: prStr as string | undefined },
  };
  return [actions.updateAppliance({ macAddress, lastActivity })];
};

const endActivity: Answer = (event, appliance, state) => {
  const { macAddress, lastActivity } = appliance;
  const activityEnded = contentOf(event).timestamp as string | undefined;
  return [
    ...changeStatus(event, appliance, state),
    ...(lastActivity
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
    return [];
  },
};

/** These are the appliances' own business; everything else is for the features that know about it. */
const OWN = new Set(['STATUS_CHANGE', 'CONNECTED', 'DISCONNECTED', 'ATTRIBUTE_CHANGE', 'EXECUTED_COMMAND']);

/** What follows from an event. One about an appliance that isn't the person's is ignored. */
export function eventActions(event: MqttEvent, state: AppState): Action[] {
  const { category = '' } = event;
  const answer = answers[category];
  if (!answer) return [mqttEventReceived(event)];
  const { macAddress } = contentOf(event) as { macAddress?: string };
  const appliance = macAddress === undefined ? undefined : selectors.getAppliance(state, macAddress);
  if (!appliance) return [];
  return [...answer(event, appliance, state), ...(OWN.has(category) ? [] : [mqttEventReceived(event)])];
}
