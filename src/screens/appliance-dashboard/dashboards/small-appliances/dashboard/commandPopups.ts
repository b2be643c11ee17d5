import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import type { SendCommandRequest } from '@/appliances/model/CommandPayload';
import { NotificationIds, type NotificationId } from '@/notifications/model/NotificationIds';
import type { NoticeProps } from '@/notifications/model/notices';
import { PopupStatus } from '../model/PopupStatus';

interface PopupFacts {
  applianceType: string;
  /** What the person has asked for last. */
  request: SendCommandRequest | undefined;
  assetOf: (key: string) => string;
  /** Gets whether the question is to be asked again. */
  onStop?: (isLastQuestion: boolean) => void;
}

interface CommandPopup {
  id: NotificationId;
  content: (facts: PopupFacts) => NoticeProps['immersivePopup'];
}

const ERROR_PICTURE_HEIGHT = 146;
const { COOK_ID } = NotificationIds;

/** A start from the list names its program, and leads to its page. */
function listedProgram(request: SendCommandRequest | undefined) {
  if (request?.originScreen !== AnalyticsScreen.PROGRAMS) return undefined;
  const { programName = '' } = request.sendCommandPayload;
  const name = translate(programName);
  return {
    title: translate('PROGRAMS.BL.ERRORS.TITLE', { value: name.charAt(0).toUpperCase() + name.slice(1) }),
    description: translate('PROGRAMS.BL.ERRORS.DESCRIPTION', { value: name.toLowerCase() }),
    onPressPrimaryButton: () =>
      NavigationService.navigate(Screen.KsdaProgramDetails, { selectedProgram: { programName } }),
  };
}

const failureOf = (request: SendCommandRequest | undefined) =>
  request?.commandName === 'stopProgram'
    ? 'PROGRAMS.BL.CURRENT_STOP_COMMAND_FAILED.ERRORS'
    : 'PROGRAMS.KT.CURRENT_COMMAND_FAILED.ERRORS';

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
    content: ({ request, assetOf }) => ({
      imageUri: assetOf('GENERAL.TRIANGLE_ALERT'),
      imageStyle: { height: ERROR_PICTURE_HEIGHT, aspectRatio: undefined },
      title: translate(`${failureOf(request)}.TITLE`),
      description: translate(`${failureOf(request)}.DESCRIPTION`),
      primaryButtonText: translate('GLOBALS.GENERAL.GOT_IT'),
      isCloseButtonVisible: true,
      ...listedProgram(request),
    }),
  },
};
