import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { UserCampaign } from '@/services/model/records/Promotion';
import type { CampaignActivation, CampaignContent, CampaignManager } from '../model/Campaign';

export const CAMPAIGNS_STATE_KEY = 'campaigns';

/** The lists that name no area are the wine cellar's; `campaigns` holds what the person has claimed in any. */
interface CampaignsState {
  campaigns?: readonly UserCampaign[];
  campaignsManager?: readonly CampaignManager[];
  externalCampaigns?: readonly CampaignContent[];
  couponCampaigns?: readonly CampaignContent[];
  petCampaignsManager?: readonly CampaignManager[];
  petExternalCampaigns?: readonly CampaignContent[];
  petCouponCampaigns?: readonly CampaignContent[];
  smartStorageCampaignsManager?: readonly CampaignManager[];
  smartStorageExternalCampaigns?: readonly CampaignContent[];
  loadingBanner: boolean;
  campaignError: boolean;
}

const initialState: CampaignsState = { loadingBanner: false, campaignError: false };

const to = settersOf<CampaignsState>();

const reducers = {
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
};

/** "support/STORE_CAMPAIGNS" for `storeCampaignsAction`. */
const typeOf = (name: string) => `support/${name.replace('Action', '').replace(/[A-Z]/g, '_$&').toUpperCase()}`;

export const campaignsSlice = defineSlice({
  name: CAMPAIGNS_STATE_KEY,
  initialState,
  reducers,
  oddTypes: Object.fromEntries(Object.keys(reducers).map((name) => [name, typeOf(name)])),
  selectors: {
    selectCampaigns: (state) => state.campaigns,
    selectCampaignsManager: (state) => state.campaignsManager,
    selectExternalCampaigns: (state) => state.externalCampaigns,
    selectCouponCampaigns: (state) => state.couponCampaigns,
    selectPetCampaignsManager: (state) => state.petCampaignsManager,
    selectPetExternalCampaigns: (state) => state.petExternalCampaigns,
    selectPetCouponCampaigns: (state) => state.petCouponCampaigns,
    selectSmartStorageCampaignsManager: (state) => state.smartStorageCampaignsManager,
    selectSmartStorageExternalCampaigns: (state) => state.smartStorageExternalCampaigns,
    selectLoadingBanner: (state) => state.loadingBanner,
    selectCampaignError: (state) => state.campaignError,
  },
});
