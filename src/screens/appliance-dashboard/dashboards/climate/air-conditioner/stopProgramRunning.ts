/*
 * Builds the command that switches a unit off and dispatches it with its analytics details. The
 * store isn't read here: the caller hands in the definitions, the history, the reported values and
 * the action to dispatch.
 */
import type { Action } from '@reduxjs/toolkit';
import { translate } from '@/app/core/translate';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import type { Appliance, ShadowParameters } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import { requestOf, type SendCommandRequest } from '@/appliances/model/CommandPayload';
import { getAcSendCommandPayload, withRules } from '@/scheduling/acCommands';

/**
 * Switches a unit off without changing anything else. The command carries the name of the program that was started
 * last.
 */
export function stopProgramRunning(
  commands: ApplianceCommands | undefined,
  lastCommands: readonly CommandHistory[] | undefined,
  shadow: ShadowParameters | undefined,
  appliance: Appliance,
  dispatch: (action: Action) => void,
  sendApplianceCommand: (request: SendCommandRequest) => Action,
) {
  // Only the first entry counts, so the history must be newest first. If it's empty, the name and
  // the attributes are undefined.
  const { programName, attributes } = lastCommands?.[0]?.command ?? {};
  const stop = commands?.stopProgram ?? {};
  const built = getAcSendCommandPayload(shadow, programName, stop, 'stopProgram', appliance.macAddress);
  // The order matters: the parameters replace all those built from the reported values, leaving
  // just the power status. The attributes are those of the last command, or the built ones if it
  // has none.
  const command = {
    ...withRules(built, stop, appliance),
    parameters: { onOffStatus: '0' },
    attributes: attributes ?? built.attributes,
  };
  dispatch(
    sendApplianceCommand({
      ...requestOf(command),
      originScreen: AnalyticsScreen.APPLIANCE_DASHBOARD,
      mpProgramName: programName && translate(programName),
      mpProgramKey: programName,
      tapOnPowerFromDashboardAC: true,
    }),
  );
}
