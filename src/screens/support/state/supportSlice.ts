import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';
import type { MaintenanceQuery } from '@/services/model/maintenanceFilter';
import type {
  AssistanceContacts,
  HelpTutorial,
  MaintenanceInstructions,
  Manuals,
  SupportCategories,
  SupportSteps,
  VideoTutorial,
} from '@/services/model/records/supportRecords';
import type { ModelQuery, StepsQuery, VideoTutorialQuery } from '../model/queries';

interface Contents {
  assistance?: AssistanceContacts;
  videoTutorial?: readonly VideoTutorial[];
  helpTutorial?: HelpTutorial;
  supportCategory?: SupportCategories;
  supportSteps?: SupportSteps;
  maintenanceInstructions?: MaintenanceInstructions;
  manuals?: Manuals;
}

export type SupportContent = keyof Contents;

interface SupportState extends Contents {
  supportCategoryLoading: boolean;
  supportStepsLoading: boolean;
  /** Those whose last request has failed. */
  failed: { [Content in SupportContent]?: true };
}

const initialState: SupportState = { supportCategoryLoading: false, supportStepsLoading: false, failed: {} };

/** A new request takes back the failure of the last one. */
const asksFor =
  <Query>(content: SupportContent) =>
  (state: SupportState, _: PayloadAction<Query>) => {
    delete state.failed[content];
  };

const stores =
  <Field extends keyof SupportState>(field: Field) =>
  (state: SupportState, { payload }: PayloadAction<SupportState[Field]>) => {
    state[field] = payload;
  };

/** Emptying it takes back a failure too: that was another appliance's. */
const storesOfAppliance =
  <Content extends SupportContent>(content: Content) =>
  (state: SupportState, action: PayloadAction<SupportState[Content]>) => {
    stores(content)(state, action);
    delete state.failed[content];
  };

export const SUPPORT_STATE_KEY = 'support';

/** What the help pages show. Each value stays until the next of its kind replaces it. */
export const supportSlice = defineSlice({
  name: SUPPORT_STATE_KEY,
  initialState,
  reducers: {
    /** The contacts of the person's country; with a model, those that look after it. */
    retrieveAssistance: asksFor<ModelQuery | undefined>('assistance'),
    storeContacts: stores('assistance'),

    retrieveVideoTutorial: asksFor<VideoTutorialQuery>('videoTutorial'),
    storeVideoTutorial: storesOfAppliance('videoTutorial'),

    retrieveHelpTutorial: request<Record<string, string | undefined>>(),
    storeHelpTutorial: stores('helpTutorial'),

    retrieveSupportCategory: asksFor<ModelQuery>('supportCategory'),
    storeSupportGuideHelpCategory: storesOfAppliance('supportCategory'),
    setSupportCategoryLoading: stores('supportCategoryLoading'),

    retrieveSupportGuideHelpSteps: request<StepsQuery>(),
    storeSupportGuideHelpSteps: stores('supportSteps'),
    setSupportStepsLoading: stores('supportStepsLoading'),

    fetchMaintenanceInstructions: request<MaintenanceQuery>(),
    storeMaintenanceInstructions: stores('maintenanceInstructions'),
    resetMaintenanceInstructions(state) {
      state.maintenanceInstructions = undefined;
    },

    retrieveManual: asksFor<{ code: string }>('manuals'),
    storeManual: storesOfAppliance('manuals'),

    setFailed(state, { payload }: PayloadAction<SupportContent>) {
      state.failed[payload] = true;
    },
  },
  oddTypes: {
    retrieveAssistance: 'support/RETRIEVE_CONTACTS',
    storeSupportGuideHelpCategory: 'support/STORE_SUPPORT_CATEGORY',
    retrieveSupportGuideHelpSteps: 'support/RETRIEVE_SUPPORT_STEPS',
    storeSupportGuideHelpSteps: 'support/STORE_SUPPORT_STEPS',
  },
  selectors: {
    getAssistance: (state) => state.assistance,
    getVideoTutorials: (state) => state.videoTutorial,
    getHelpTutorial: (state) => state.helpTutorial,
    getSupportCategories: (state) => state.supportCategory,
    getSupportSteps: (state) => state.supportSteps,
    getSupportCategoryLoading: (state) => state.supportCategoryLoading,
    getSupportStepLoading: (state) => state.supportStepsLoading,
    getMaintenanceInstructions: (state) => state.maintenanceInstructions,
    getManuals: (state) => state.manuals,
    hasAnyFailed: (state) => Object.keys(state.failed).length > 0,
  },
});

export const retrieveAssistanceAppliance = ({ applianceType, brand, series, seriesVersion }: ModelQuery) =>
  supportSlice.actions.retrieveAssistance({ applianceType, brand, series, seriesVersion });
