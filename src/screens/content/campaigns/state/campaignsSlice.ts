/*
 * Holds the campaign managers and contents of the wine cellar, pet and smart storage areas,
 * together with the claimed campaigns and two flags. Managers and contents are stored by separate
 * actions, so one may be there while the other is still undefined. The retrieve actions and the
 * activation are declared with `request`, the others each name the one field they set. The
 * explicit action types begin with 'support/' although the slice itself is called 'campaigns'.
 */
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { UserCampaign } from '@/services/model/records/Promotion';
import type { CampaignActivation, CampaignContent, CampaignManager } from '../model/Campaign';

/**
 * `register.ts` lists the slice by this same string, so the two must change together.
 */
export const CAMPAIGNS_STATE_KEY = 'campaigns';

/** The lists that name no area are the wine cellar's; `campaigns` holds what the person has claimed in any. */
interface CampaignsState {
  /**
   * Entries refer to managers by `idCampaignManager`; from such a list `getMappedCampaignsManager`
   * works out `isActive`.
   */
  campaigns?: readonly UserCampaign[];
  /**
   * Undefined is not the same as an empty list here: `getActiveCampaigns` returns undefined for
   * the one and [] for the other.
   */
  campaignsManager?: readonly CampaignManager[];
  externalCampaigns?: readonly CampaignContent[];
  /**
   * A content doesn't tell whether it is claimed. That is known from `isActive` of the manager
   * that refers to it.
   */
  couponCampaigns?: readonly CampaignContent[];
  /**
   * Each area has its own fields, so storing the pet lists leaves those of the wine cellar in
   * place.
   */
  petCampaignsManager?: readonly CampaignManager[];
  petExternalCampaigns?: readonly CampaignContent[];
  petCouponCampaigns?: readonly CampaignContent[];
  /**
   * This area has managers and external contents, but no list of coupons.
   */
  smartStorageCampaignsManager?: readonly CampaignManager[];
  smartStorageExternalCampaigns?: readonly CampaignContent[];
  /**
   * One flag serves all areas, so it can't tell which list is being loaded.
   */
  loadingBanner: boolean;
  /**
   * Carries no cause and doesn't name the request that failed.
   */
  campaignError: boolean;
}

/**
 * The lists are left out on purpose of the type: they start as undefined, which readers can tell
 * from a list that was stored empty.
 */
const initialState: CampaignsState = { loadingBanner: false, campaignError: false };

/**
 * Makes the reducers below that are given the name of a field.
 */
const to = settersOf<CampaignsState>();

export const campaignsSlice = defineSlice({
  name: CAMPAIGNS_STATE_KEY,
  initialState,
  reducers: {
    retrieveCampaignsAction: request(),
    retrieveCampaignsManagerAction: request(),
    retrieveExternalCampaignsAction: request(),
    retrieveCouponCampaignsAction: request(),
    retrievePetCampaignsManagerAction: request(),
    retrievePetExternalCampaignsAction: request(),
    retrievePetCouponCampaignsAction: request(),
    retrieveSmartStorageCampaignsManagerAction: request(),
    retrieveSmartStorageExternalCampaignsAction: request(),
    storeCampaignsAction: to('campaigns'),
    storeCampaignsManagerAction: to('campaignsManager'),
    storeExternalCampaignsAction: to('externalCampaigns'),
    storeCouponCampaignsAction: to('couponCampaigns'),
    storePetCampaignsManagerAction: to('petCampaignsManager'),
    storePetExternalCampaignsAction: to('petExternalCampaigns'),
    storePetCouponCampaignsAction: to('petCouponCampaigns'),
    storeSmartStorageCampaignsManagerAction: to('smartStorageCampaignsManager'),
    storeSmartStorageExternalCampaignsAction: to('smartStorageExternalCampaigns'),
    activateCampaignAction: request<CampaignActivation>(),
    setLoadingBanner: to('loadingBanner'),
    setCampaignError: to('campaignError'),
  },
  oddTypes: {
    retrieveCampaignsAction: 'support/RETRIEVE_CAMPAIGNS',
    retrieveCampaignsManagerAction: 'support/RETRIEVE_CAMPAIGNS_MANAGER',
    retrieveExternalCampaignsAction: 'support/RETRIEVE_EXTERNAL_CAMPAIGNS',
    retrieveCouponCampaignsAction: 'support/RETRIEVE_COUPON_CAMPAIGNS',
    retrievePetCampaignsManagerAction: 'support/RETRIEVE_PET_CAMPAIGNS_MANAGER',
    retrievePetExternalCampaignsAction: 'support/RETRIEVE_PET_EXTERNAL_CAMPAIGNS',
    retrievePetCouponCampaignsAction: 'support/RETRIEVE_PET_COUPON_CAMPAIGNS',
    retrieveSmartStorageCampaignsManagerAction: 'support/RETRIEVE_SMART_STORAGE_CAMPAIGNS_MANAGER',
    retrieveSmartStorageExternalCampaignsAction: 'support/RETRIEVE_SMART_STORAGE_EXTERNAL_CAMPAIGNS',
    storeCampaignsAction: 'support/STORE_CAMPAIGNS',
    storeCampaignsManagerAction: 'support/STORE_CAMPAIGNS_MANAGER',
    storeExternalCampaignsAction: 'support/STORE_EXTERNAL_CAMPAIGNS',
    storeCouponCampaignsAction: 'support/STORE_COUPON_CAMPAIGNS',
    storePetCampaignsManagerAction: 'support/STORE_PET_CAMPAIGNS_MANAGER',
    storePetExternalCampaignsAction: 'support/STORE_PET_EXTERNAL_CAMPAIGNS',
    storePetCouponCampaignsAction: 'support/STORE_PET_COUPON_CAMPAIGNS',
    storeSmartStorageCampaignsManagerAction: 'support/STORE_SMART_STORAGE_CAMPAIGNS_MANAGER',
    storeSmartStorageExternalCampaignsAction: 'support/STORE_SMART_STORAGE_EXTERNAL_CAMPAIGNS',
    activateCampaignAction: 'support/ACTIVATE_CAMPAIGN',
    setLoadingBanner: 'support/SET_LOADING_BANNER',
    setCampaignError: 'support/SET_CAMPAIGN_ERROR',
  },
  selectors: {
    // The selectors hand out the stored value as it is, without a default, so callers must expect
    // undefined for a list that hasn't been stored.
    selectCampaigns: (state) => state.campaigns,
    selectCampaignsManager: (state) => state.campaignsManager,
    selectExternalCampaigns: (state) => state.externalCampaigns,
    selectCouponCampaigns: (state) => state.couponCampaigns,
    selectPetCampaignsManager: (state) => state.petCampaignsManager,
    selectPetExternalCampaigns: (state) => state.petExternalCampaigns,
    selectPetCouponCampaigns: (state) => state.petCouponCampaigns,
    selectSmartStorageCampaignsManager: (state) => state.smartStorageCampaignsManager,
    selectSmartStorageExternalCampaigns: (state) => state.smartStorageExternalCampaigns,
    // The two flags have initial values, so unlike the lists they are never undefined at the
    // start.
    selectLoadingBanner: (state) => state.loadingBanner,
    selectCampaignError: (state) => state.campaignError,
  },
});
