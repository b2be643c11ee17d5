/*
 * Offers a dryer in a popup to owners of a washing machine, where the shop sells one. The hook
 * requests the cross-sell data and the brand's proposal; `dueLink` then gives the shop's link once
 * enough washes in bad weather are counted, and that link opens the popup. The screen that uses
 * the hook reports the weather through the returned `checkTDPurchaseProposal`, which feeds the
 * count.
 */
import { useEffect } from 'react';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { openAddress } from '@/app/core/openAddress';
import { translate } from '@/app/core/translate';
import { useWhen } from '@/app/core/useWhen';
import { getActiveApplianceBrand, getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { useNotification } from '@/notifications/useNotification';
import { configSlice } from '@/services/configuration/state/configSlice';
import { hasDryer } from '../state/hasDryer';
import { useSupportedCountry } from './useSupportedCountry';

const { actions, selectors } = configSlice;
const { getActiveApplianceId } = appliancesSlice.selectors;
const PROPOSAL = NotificationIds.WASH_ID.TD_PURCHASE_PROPOSAL;
const RAINY_CYCLES = 5;

/**
 * Only the type `WM` qualifies; a washer-dryer has the type `WD` and is left out.
 */
const washesWithoutDryer = (state: AppState) =>
  getActiveApplianceType(state) === 'WM' && !hasDryer(state, getActiveApplianceId(state) ?? '');

/** The shop's URL, if the person has washed in bad weather often enough and hasn't seen the offer yet. */
function dueLink(state: AppState) {
  // A count that isn't loaded yet is taken as 0, so nothing is due. With 4 cycles the result is
  // false; with 5 and no popup entry it's the link, which may itself still be undefined.
  const { badWeatherCycles = 0, purchaseLink } = selectors.getTDCrossSell(state);
  return badWeatherCycles >= RAINY_CYCLES && !popupsSlice.selectors.getPopup(state, PROPOSAL) && purchaseLink;
}

/** Offers a dryer, once, to people who have none and often wash in bad weather. */
export function useTDPurchaseProposal() {
  const dispatch = useAppDispatch();
  const { immersivePopup, isAlreadyPushed } = useNotification();
  const isSold = useSupportedCountry();
  const isPurchaseProposalAvailable = useAppSelector(washesWithoutDryer) && isSold;
  const brand = useAppSelector(getActiveApplianceBrand);
  const link = useAppSelector(dueLink);

  useEffect(() => {
    if (!isPurchaseProposalAvailable || !brand) return;
    dispatch(actions.retrieveTDCrossSell());
    dispatch(actions.retrieveTDPurchaseProposalLiferay({ brand }));
  }, [dispatch, isPurchaseProposalAvailable, brand]);

  // The condition's value is the link itself, which the callback gets as `address`.
  useWhen(isPurchaseProposalAvailable && link, (address) => {
    if (isAlreadyPushed(PROPOSAL)) return;
    // Dispatched as the popup opens, not when a button is pressed, so it happens whatever the
    // person answers.
    dispatch(popupsSlice.actions.hidePopup(PROPOSAL));
    immersivePopup(PROPOSAL, {
      imageUri: packagedAddress('laundry-dryer-proposal'),
      title: translate('LAUNDRY.DRYER_PROPOSAL.TITLE'),
      description: translate('LAUNDRY.DRYER_PROPOSAL.MESSAGE'),
      primaryButtonText: translate('LAUNDRY.DRYER_PROPOSAL.SEE'),
      secondaryButtonText: translate('NOTICES.NO_THANKS'),
      onPressPrimaryButton() {
        dispatch(actions.sendTDPurchaseProposalFeedback());
        void openAddress(address);
      },
    });
  });

  return {
    isPurchaseProposalAvailable,
    // Good weather is passed on too, as `false`; the reducer decides what that does to the count.
    checkTDPurchaseProposal(isBadWeather: boolean) {
      if (isPurchaseProposalAvailable) dispatch(actions.incrementBadWeatherCycles(isBadWeather));
    },
  };
}
