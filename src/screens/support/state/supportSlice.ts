/*
 * Holds the contents of the help pages together with their loading and failure marks. A retrieve
 * action only announces a request, and where it is built with `asksFor` it also clears the earlier
 * failure; the answer arrives through a store action. Contacts are kept per subject, while the
 * other contents have a single place that the next answer overwrites. Selectors give undefined for
 * what hasn't been stored.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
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
import { subjectOf, type ModelQuery, type StepsQuery, type VideoTutorialQuery } from '../model/queries';

interface Contents {
  /** By `subjectOf`: another appliance's contacts may be those of another brand. */
  assistance?: { readonly [subject: string]: AssistanceContacts };
  videoTutorial?: readonly VideoTutorial[];
  helpTutorial?: HelpTutorial;
  supportCategory?: SupportCategories;
  supportSteps?: SupportSteps;
  maintenanceInstructions?: MaintenanceInstructions;
  manuals?: Manuals;
}

/**
 * The names that can be marked as failed. The loading flags are declared outside `Contents`, so
 * they are not among them.
 */
export type SupportContent = keyof Contents;

interface SupportState extends Contents {
  supportCategoryLoading: boolean;
  supportStepsLoading: boolean;
  /** The contents whose last request has failed. */
  failed: { [Content in SupportContent]?: true };
}

const initialState: SupportState = { supportCategoryLoading: false, supportStepsLoading: false, failed: {} };

/** A request action. It clears the failure of the previous request. */
const asksFor =
  <Query>(content: SupportContent) =>
  (state: SupportState, _: PayloadAction<Query>) => {
    // The key is deleted, not set to false, because `hasAnyFailed` counts keys.
    delete state.failed[content];
  };

/**
 * Makes reducers that put the payload into the named field.
 */
const to = settersOf<SupportState>();

/** Stores a value. Storing undefined also clears the failure, as that was about another appliance. */
const storesOfAppliance =
  <Content extends SupportContent>(content: Content) =>
  (state: SupportState, action: PayloadAction<SupportState[Content]>) => {
    // The value is replaced even by undefined, so that the previous appliance's content doesn't
    // remain on show.
    to(content)(state, action);
    delete state.failed[content];
  };

export const SUPPORT_STATE_KEY = 'support';

/** The data of the help pages. Values are kept until the next response replaces them. */
export const supportSlice = defineSlice({
  name: SUPPORT_STATE_KEY,
  initialState,
  reducers: {
    /** The contacts of the person's country; with a model, those that look after it. */
    retrieveAssistance: asksFor<ModelQuery | undefined>('assistance'),
    // Replaces the contacts of one subject and keeps the others. Without a model they go under the
    // key that `subjectOf` gives for undefined, the same one `getAssistance` reads without a
    // model.
    storeContacts(state, { payload }: PayloadAction<{ model?: ModelQuery; contacts: AssistanceContacts }>) {
      state.assistance = { ...state.assistance, [subjectOf(payload.model)]: payload.contacts };
    },

    retrieveVideoTutorial: asksFor<VideoTutorialQuery>('videoTutorial'),
    storeVideoTutorial: storesOfAppliance('videoTutorial'),

    retrieveHelpTutorial: request<Record<string, string | undefined>>(),
    storeHelpTutorial: to('helpTutorial'),

    retrieveSupportCategory: asksFor<ModelQuery>('supportCategory'),
    storeSupportGuideHelpCategory: storesOfAppliance('supportCategory'),
    setSupportCategoryLoading: to('supportCategoryLoading'),

    retrieveSupportGuideHelpSteps: request<StepsQuery>(),
    storeSupportGuideHelpSteps: to('supportSteps'),
    setSupportStepsLoading: to('supportStepsLoading'),

    fetchMaintenanceInstructions: request<MaintenanceQuery>(),
    storeMaintenanceInstructions: to('maintenanceInstructions'),
    // Empties the field so that old instructions aren't shown before the next ones are stored. A
    // failure mark is not touched.
    resetMaintenanceInstructions(state) {
      state.maintenanceInstructions = undefined;
    },

    retrieveManual: asksFor<{ code: string }>('manuals'),
    storeManual: storesOfAppliance('manuals'),

    // Marks one content and leaves its stored value alone. Marking it twice has no further effect.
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
    // Undefined for a subject whose contacts aren't stored, even if those of another appliance
    // are.
    getAssistance: (state, model?: ModelQuery) => state.assistance?.[subjectOf(model)],
    getVideoTutorials: (state) => state.videoTutorial,
    getHelpTutorial: (state) => state.helpTutorial,
    getSupportCategories: (state) => state.supportCategory,
    getSupportSteps: (state) => state.supportSteps,
    getSupportStepLoading: (state) => state.supportStepsLoading,
    getMaintenanceInstructions: (state) => state.maintenanceInstructions,
    getManuals: (state) => state.manuals,
    // One mark is enough, whichever content it belongs to. A page that needs to know about a
    // single content can't tell it from this.
    hasAnyFailed: (state) => Object.keys(state.failed).length > 0,
  },
});

/**
 * Copies just the four fields that identify a model, so that further properties of the object
 * passed in don't reach the action.
 */
export const retrieveAssistanceAppliance = ({ applianceType, brand, series, seriesVersion }: ModelQuery) =>
  supportSlice.actions.retrieveAssistance({ applianceType, brand, series, seriesVersion });
