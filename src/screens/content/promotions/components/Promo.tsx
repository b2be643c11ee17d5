import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { PromoType } from '../model/promoEnums';
import { promoSlice } from '../state/promoSlice';
import { usePromo } from '../usePromo';
import { PromoDialog } from './PromoDialog';
import { PromoReward, rewardButtons } from './PromoReward';
import { PromoSpace } from './PromoSpace';

/** Above every screen: a promotion, its reward, or that a link has led to none. */
export function Promo() {
  const promo = useAppSelector(promoSlice.selectors.getPromoInfo);
  const { endPromoFlow, setShowPromo } = usePromo();
  const { content, rewardCode, rewardType, codeType } = promo;

  function openJourney() {
    setShowPromo(false);
    NavigationService.navigate('Journey');
  }

  if (promo.deepLinkError)
    return (
      <Popup.Standard
        illustrationName="SEARCH"
        contents={[{ title: translate('PROMO.GONE.TITLE'), description: translate('PROMO.GONE.DESCRIPTION') }]}
        primaryButton={{ label: translate('GLOBALS.GENERAL.GOT_IT_2'), onPress: endPromoFlow }}
        onCloseHandler={endPromoFlow}
      />
    );
  if (!promo.showPromo || promo.isInJourney) return null;
  if (promo.type === PromoType.REWARD)
    return (
      <PromoDialog buttons={rewardButtons(content, endPromoFlow)} onClose={endPromoFlow}>
        <PromoReward content={content} code={rewardCode} rewardType={rewardType} codeType={codeType} />
      </PromoDialog>
    );
  return content && <PromoSpace content={content} onMore={openJourney} onClose={endPromoFlow} />;
}
