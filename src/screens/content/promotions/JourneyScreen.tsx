/*
 * Shows a promotion as one screen whose content changes from the landing page to the code entry
 * and on to the reward. The first two are chosen in local state, while the reward appears as soon
 * as the store's promotion has the type REWARD, whatever was chosen before. While mounted, the
 * screen marks the promotion as being in its journey, which keeps the overlay `Promo` away.
 */
import { useEffect, useState } from 'react';
import { useStepBack } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { PageFrame, type PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { watchSession } from '@/app/core/untilSessionEnds';
import { CodeField } from './components/CodeField';
import { PromoLanding } from './components/PromoLanding';
import { PromoReward, rewardButtons } from './components/PromoReward';
import { useCodeEntry } from './components/useCodeEntry';
import { useHomeWithoutPromo } from './components/useHomeWithoutPromo';
import { JourneyStatus, PromoType, RewardType } from './model/promoEnums';
import { endPromoFlow } from './promoFlow';
import { promoSlice } from './state/promoSlice';

const { LANDING_PAGE, INSERT_PROMO_CODE, DIGITAL_REWARD, PHYSICAL_REWARD } = JourneyStatus;

/** Ends the promotion on unmount. */
function useFlowOfPages() {
  const dispatch = useAppDispatch();
  const content = useAppSelector(promoSlice.selectors.getPromoContent);
  // A further link begins a new flow on the same pages.
  useEffect(() => void dispatch(promoSlice.actions.setInJourney(true)), [dispatch, content]);
  // Apart from the effect above, as that one runs again with new content, and a cleanup there
  // would end the flow that has just begun.
  useEffect(() => {
    // Taken on mount, so that an unmount after the session's end doesn't dispatch into the next
    // one.
    const isInSession = watchSession();
    return () => {
      if (isInSession()) dispatch(endPromoFlow());
    };
  }, [dispatch]);
}

function Journey() {
  const { type, content = {}, rewardCode, rewardType, codeType } = useAppSelector(promoSlice.selectors.getPromoInfo);
  const [chosen, choose] = useState<JourneyStatus>(LANDING_PAGE);
  const { field, button } = useCodeEntry();
  useFlowOfPages();
  const toLanding = () => choose(LANDING_PAGE);
  // Going back leads from the code entry to the landing page. With a reward `chosen` may still be
  // INSERT_PROMO_CODE, so the type is checked too.
  useStepBack(chosen === INSERT_PROMO_CODE && type !== PromoType.REWARD, toLanding);

  const reward = {
    isLeftClose: true,
    buttons: rewardButtons(content, NavigationService.goBack),
    children: <PromoReward content={content} code={rewardCode} rewardType={rewardType} codeType={codeType} />,
  };
  // The record's type demands a page for every status, so a new one can't be forgotten.
  const steps: Record<JourneyStatus, PageFrameProps> = {
    LANDING_PAGE: {
      title: translate('PROMO.TITLE'),
      isLeftClose: true,
      buttons: { buttonPrimary: { label: translate('PROMO.CODE.ENTER'), onPress: () => choose(INSERT_PROMO_CODE) } },
      children: <PromoLanding content={content} />,
    },
    INSERT_PROMO_CODE: {
      title: translate('PROMO.CODE.ENTER'),
      subtitle: content.codeHint ?? translate('PROMO.CODE.HINT'),
      onBack: toLanding,
      buttons: { buttonPrimary: button },
      children: <CodeField {...field} />,
    },
    DIGITAL_REWARD: { ...reward, title: translate('PROMO.REWARD.VOUCHER') },
    PHYSICAL_REWARD: { ...reward, title: translate('PROMO.REWARD.GIFT') },
  };
  // A reward without a type is shown as a digital one.
  const rewardStep = rewardType === RewardType.PHYSICAL ? PHYSICAL_REWARD : DIGITAL_REWARD;
  return <PageFrame {...steps[type === PromoType.REWARD ? rewardStep : chosen]} />;
}

/**
 * `Journey` is mounted only when the hook allows it, so its effects don't run without that.
 */
export const JourneyScreen = () => (useHomeWithoutPromo() ? <Journey /> : null);
