import { defer, tap, type Observable } from 'rxjs';
import { logger } from '@/app/core/logger';
import { noteChange } from '@/app/frame/unlessChanged';
import { logEventCommand, logEventCommandGroup, type CommandContext } from './analytics/logEventCommand';
import { defineMicroservice } from '@/services/defineMicroservice';
import { HttpService } from '@/services/HttpService';
import { appliancesEndpoints } from './model/appliancesEndpoints';
import { commandBody } from './model/commandBody';
import type { CommandPayload } from './model/CommandPayload';

const client = defineMicroservice({
  service: 'commands',
  contentType: 'application/json;charset=utf-8',
  endpoints: appliancesEndpoints,
  async demo() {
    const [{ TranslationsService }, { appliancesDemoAnswers }] = await Promise.all([
      import('@/app/frame/translations/TranslationsService'),
      import('./AppliancesDemoAnswers'),
    ]);
    // The names of the demo's appliances are made once, in the person's language.
    await TranslationsService.getInstance().prepare();
    return appliancesDemoAnswers;
  },
});

/** Logs the event of a real command and sends it. An error in the logging doesn't stop the command. */
const logged = <T>(logEvent: () => void, send: () => Observable<T>) =>
  defer(() => {
    try {
      if (!HttpService.getInstance().getIsDemoMode()) logEvent();
    } catch (error) {
      logger.error('logEventCommand error', error);
    }
    return send();
  });

export const AppliancesMicroservice = {
  ...client,
  /** Counts as a change also if no page waits for the answer: a list that was asked for before would undo it. */
  updateApplianceParameters: (change: Parameters<typeof client.updateApplianceParameters>[0]) =>
    client.updateApplianceParameters(change).pipe(tap(noteChange)),
  sendCommand: (payload: CommandPayload, context: CommandContext = {}) =>
    logged(
      () => logEventCommand(payload, context),
      () => client.sendCommand(commandBody(payload), context.fromNotification),
    ),
  sendGroupCommand: (body: { commands: CommandPayload[] }, groupId: string, context: CommandContext = {}) =>
    logged(
      () => logEventCommandGroup(body.commands, context),
      () => client.sendGroupCommand(body, groupId),
    ),
};
