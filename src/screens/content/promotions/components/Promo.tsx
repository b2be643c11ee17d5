/*
 * Decides from the promotion in the store whether an overlay is due, waits for its turn among
 * other notices, and then draws one of three: the error of a link, the reward, or the promotion
 * itself. Closing any of them ends the flow, whereas opening the journey only hides the overlay.
 */
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useTurn } from '@/notifications/useTurn';
import { PromoType } from '../model/promoEnums';
import { promoSlice } from '../state/promoSlice';
import { usePromo } from '../usePromo';
import { PromoDialog } from './PromoDialog';
import { PromoReward, rewardButtons } from './PromoReward';
import { PromoSpace } from './PromoSpace';

/** An overlay above all screens: a promotion, its reward, or the message that a link's promotion doesn't exist. */
export function Promo() {
  const promo = useAppSelector(promoSlice.selectors.getPromoInfo);
  const { endPromoFlow, setShowPromo } = usePromo();
  const { content, rewardCode, rewardType, codeType } = promo;
  const isReward = promo.type === PromoType.REWARD;
  // A reward is due even without content, a promotion isn't. During the journey neither is, as
  // that screen shows them itself.
  const isDue = promo.showPromo && !promo.isInJourney && (isReward || !!content);
  const isInTurn = useTurn(!!promo.deepLinkError || isDue);

  function openJourney() {
    // Hides the overlay without ending the flow, as the journey still needs the content from the
    // store.
    setShowPromo(false);
    NavigationService.navigate('Journey');
  }

  if (!isInTurn) return null;
  // Comes first, so an error wins over a promotion that is due as well.
  if (promo.deepLinkError)
    return (
      <Popup.Standard
        illustrationName="SEARCH"
        contents={[{ title: translate('PROMO.GONE.TITLE'), description: translate('PROMO.GONE.DESCRIPTION') }]}
        primaryButton={{ label: translate('GLOBALS.GENERAL.GOT_IT_2'), onPress: endPromoFlow }}
        onCloseHandler={endPromoFlow}
      />
    );
  if (isReward)
    return (
      <PromoDialog buttons={rewardButtons(content, endPromoFlow)} onClose={endPromoFlow}>
        <PromoReward content={content} code={rewardCode} rewardType={rewardType} codeType={codeType} />
      </PromoDialog>
    );
  return content && <PromoSpace content={content} onMore={openJourney} onClose={endPromoFlow} />;
}
