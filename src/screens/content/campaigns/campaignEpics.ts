/*
 * Answers the campaign slice's actions with service calls, and puts what comes back into the store
 * through further actions. Loading runs in two steps: the claimed campaigns are stored first, and
 * then the wine cellar's managers are asked for, whose mapping gets the claimed ones from the
 * state. A claim ends in the same path, so a coupon's new status arrives with that reload. The
 * other lists wait for their own actions.
 */
import type { Action } from '@reduxjs/toolkit';
import { concat, map, mergeMap, of, timer, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import type { ActionCreator } from '@/app/core/defineSlice';
import { logger } from '@/app/core/logger';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { requestEpic } from '@/app/frame/requestEpic';
import { demoSlice } from '@/appliances/state/demoSlice';
import { toldInWords } from '@/services/clients/contentTexts';
import { currentLanguage } from '@/session/configuration/currentLanguage';
import { configSlice } from '@/services/configuration/state/configSlice';
import { httpClients } from '@/services/httpClients';
import { getLiferayLanguage } from '@/services/model/records/cmsLanguage';
import type { CmsPage } from '@/services/model/records/CmsPage';
import type { CampaignApplianceType as Area } from '@/services/model/records/cmsStructures';
import type { UserCampaign } from '@/services/model/records/Promotion';
import { utilsSlice } from '@/services/state/utilsSlice';
import { CampaignApplianceType } from './model/campaignEnums';
import {
  getMappedCampaignsManager,
  getMappedCouponCampaigns,
  getMappedExternalCampaigns,
} from './model/campaignMappers';
import { campaignsSlice } from './state/campaignsSlice';

const { actions, selectors } = campaignsSlice;
const { configMicroservice, winecellarMicroservice } = httpClients;
const { WC, PET, REF } = CampaignApplianceType;
const country = utilsSlice.selectors.getJWTCountry;

/** Keeps the loader until the lists are reloaded, so that the banner doesn't briefly show its old state. */
const LOADER_STAYS_MS = 1000;

/** The epics of one kind of list. */
const listEpics =
  <Entry>(
    operation: `retrieve${'CampaignsManager' | 'ExternalCampaigns' | 'CouponCampaigns'}`,
    toList: (page: CmsPage, locale: string, claimed?: readonly UserCampaign[]) => Entry[],
  ) =>
  (area: Area, languageOf: (state: AppState) => string, on: ActionCreator<void>, store: (list: Entry[]) => Action) =>
    requestEpic(on.type, {
      on,
      // The claimed campaigns are read when the request starts, not when its answer comes, so they
      // must be in the store before a list is asked for. A list asked for earlier is mapped with
      // the older claims.
      call(_, state) {
        const available = configSlice.selectors.getCampaignAvailableLanguages(state);
        // `languageOf` may give a language or a country, in either case of letters, so the text is
        // lowercased before it's looked up with the available languages.
        const language = getLiferayLanguage(languageOf(state).toLowerCase(), available);
        const claimed = selectors.selectCampaigns(state);
        return toldInWords(configMicroservice[operation]({ language, campaignApplianceType: area })).pipe(
          map((answer) => ({ ...answer, data: toList(answer.data, language, claimed) })),
        );
      },
      store: (list) => store(list),
      failureText: `[${on.type.split('/')[1]} error]`,
    });

const managers = listEpics('retrieveCampaignsManager', getMappedCampaignsManager);
const externals = listEpics('retrieveExternalCampaigns', getMappedExternalCampaigns);
const coupons = listEpics('retrieveCouponCampaigns', getMappedCouponCampaigns);

const retrieveCampaignsEpic = requestEpic('retrieveCampaignsEpic', {
  on: actions.retrieveCampaignsAction,
  // In demo mode the service isn't asked for claimed campaigns.
  call: (_, state) => (demoSlice.selectors.getIsDemoMode(state) ? undefined : configMicroservice.getCampaigns()),
  store: ({ campaigns }) => [actions.storeCampaignsAction(campaigns), actions.retrieveCampaignsManagerAction()],
});

const activateCampaignEpic = defineEpic(
  'activateCampaignEpic',
  actions.activateCampaignAction,
  'latest',
  ({ payload: { slug, idCampaignManager } }): Observable<Action> => {
    // The payload carries the id as text, while the service gets a number: '2623' is sent as 2623.
    const claim = winecellarMicroservice.claimCoupon({ slug, idCampaignManager: Number(idCampaignManager) }).pipe(
      mergeMap(({ data }) => {
        logger.log('[campaign activation log]', data);
        // The reload follows a refused claim too. An answer without data or without `valid` counts
        // as refused, because `!undefined` is true.
        return [actions.retrieveCampaignsAction(), actions.setCampaignError(!data?.valid)];
      }),
    );
    const start = of(actions.setCampaignError(false), actions.setLoadingBanner(true));
    // `concat` starts this timer once the claim has completed, so the loader stays for a second
    // after the answer, however long the claim took.
    const end = timer(LOADER_STAYS_MS).pipe(map(() => actions.setLoadingBanner(false)));
    return untilSessionEnds(concat(start, claim, end));
  },
  {
    failureText: '[ACTIVATE_CAMPAIGN error]',
    // An error in the claim ends the `concat` before its last part, so the loader has to be taken
    // away here, or it would stay.
    onFailure: () => [actions.setLoadingBanner(false), actions.setCampaignError(true)],
  },
);

/**
 * The wine cellar's managers and externals follow the current language, while its coupons and the
 * lists of PET and REF follow the country from the JWT. REF has no coupon list here.
 */
export const campaignEpics = [
  retrieveCampaignsEpic,
  activateCampaignEpic,
  managers(WC, currentLanguage, actions.retrieveCampaignsManagerAction, actions.storeCampaignsManagerAction),
  externals(WC, currentLanguage, actions.retrieveExternalCampaignsAction, actions.storeExternalCampaignsAction),
  coupons(WC, country, actions.retrieveCouponCampaignsAction, actions.storeCouponCampaignsAction),
  managers(PET, country, actions.retrievePetCampaignsManagerAction, actions.storePetCampaignsManagerAction),
  externals(PET, country, actions.retrievePetExternalCampaignsAction, actions.storePetExternalCampaignsAction),
  coupons(PET, country, actions.retrievePetCouponCampaignsAction, actions.storePetCouponCampaignsAction),
  managers(
    REF,
    country,
    actions.retrieveSmartStorageCampaignsManagerAction,
    actions.storeSmartStorageCampaignsManagerAction,
  ),
  externals(
    REF,
    country,
    actions.retrieveSmartStorageExternalCampaignsAction,
    actions.storeSmartStorageExternalCampaignsAction,
  ),
];
