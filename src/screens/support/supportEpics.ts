/*
 * Connects the support pages' actions with calls to the configuration service. Each entry names
 * the action that starts it, the call, and the action that stores the answer; some also switch a
 * loading flag or turn a failure into further actions. The payload of the starting action runs
 * through the whole entry: it becomes the query, and the contacts and manuals use it again when
 * the result is stored or the request fails.
 */
import { requestEpic } from '@/app/frame/requestEpic';
import { isOV } from '@/appliances/model/ApplianceType';
import { enrollmentActions } from '@/screens/enrollment/state/enrollmentSlice';
import { toldInWords } from '@/services/clients/contentTexts';
import { configSlice } from '@/services/configuration/state/configSlice';
import { saysNo } from '@/services/HttpFailure';
import { httpClients } from '@/services/httpClients';
import type { ModelQuery } from './model/queries';
import { supportSlice, type SupportContent } from './state/supportSlice';

const { actions } = supportSlice;
const { configMicroservice: client } = httpClients;

/**
 * Returns a handler that ignores the error and marks this one kind of content as failed. The
 * result is a list, like that of the handler for manuals.
 */
const fails = (content: SupportContent) => () => [actions.setFailed(content)];

/** Swaps two fields for ovens, as the service has them the other way round. */
const asFiled = (query: ModelQuery): ModelQuery =>
  isOV(query.applianceType) ? { ...query, series: query.seriesVersion, seriesVersion: query.series } : query;

export const supportEpics = [
  requestEpic('fetchMaintenanceInstructionsEpic', {
    on: actions.fetchMaintenanceInstructions,
    call: (query) => toldInWords(client.getMaintenanceInstructions(query)),
    store: (data) => actions.storeMaintenanceInstructions(data),
    loader: configSlice.actions.setTroubleShootingLoading,
    failureText: 'error in fetchMaintenanceInstructions',
  }),

  requestEpic('retrieveAssistanceEpic', {
    on: actions.retrieveAssistance,
    call: (model) => client.retrieveAssistance(model),
    // The model travels with the contacts, because two such requests may overlap and useAssistance
    // selects the contacts by model.
    store: ({ payload }, model) => actions.storeContacts({ model, contacts: payload }),
    onFailure: fails('assistance'),
    // Pages about two appliances may wait at the same time.
    order: 'sideBySide',
  }),

  requestEpic('retrieveVideoTutorial', {
    on: actions.retrieveVideoTutorial,
    call: (query) => toldInWords(client.getVideoTutorials(query)),
    store: ({ payload }) => actions.storeVideoTutorial(payload),
    failureText: 'error in retrieveVideoTutorial',
    onFailure: fails('videoTutorial'),
  }),

  requestEpic('retrieveSupportSteps', {
    on: actions.retrieveSupportGuideHelpSteps,
    call: (query) => toldInWords(client.getSupportSteps(query)),
    store: (data) => actions.storeSupportGuideHelpSteps(data),
    loader: actions.setSupportStepsLoading,
    failureText: 'error in retrieveSupportSteps',
  }),

  requestEpic('retrieveSupportCategory', {
    on: actions.retrieveSupportCategory,
    // An oven's query with series A and version B is sent as series B and version A. The swap
    // makes a copy, so the action's own payload stays as it was.
    call: (query) => toldInWords(client.getSupportCategory(asFiled(query))),
    store: (data) => actions.storeSupportGuideHelpCategory(data),
    loader: actions.setSupportCategoryLoading,
    failureText: 'error in retrieveSupportCategory',
    onFailure: fails('supportCategory'),
  }),

  requestEpic('retrieveManual', {
    on: actions.retrieveManual,
    // A 404 from the service itself stores an empty list under this code, which means that there
    // are no manuals. A 503, a 429, a gateway's HTML page or no response at all leaves the
    // question open and marks the manuals as failed.
    call: ({ code }) => client.getManual(code),
    store: (data) => actions.storeManual(data),
    failureText: 'error in retrieveManual',
    // The service may say so of a product without one.
    onFailure: (error, { code }) => [
      saysNo(error) ? actions.storeManual({ productCode: code, manuals: [] }) : actions.setFailed('manuals'),
    ],
  }),

  requestEpic('retrieveTutorialHelpEpic', {
    on: actions.retrieveHelpTutorial,
    call: (query) => toldInWords(client.getTutorialHelp(query)),
    store: (data) => actions.storeHelpTutorial(data),
    // This flag belongs to the enrollment state, so whatever reads it there reacts to this request
    // too.
    loader: (isLoading) => enrollmentActions.setEnrollmentLoading(isLoading),
    failureText: 'error in retrieveTutorialHelpEpic',
  }),
];
