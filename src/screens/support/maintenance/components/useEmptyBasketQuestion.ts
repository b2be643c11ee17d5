/*
 * Builds a question for the start of a program. The hook picks the picture and texts while
 * rendering, and the function it returns opens the popup and waits for the answer. A confirmation
 * hands the start on unchanged; otherwise the result is CANCEL.
 */
import { useAssetPicture } from '@/_shared/blocks/pictures/useAssetPicture';
import { translate } from '@/app/core/translate';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { isDW, isTD } from '@/appliances/model/ApplianceType';
import type { CommandDetails } from '@/appliances/model/CommandOrder';
import { CANCEL, type StartQuestion } from '@/appliances/start/askInTurn';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { emptyBasketTexts } from '../model/emptyBasketTexts';

const { MAINTENANCE_EMPTY_BASKET, MAINTENANCE_LIMESTONE_CYCLE } = NotificationIds.WASH_ID;

/** Asks whether the appliance is empty, before a program that would harm a load. */
export function useEmptyBasketQuestion(appliance: ApplianceRecord, isLimestone = false): StartQuestion<CommandDetails> {
  // The unit name goes before the appliance type, so a unit gets the texts and picture of its own
  // type.
  const type = appliance.unitName ?? appliance.applianceTypeName;
  // Types that are neither TD nor DW share the picture of WM: "DW" gives EMPTY_BASKET_DW, "WD"
  // gives EMPTY_BASKET_WM.
  const basket = `EMPTY_BASKET_${isTD(type) || isDW(type) ? type : 'WM'}`;
  // A limestone cycle has its own picture, whatever the type. This is a hook, so it can't move
  // into the async function below.
  const picture = useAssetPicture(isLimestone ? 'DW_EMPTY_BASKET' : basket);
  const { title, description } = emptyBasketTexts(type, isLimestone);

  return async (start, { popup }) => {
    const answer = await popup<'empty'>((say) => ({
      id: isLimestone ? MAINTENANCE_LIMESTONE_CYCLE : MAINTENANCE_EMPTY_BASKET,
      notificationTypes: 'immersivePopup',
      props: {
        title: translate(title),
        description: translate(description),
        imageUri: picture.uri,
        primaryButtonText: translate('WASHING_CMD&CTRL.EMPTY_BASKET.CONFIRM_BUTTON'),
        secondaryButtonText: translate('WASHING_CMD&CTRL.EMPTY_BASKET.CANCEL_BUTTON'),
        isCloseButtonVisible: true,
        onPressPrimaryButton: () => say('empty'),
      },
    }));
    // Checks for the explicit answer, so a popup that ends in another way doesn't start the
    // program.
    return answer === 'empty' ? start : CANCEL;
  };
}
