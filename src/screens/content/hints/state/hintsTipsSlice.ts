import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { DiscoverItem } from '@/services/configuration/model/Configuration';
import type { Hint, HintCategory } from '@/services/model/records/Hint';

export const HINTS_AND_TIPS_STATE_KEY = 'hints&tips';

/** Defaults to the active appliance's type. */
interface OfType {
  applianceType?: string;
}

const noLists = {
  /** The hints of the last requested category. */
  hintsList: [] as readonly Hint[],
  categoryList: [] as readonly HintCategory[],
  troubleshootingList: [] as readonly HintCategory[],
  /** The status of the last request; undefined before the first one. */
  outcomes: {} as { [List in 'hints' | 'categories']?: 'asked' | 'answered' | 'failed' },
};

const initialState = {
  ...noLists,
  /** The appliance that the lists belong to. */
  macAddress: undefined as string | undefined,
  askedCategory: undefined as string | undefined,
  retrieveHintsLoading: false,
  retrieveCategoryLoading: false,
  retrieveTroubleShootingLoading: false,
  /** The news that the discover page is browsing. */
  discoverOrNews: [] as readonly DiscoverItem[],
};

type HintsTipsState = typeof initialState;

const to = settersOf<HintsTipsState>();

/** The hints and their categories that fit the active appliance. Never persisted: links of news hold a token. */
export const hintsTipsSlice = defineSlice({
  name: HINTS_AND_TIPS_STATE_KEY,
  initialState,
  oddTypes: {
    retrieveHintsCategory: `${HINTS_AND_TIPS_STATE_KEY}/RETRIEVE_CATEGORY`,
    storeDiscoverAndNews: `${HINTS_AND_TIPS_STATE_KEY}/STORE_DISCOVER_NEWS`,
  },
  reducers: {
    retrieveHints(state, { payload }: PayloadAction<(OfType & { category?: string }) | undefined>) {
      if (payload?.category !== state.askedCategory) state.hintsList = [];
      state.askedCategory = payload?.category;
      state.outcomes.hints = 'asked';
    },
    /** The response contains the troubleshooting categories too. */
    retrieveHintsCategory(state, _action: PayloadAction<OfType | undefined>) {
      state.outcomes.categories = 'asked';
    },
    registerHintVisitByUser: request<{ hintId: string; category: string; applianceType?: string }>(),

    storeHints(state, { payload }: PayloadAction<readonly Hint[]>) {
      state.hintsList = payload;
      state.outcomes.hints = 'answered';
    },
    storeCategory(state, { payload }: PayloadAction<readonly HintCategory[]>) {
      state.categoryList = payload;
      state.outcomes.categories = 'answered';
    },
    storeTroubleshooting: to('troubleshootingList'),
    storeFailure(state, { payload }: PayloadAction<keyof HintsTipsState['outcomes']>) {
      state.outcomes[payload] = 'failed';
    },
    storeRetrieveHintsLoading: to('retrieveHintsLoading'),
    storeRetrieveCategoryLoading: to('retrieveCategoryLoading'),
    storeRetrieveTroubleshootingLoading: to('retrieveTroubleShootingLoading'),
    /** Clears the lists if they belong to another appliance. */
    keepListsOf(state, { payload }: PayloadAction<string | undefined>) {
      if (state.macAddress !== payload) Object.assign(state, noLists);
      state.macAddress = payload;
    },

    storeDiscoverAndNews: to('discoverOrNews'),
  },
  selectors: {
    hintsList: (state) => state.hintsList,
    hintsCategoryList: (state) => state.categoryList,
    hintsCategoryListLoading: (state) => state.retrieveCategoryLoading,
    troubleshootingCategoryList: (state) => state.troubleshootingList,
    troubleshootingCategoryListLoading: (state) => state.retrieveTroubleShootingLoading,
    getDiscoverNews: (state) => state.discoverOrNews,
    getAskedCategory: (state) => state.askedCategory,
    getOutcome: (state, list: keyof HintsTipsState['outcomes']) => state.outcomes[list],
  },
});
