/*
 * Returns a function that shows a popup about a zone's climate and waits for the person's choice.
 * The buttons only note the answer in a local variable, which is read once the popup's promise has
 * settled. Callers must handle three results: 'now', 'later' and undefined for no decision.
 */
import { translate } from '@/app/core/translate';
import { useTemperatureUnit } from '@/appliances/hooks/useTemperatureUnit';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { usePageNotification } from '@/notifications/usePageNotification';
import { getFormattedTemperature } from '../zones/model/temperatures';
import { programTitle } from '../zones/model/winePrograms';
import type { Climate } from './model/climate';

const id = NotificationIds.WC_ID.WC_ADD_BOTTLE_CHANGING_TEMPERATURE;

/** Asks whether to set the bottle's temperature for its zone. Closing the dialog cancels the saving. */
export function useZoneQuestion() {
  const { show, isAlreadyPushed } = usePageNotification();
  const unit = useTemperatureUnit();

  return async ({ program, celsius }: Climate): Promise<'now' | 'later' | undefined> => {
    // A second call while the question is pushed gets undefined at once, the same result as a
    // closed dialog, so it doesn't go on with the saving.
    if (isAlreadyPushed(id)) return undefined;
    // Belongs to one call, so an earlier answer can't leak into the next question.
    let answer: 'now' | 'later' | undefined;
    await show({
      id,
      notificationTypes: 'immersivePopupV2',
      props: {
        contents: [
          {
            title: translate('WC.ZONE_QUESTION.TITLE', {
              temperature: getFormattedTemperature(celsius, unit),
            }),
            description: translate('WC.ZONE_QUESTION.DESCRIPTION', {
              wines: translate(programTitle(program)),
            }),
          },
        ],
        primaryButton: {
          label: translate('WC.ADD_BOTTLE.CONFIRM'),
          // The void drops the value of the assignment, so the handler returns nothing.
          onPress: () => void (answer = 'now'),
          testID: 'adjust-zone',
        },
        secondaryButton: {
          label: translate('GLOBALS.GENERAL.ILL_DO_IT_LATER'),
          onPress: () => void (answer = 'later'),
          testID: 'leave-zone',
        },
        // Nothing is noted here: the answer stays undefined, which means cancelled.
        onCloseHandler() {},
      },
    });
    return answer;
  };
}
