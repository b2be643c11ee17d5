/*
 * Asks the backend for promotions, redeems codes and lists rewards. The first two thunks follow
 * one path: they take the state and a session watch, wait for a rough position, query the service,
 * load the texts from the CMS and write the outcome to the slice themselves. Both reject with
 * `true` in place of an error, so callers look at the request status and the slice.
 * `fetchAvailablePromoCodes` returns its list and leaves the slice alone.
 */
import { createAsyncThunk } from '@reduxjs/toolkit';
import { lastValueFrom } from 'rxjs';
import { GeneralFullSpinner } from '@/_shared/kuv-ui/GeneralFullSpinner';
import type { AppState } from '@/app/core/AppState';
import { logger } from '@/app/core/logger';
import { rootConfig } from '@/app/core/rootConfig';
import { watchSession } from '@/app/core/untilSessionEnds';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { currentLanguage } from '@/session/configuration/currentLanguage';
import { httpClients } from '@/services/httpClients';
import { getLiferayLanguage } from '@/services/model/records/cmsLanguage';
import type { PromoSpace } from '@/services/model/records/Promotion';
import { utilsSlice } from '@/services/state/utilsSlice';
import { isFirstLoginPromoOver } from './firstLoginCounter';
import { getDataLifeRay } from './getDataLifeRay';
import { getDevicePosition } from './getDevicePosition';
import { PromoActionType, PromoType, TriggerEventPromo } from './model/promoEnums';
import { promoSlice } from './state/promoSlice';

const { actions, selectors } = promoSlice;
const { getActiveAppliance } = appliancesSlice.selectors;
const { configMicroservice: client } = httpClients;
const promoThunk = createAsyncThunk.withTypes<{ state: AppState; rejectValue: true }>();

interface Occasion {
  event?: TriggerEventPromo;
  showLoader?: boolean;
}

/** To about a kilometre: offers nearby need no more, and addresses are written into logs on the way. */
const roughly = (degrees: number | undefined) => degrees && Math.round(degrees * 100) / 100;

/**
 * Makes the part of the query that both thunks share. The position may take up to three seconds,
 * and without one `lat` and `lon` are undefined. With one, 45.070312 becomes 45.07 and -7.686856
 * becomes -7.69.
 */
async function whereaboutsOf(state: AppState) {
  const position = await getDevicePosition();
  const country = utilsSlice.selectors.getJWTCountry(state);
  const { latitude, longitude } = position ?? {};
  return { appVersion: rootConfig.appVersion, country, lat: roughly(latitude), lon: roughly(longitude) };
}

const contentOf = ({ externalCmsStructureId, externalCmsContentId }: PromoSpace) =>
  getDataLifeRay(externalCmsStructureId, externalCmsContentId, getLiferayLanguage(currentLanguage()));

export const fetchAvailablePromoSpaces = promoThunk(
  PromoActionType.FETCH_AVAILABLE_PROMO_SPACES,
  async (
    {
      spaceSlug,
      event,
      applianceType,
      brand,
      showLoader,
    }: Occasion & { spaceSlug?: string; applianceType?: string; brand?: string },
    { dispatch, getState, rejectWithValue },
  ) => {
    const state = getState();
    // Taken before the first wait, since a link opened later changes the state. The request so
    // keeps knowing whether it came from a link itself.
    const { fromDeepLink } = selectors.getPromoInfo(state);
    const isInSession = watchSession();
    /** False after a sign-out, or if a link has requested another promotion meanwhile. */
    const isWanted = () => isInSession() && (fromDeepLink || !selectors.getPromoInfo(getState()).fromDeepLink);

    // A request overtaken by a link is rejected, too, but must not reset the slice, or it would
    // wipe out the link's `spaceSlug` and `fromDeepLink`.
    function handlePromoSpacesError() {
      if (isWanted()) dispatch(actions.promoSpaceMissed(fromDeepLink));
      return rejectWithValue(true);
    }

    if (showLoader) GeneralFullSpinner.show();
    try {
      // Returning from inside the `try` still runs `finally`, so the spinner shown above is
      // hidden.
      if (event === TriggerEventPromo.FIRST_LOGIN && (await isFirstLoginPromoOver())) return handlePromoSpacesError();
      // The active appliance's brand goes before the one passed in, while `applianceType` is taken
      // as passed.
      const query = {
        ...(await whereaboutsOf(state)),
        promoSpaceSlug: spaceSlug,
        triggerEvent: event,
        applianceType,
        brand: getActiveAppliance(state)?.brand ?? brand,
      };
      const space = (await lastValueFrom(client.retrieveAvailablePromoSpaces(query))).data?.promoSpace;
      // Having no promotion leaves through the same `catch` as a failed request, so the slice
      // records a miss either way.
      if (!space?.externalCmsStructureId) throw new Error('no externalCmsStructureId');
      const content = await contentOf(space);
      if (!content) throw new Error('no liferayContent');
      // Asked again after the last wait, as a sign-out or a link may have come while the content
      // was loading. The slice is left untouched then.
      if (!isWanted()) return rejectWithValue(true);
      dispatch(actions.promoSpaceFound({ content, event }));
      return { type: PromoType.SPACE, content, event, slug: space.slug };
    } catch (error) {
      // Not logged as a warning, as most people have no promotion.
      logger.log('fetchAvailablePromoSpaces error', error);
      return handlePromoSpacesError();
    } finally {
      if (showLoader) GeneralFullSpinner.hide();
    }
  },
);

/** Sets `invalidPromoCode` for a rejected code, but not if the request has failed. */
export const validateCodePromo = promoThunk(
  PromoActionType.PROMO_CODE_VALIDATION,
  async (
    { promoCode, promoSpaceSlug, event, showLoader }: Occasion & { promoCode: string; promoSpaceSlug: string },
    { dispatch, getState, rejectWithValue },
  ) => {
    const state = getState();
    const appliance = getActiveAppliance(state);
    const isInSession = watchSession();
    if (showLoader) GeneralFullSpinner.show();
    try {
      const query = {
        ...(await whereaboutsOf(state)),
        promoCode,
        promoSpaceSlug,
        triggerEvent: event,
        applianceType: appliance?.applianceTypeName,
        brand: appliance?.brand,
      };
      const reward = (await lastValueFrom(client.promoCodeValidation(query))).data?.promoReward;
      // An answer without a reward is a refusal, and only here is the flag set to true. The
      // `catch` below leaves it as it is, by which `useCodeEntry` tells a refused code from an
      // unchecked one.
      if (!reward?.externalCmsStructureId) {
        if (isInSession()) dispatch(actions.setInvalidPromoCode(true));
        return rejectWithValue(true);
      }
      // The code is already used, so the reward has to be shown even if loading its texts fails.
      const content = await contentOf(reward).catch((error: unknown) => {
        logger.warn('validateCodePromo error', error);
        return undefined;
      });
      const { slug, code, rewardType, codeType } = reward;
      // After a sign-out the reward is kept out of the state, though the thunk still fulfils with
      // it.
      if (isInSession()) dispatch(actions.promoRewardGiven({ content, code, rewardType, codeType }));
      return { type: PromoType.REWARD, content, slug, code, rewardType, codeType };
    } catch (error) {
      logger.warn('validateCodePromo error', error);
      return rejectWithValue(true);
    } finally {
      if (showLoader) GeneralFullSpinner.hide();
    }
  },
);

/** The rewards that the person has already been given in a space. */
export const fetchAvailablePromoCodes = promoThunk(
  PromoActionType.FETCH_AVAILABLE_PROMO_CODES,
  async (promoSpaceSlug: string) =>
    (await lastValueFrom(client.retrievePromoCodes({ promoSpaceSlug }))).data.promoRewards,
);
