/*
 * Builds the contents of the three popups that a small appliance's dashboard shows around its
 * commands, keyed by status. Each entry pairs a notification id with a function that turns the
 * facts of the moment into texts, a picture and buttons, so no text is translated before its popup
 * is shown. Two helpers choose the error texts from the failed command and the problem. The stop
 * and error popups both answer through the same `onStop`, whose argument tells a confirmed
 * question from a repeated stop.
 */
import { translate } from '@/app/core/translate';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import type { CommandProblem } from '@/appliances/model/commandProblems';
import { NotificationIds, type NotificationId } from '@/notifications/model/NotificationIds';
import type { NotificationProps } from '@/notifications/model/NotificationRequest';
import { PopupStatus } from '../model/PopupStatus';

interface PopupFacts {
  applianceType: string;
  /** The command that an error is about. */
  failed: CommandPayload | undefined;
  /**
   * Changes only the description of the error popup; its title depends on the failed command
   * alone.
   */
  problem: CommandProblem | undefined;
  assetOf: (key: string) => string;
  /** Called with whether this was the last question, or with nothing if a failed stop is to be sent again. */
  onStop: (isLastQuestion?: boolean) => void;
}

interface CommandPopup {
  id: NotificationId;
  content: (facts: PopupFacts) => NotificationProps['immersivePopup'];
}

const ERROR_PICTURE_HEIGHT = 146;
const { COOK_ID } = NotificationIds;

/**
 * Gives the stem of a text key, to which ".TITLE" or ".DESCRIPTION" is added. The choice depends
 * on the command and not on the appliance type; without a failed command the second stem is used.
 */
const failureOf = (failed: CommandPayload | undefined) =>
  failed?.commandName === 'stopProgram'
    ? 'PROGRAMS.BL.CURRENT_STOP_COMMAND_FAILED.ERRORS'
    : 'PROGRAMS.KT.CURRENT_COMMAND_FAILED.ERRORS';

/**
 * A start with 'COMMAND_NOT_SENT' gets the offline text. A stop with the same problem keeps
 * 'PROGRAMS.BL.CURRENT_STOP_COMMAND_FAILED.ERRORS.DESCRIPTION', so that the text fits the button
 * for sending it again.
 */
const remedyOf = (failed: CommandPayload | undefined, problem: CommandProblem | undefined) =>
  problem === 'COMMAND_NOT_SENT' && failed?.commandName !== 'stopProgram'
    ? 'DS.PAGE.OFFLINE_DESCRIPTION'
    : `${failureOf(failed)}.DESCRIPTION`;

export const commandPopups: Record<PopupStatus, CommandPopup> = {
  [PopupStatus.PLAY]: {
    id: COOK_ID.START_PROGRAM,
    content: ({ applianceType, assetOf }) => ({
      imageUri: assetOf(`${applianceType}.MANUAL_OPERATION_POPUP`),
      title: translate(`${applianceType}.DASHBOARD.TITLE_LAUNCH_PROGRAM_POPUP`),
      description: translate(`${applianceType}.DASHBOARD.DESCRIPTION_LAUNCH_PROGRAM_POPUP`),
      primaryButtonText: translate('GLOBALS.GENERAL.OK_DONE_2'),
      isCloseButtonVisible: true,
    }),
  },
  [PopupStatus.STOP]: {
    id: COOK_ID.STOP_PROGRAM,
    // `onStop` is handed over as it is, so the popup's answer on whether to ask again reaches it
    // unchanged.
    content: ({ assetOf, onStop }) => ({
      imageUri: assetOf('KT.CURRENT_COMMAND_STOP.ALERT'),
      title: translate('PROGRAMS.KT.CURRENT_COMMAND_STOP.ALERT.TITLE'),
      description: translate('WASHING_CMD&CTRL.MODAL_STOP.SUBTITLE'),
      primaryButtonText: translate('ROBOT_CMD&CTRL.MODAL_STOP.YES_STOP'),
      secondaryButtonText: translate('AC.PROGRAM_SCHEDULE.POPUP_DELETE_CANCEL'),
      isBgRed: true,
      isCloseButtonVisible: true,
      hasCheckboxButton: true,
      onPressPrimaryButton: onStop,
    }),
  },
  [PopupStatus.ERROR]: {
    id: COOK_ID.ERROR_PROGRAM,
    content: ({ failed, problem, assetOf, onStop }) => ({
      imageUri: assetOf('GENERAL.TRIANGLE_ALERT'),
      imageStyle: { height: ERROR_PICTURE_HEIGHT, aspectRatio: undefined },
      title: translate(`${failureOf(failed)}.TITLE`),
      description: translate(remedyOf(failed, problem)),
      primaryButtonText: translate('GLOBALS.GENERAL.GOT_IT'),
      // It covers the dashboard's own button.
      secondaryButtonText:
        failed?.commandName === 'stopProgram' ? translate('APPLIANCE_TIMEOUT.SEND_AGAIN') : undefined,
      // The wrapper drops anything the button passes. `onStop` must get `undefined` here, because
      // that marks a stop that is sent without checking again whether the program still runs.
      onPressSecondaryButton: () => onStop(),
      isCloseButtonVisible: true,
    }),
  },
};
