/*
 * Answers the configuration endpoints from samples and from small functions that look up, select
 * or echo. Flat settings go through settings(), while other answers build the shape of their own
 * endpoint, with or without a payload wrapper. The update functions write nothing: they hand back
 * what they were given.
 */
import { rootConfig } from '@/app/core/rootConfig';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import type { ConfigEntry } from '../configuration/model/Configuration';
import type { DemoAnswers } from '../model/endpoint';
import type { configEndpoints } from '../model/configEndpoints';
import { given } from '../model/given';
import { demoWidgets } from './demoWidgets';
import { faultCatalogueOf } from './faultCatalogues';
import { featuredPrograms } from './featuredPrograms';
import { defrostTable } from './guided/defrostTable';
import { roomCategories, sampleErrorLog } from './heatPumpSamples';
import { homeModules } from './homeModules';
import { inWords } from './inWords';
import { receiptSamples } from './receiptSamples';
import { stainAdvice, stainChoices } from './stainAdvice';
import { supportAnswers } from './support/supportAnswers';

const SITE = 'https://kuv.example';

/** The format of settings in a response: a list of ids with string values. */
const settings = (values: Record<string, string>) => ({
  payload: Object.entries(values).map(([id, value]): ConfigEntry => ({ id, value })),
});

/**
 * The id joins the appliance type and createdAt with '#', and SK puts 'support#' before that id,
 * so a change of type or date has to be made in each of them.
 */
const walkthrough = {
  applianceType: 'AC',
  PK: 'support#',
  SK: 'support#AC#2021-04-12T16:28:33.049Z',
  id: 'AC#2021-04-12T16:28:33.049Z',
  createdAt: '2021-04-12T16:28:33.049Z',
  lastUpdate: '2021-04-12T16:28:33.049Z',
  iconPath: 'stepper',
  title: 'SUPPORT.FIRST_ONBOARDING_TITLE',
  description: 'SUPPORT.FIRST_ONBOARDING_DESCRIPTION',
  detailsAction: { type: 'IN_APP_SCREEN', screen: 'ACWalkthrough', navParams: { tutorialName: 'AC' } },
};

/** The photos of the demo's receipts come with the app. */
const receipts = () =>
  inWords(receiptSamples()).map((receipt) => ({
    ...receipt,
    imgs: receipt.imgs?.map(({ key }) => ({ key, url: packagedAddress(`receipt-${receipt.uuid}`) })),
  }));

export const configDemoAnswers: DemoAnswers<typeof configEndpoints> = {
  getAppUrls: () => settings({ faq: `${SITE}/faq`, privacy: `${SITE}/privacy`, terms: `${SITE}/terms` }),
  getDemoExclusionLanguage: () => ({ payload: [] }),
  getMatrixUpdateConfiguration: () => ({ payload: [{ key: 'scanToCare', value: 'true' }] }),
  // The cast is not checked at run time, so the feedback entries must really have an id and a
  // value.
  retrieveFeedbackSupportedLanguages: () => ({ payload: homeModules.feedback as ConfigEntry[] }),
  retrieveGetfeedbackCampaigns: () => ({ payload: [] }),
  retrieveMultiaccountEnabledThisCountry: () => ({
    payload: { id: 'family', groupExperience: false, invitation: false },
  }),
  getAllHowToMultiAccount: () => [],
  getGuidedDefrost: () => defrostTable,
  getProgramsInEvidence: () => ({ data: [featuredPrograms] }),

  // Each id also ends its categoryKey: 'KITCHEN' gives 'NEWS.CATEGORY.KITCHEN'.
  getDiscoverCategories: () => ({
    payload: {
      discoverCategories: ['KITCHEN', 'LAUNDRY', 'CLIMATE', 'ENERGY'].map((id) => ({
        id,
        categoryKey: `NEWS.CATEGORY.${id}`,
      })),
    },
  }),
  // The default {} allows a call without a query. That call, like one for a type other than 'AC',
  // gets an empty list, not a missing one.
  retrieveSupport: ({ applianceType } = {}) => ({ payload: { support: applianceType === 'AC' ? [walkthrough] : [] } }),
  retrieveAssistance: () => ({
    payload: { country: 'gb', phone: rootConfig.demo.helpPhone, link: rootConfig.demo.helpUrl },
  }),
  getSupportByEmail: () => settings({ FaqMail: 'help@kuv.example', FaqRender: '1', SUPPORT_APPLIANCE_OFFLINE: '1' }),
  getWhatsappConfiguration: () => settings({ policy: `${SITE}/messages`, diagnostic: '0' }),
  ...supportAnswers,
  // Entries from here on replace entries of the same name in supportAnswers, which in turn
  // replaces those above it. For 'DE' the key below becomes 'warranty#DE#KUV_CARE'.
  getWarrantyConfiguration: () => ({
    payload: ['DE', 'GB', 'IT'].map((country) => ({ SK: `warranty#${country}#KUV_CARE`, years: 5 })),
  }),
  // One string holds several choices separated by '|', so 'IT|DE' stands for two countries.
  getWarrantyDataEnrollmentRequest: () => ({
    payload: [
      { key: 'applianceType', value: 'WM|WD|DW' },
      { key: 'country', value: 'IT|DE' },
    ],
  }),
  // settings() takes only string values, so switches are written as 'true' or '1', not as
  // booleans.
  getReportEnrollmentConfiguration: () => settings({ report: 'true' }),
  getQuickPairFlag: () => settings({ android: '1', ios: '1' }),
  getMissingGestureSupport: () => settings({ gesture: 'true' }),
  getSmartCheckup: (query) => ({ payload: faultCatalogueOf(query) }),
  retrieveErrorLog: sampleErrorLog,

  getAutodoseDetergent: () => settings({ OFF_LOW_MEDIUM_HIGH: 'kormelPro|vokra317', OFF_AUTO: 'kivra7' }),
  getAutodoseSoftener: () => settings({ OFF_LOW_HIGH: 'kormelPro|vokra317' }),
  getSnapAndDryConfiguration: () => ({ payload: { enabled: true } }),
  getTimelapseVideo: () => settings({ retentionDays: '7' }),
  getInventoryBarcodeScanning: () => settings({ enabled: 'true' }),
  getSmartInventoryBarcodeScanning: () => settings({ languages: 'en,de,it' }),
  retrieveUnitConfiguration: () => ({
    payload: { configurations: ['1_TO_1', '1_TO_2', '1_TO_N'].map((id) => ({ id })) },
  }),

  retrieveAllergicProfile: () => ({ payload: { allergic: false, pollens: [] } }),
  setGoodnightOptions: (_, options) => options,
  getElectronicDevices: () => [],
  // The spread copies the list, so adding or removing entries in the answer leaves roomCategories
  // unchanged. The entries themselves are shared.
  retrieveCategories: () => ({ payload: { data: [...roomCategories] } }),
  updateRoom: (room) => room,
  updateZone: (zone) => zone,

  getWidgetList: () => ({ payload: demoWidgets }),
  // The parameter name becomes the property name through shorthand, so renaming it would change
  // the answer. Widgets a and b give [{ Attributes: a }, { Attributes: b }].
  updateWidgets: (widgets) => ({ payload: widgets.map((Attributes) => ({ Attributes })) }),
  getUnitMeasureWidget: () => null,
  saveAllReceipts: receipts,
  // The receipts are built again for each lookup, and given() receives undefined when no uuid
  // matches.
  getSingleReceiptWallet: (uuid) => given(receipts().find((receipt) => receipt.uuid === uuid)),
  // The Set drops repeats and keeps the order of first appearance: categories A, B, A give [A, B].
  saveAllCategories: () => ({ categories: [...new Set(receipts().map(({ category }) => category))] }),
  retrieveStainsInfo: () => stainChoices,
  retrieveStainsResults: (query) => ({ result: stainAdvice(query) }),
};
