import { env } from '@/app/core/rootConfig';
import type { RemoteMonitoringCard } from '@/account/model/remoteMonitoringCards';
import type { SharingConfiguration } from '@/account/model/SharingGroup';
import { ofContents } from './records/cmsShape';
import { CampaignType, getCampaignStructureId, type CampaignApplianceType } from './records/cmsStructures';
import type { CmsPage } from './records/CmsPage';
import type { PromoReward, PromoSpace, PromotionQuery, UserCampaign } from './records/Promotion';
import type { DefrostTable } from './records/guidedCooking';
import type { HeatPumpErrorLog, RoomCategory, RoomChange, ZoneChange } from './records/heatPump';
import type { HubWidget } from './records/HubWidget';
import type { Receipt } from './records/Receipt';
import type { StainAdvice, StainChoices, StainQuery } from './records/stains';
import type {
  AssistanceContacts,
  HelpTutorial,
  InstallerProfile,
  MaintenanceInstructions,
  Manuals,
  SupportCategories,
  SupportSteps,
  TroubleshootingQuery,
  VideoTutorial,
} from './records/supportRecords';
import type {
  ApplicationProcessRecord,
  Assets,
  ConfigEntry,
  DiscoverItem,
  GoodnightOption,
  WarrantyEntry,
} from '../configuration/model/Configuration';
import type { ElectronicDevice, SmartCheckupRequest } from '../configuration/model/requests';
import { endpoints, type Body } from './endpoint';
import type { AllergicProfile } from './records/air';
import type { Language } from './Language';
import { maintenanceFilter, type MaintenanceQuery } from './maintenanceFilter';
import type { FaultCatalogue } from './records/FaultCatalogue';
import {
  aList,
  anyPayload,
  aRecord,
  get,
  inDemo,
  keptFor,
  listIn,
  notInDemo,
  patch,
  post,
  put,
  remove,
  whole,
  withoutSession,
  type Done,
} from './rows';
import { demanded, maybe, text, withoutNulls } from './shape';

type Settings = Body<ConfigEntry[]>;
type OfMac<More> = { macAddress: string } & More;
type Query = Record<string, string | undefined>;
type Installers = Body<{ cards: RemoteMonitoringCard[] }>;
type OfModel = { applianceType?: string; brand?: string; series?: string; seriesVersion?: string };

/** Long cache times only apply in production; elsewhere a change has to be visible at once. */
const inProduction = (minutes: number) => keptFor(env.KUV_ENV === 'prd' ? minutes : 0);

/** Without a session, since the first screens and the demo use it too. */
const open = { ...withoutSession, apiKey: 'configuration' };

/** Whose campaigns, in a locale of the content management system. */
interface CampaignQuery {
  language?: string;
  campaignApplianceType?: CampaignApplianceType;
}

const campaigns = (kind: CampaignType | 'manager') => ({
  service: 'blog' as const,
  request: ({ language, campaignApplianceType }: CampaignQuery = {}) => ({
    path: { structure: getCampaignStructureId(kind, campaignApplianceType) },
    headers: { 'Accept-Language': language ?? '' },
  }),
});
const CAMPAIGNS = 'o/headless-delivery/v1.0/content-structures/:structure/structured-contents';

/** The configuration service: the app's remote configuration, and data that it stores for people. */
export const configEndpoints = endpoints({
  fetchLanguagesList: get<() => Language[]>('languages', open),
  retrieveAssetsList: get<(wanted?: Query) => Assets>('assets', open),
  getAppUrls: get<() => Settings>('app-urls', aList, inDemo),
  getDemoExclusionLanguage: get<() => Body<{ key: string; value: string }[]>>(
    'demo-exclusion-languages',
    aList,
    inDemo,
  ),
  getMatrixUpdateConfiguration: get<() => Settings>('matrix-update', aList, inDemo),
  retrieveFeedbackSupportedLanguages: get<() => Settings>('feedback-languages', aList, inDemo),
  retrieveGetfeedbackCampaigns: get<() => Done>('feedback-campaigns', anyPayload, inDemo),
  retrieveMultiaccountEnabledThisCountry: get<() => Body<SharingConfiguration>>('family-sharing', aRecord, inDemo),
  getAllHowToMultiAccount: get<() => unknown[]>('family-sharing/how-to', { holds: [] }, inDemo),

  getDiscoverCategories: get<() => Body<{ discoverCategories?: unknown[] }>>('discover/categories', inDemo, {
    holds: { payload: { discoverCategories: [] } },
  }),
  getDiscoverSection: get<(country?: string, category?: string) => Body<{ discover?: DiscoverItem[] }>>('discover', {
    request: (country, category) => ({ params: { country, category } }),
    holds: { payload: { discover: [withoutNulls] } },
  }),
  registerHintVisitByUser: post<(visit: object) => Done>('hint-visit', notInDemo),

  retrieveSupport: get<(of?: { applianceType?: string }) => Body<{ support: unknown[] }>>('support', inDemo, {
    holds: { payload: { support: [] } },
  }),
  retrieveAssistance: get<(of?: OfModel) => Body<AssistanceContacts>>('assistance', inDemo, {
    holds: { payload: { multipleRecords: maybe([{}]) } },
  }),
  getSupportByEmail: get<() => Settings>('support-by-email', aList, inDemo),
  getWhatsappConfiguration: get<() => Settings>('messaging-assistance', aList, inDemo),
  getSupportCategory: get<(appliance: OfModel) => SupportCategories>('support/categories', inDemo, {
    holds: { categories: [{}] },
  }),
  getSupportSteps: get<(query: OfModel & { category: string }) => SupportSteps>('support/steps', inDemo, {
    holds: { steps: [{}] },
  }),
  getTutorialHelp: get<(query: { type?: string; applianceType?: string }) => HelpTutorial>('help-tutorial', inDemo, {
    holds: { steps: [{}] },
  }),
  getVideoTutorials: get<(query: OfModel & { lang?: string }) => Body<VideoTutorial[]>>(
    'video-tutorials',
    inDemo,
    aList,
  ),
  getManual: get<(productCode: string) => Manuals>('manual/:productCode', inDemo, {
    holds: { manuals: [{}] },
  }),
  getWarrantyConfiguration: get<() => Body<WarrantyEntry[]>>('warranty', aList, inDemo),
  getWarrantyDataEnrollmentRequest: get<() => Settings>('warranty/enrollment-data', aList, inDemo),
  getReportEnrollmentConfiguration: get<() => Settings>('enrollment-report', aList, inDemo),
  getQuickPairFlag: get<() => Settings>('quick-pair', aList, inDemo),
  getMissingGestureSupport: get<() => Settings>('missing-gesture', aList, inDemo),
  getInstallers: get<() => Installers>('remote-monitoring/installers', inDemo, listIn('cards')),
  addInstaller: post<(profile: InstallerProfile) => Done>('remote-monitoring/installers', notInDemo),
  updateInstallerAuthorization: put<(change: object) => Done>('remote-monitoring/authorization', notInDemo),

  getMaintenanceInstructions: get<(query: MaintenanceQuery) => MaintenanceInstructions>(
    'maintenance-instructions',
    withoutSession,
    {
      holds: { instructions: [{}] },
      request: (query) => ({ params: { filter: JSON.stringify(maintenanceFilter(query)) } }),
    },
  ),
  getConfigMaintenance: get<
    (applianceType?: string, brand?: string, countryCode?: string, interfaceType?: string) => Done
  >('maintenance/:brand/:applianceType', inProduction(60), aRecord, {
    request: (applianceType, brand, countryCode, interfaceType) => ({
      path: { brand: brand?.trim(), applianceType },
      params: { countryCode, interfaceType },
    }),
  }),
  getTroubleShooting: get<(query: TroubleshootingQuery) => Done>('troubleshooting', aRecord, {
    request: ({ dryingTechnology, ...params }) => ({
      params: { ...params, dryingTechnology: JSON.stringify([dryingTechnology]) },
    }),
  }),
  getSmartCheckup: get<(query: SmartCheckupRequest) => Body<FaultCatalogue>>('smart-checkup', inProduction(60), inDemo),
  retrieveErrorLog: get<(macAddress: string) => HeatPumpErrorLog>('error-log/:macAddress', inDemo, {
    holds: { currentError: [{}], errorLogs: [{}] },
  }),

  getProgramsInEvidence: get<
    (appliance: Omit<OfModel, 'seriesVersion'> & { applianceType: string }) => { data: unknown[] }
  >(
    'program-list-page',
    inProduction(60),
    inDemo,
    { holds: { data: [] } },
    { request: (appliance) => ({ params: { ...appliance, type: 'PROGRAMS_IN_EVIDENCE' } }) },
  ),
  getAutodoseDetergent: get<() => Settings>('autodose/detergent', aList, inDemo),
  getAutodoseSoftener: get<() => Settings>('autodose/softener', aList, inDemo),
  getSnapAndDryConfiguration: get<() => Done>('snap-and-dry', inDemo),
  getTimelapseVideo: get<() => Settings>('timelapse-video', aList, inDemo),
  getInventoryBarcodeScanning: get<() => Settings>('barcode-scanning/inventory', aList, inDemo),
  getSmartInventoryBarcodeScanning: get<() => Settings>('barcode-scanning/smart-inventory', aList, inDemo),
  retrieveUnitConfiguration: get<() => Body<{ configurations?: unknown[] }>>('unit-configurations', inDemo, {
    holds: { payload: { configurations: [] } },
  }),
  getGuidedDefrost: post<() => DefrostTable>('guided-defrost', inDemo, {
    holds: { foods: [{ category: text, programName: text, times: [{}] }] },
    request: () => ({ body: { applianceType: 'MW', platform: 'jxb' } }),
  }),

  retrieveAllergicProfile: get<() => Body<AllergicProfile>>('allergic-profile', aRecord, inDemo),
  setAllergicProfile: put<(profile: AllergicProfile) => Done>('allergic-profile', inDemo),
  setGoodnightOptions: put<(macAddress: string, options: GoodnightOption) => GoodnightOption>(
    'goodnight/:macAddress',
    inDemo,
  ),
  getApplicationProcess: get<(id: string) => Body<ApplicationProcessRecord>>('application-process/:id'),
  putApplicationProcess: put<(id: string, payload: object) => Body<ApplicationProcessRecord>>(
    'application-process/:id',
    { request: (id, payload) => ({ path: { id }, body: { payload } }) },
  ),
  deleteApplicationProcess: remove<(id: string) => Done>('application-process/:id'),
  getElectronicDevices: get<(query: { deviceId?: string }) => { deviceId: string; userId: string }[]>(
    'electronic-devices',
    inDemo,
  ),
  updateElectronicDevice: post<(device: ElectronicDevice) => Done>('electronic-devices', notInDemo),

  /** The rooms and zones of a heat pump. */
  retrieveCategories: get<() => Body<{ data: RoomCategory[] }>>('room-categories', inDemo, listIn('data')),
  updateRoom: patch<(room: OfMac<RoomChange>) => Partial<RoomChange> | undefined>('rooms/:roomId', inDemo, whole, {
    holds: maybe(withoutNulls),
  }),
  updateZone: patch<(zone: OfMac<ZoneChange>) => Partial<ZoneChange> | undefined>('zones/:zoneId', inDemo, whole, {
    holds: maybe(withoutNulls),
  }),

  getWidgetList: get<() => Body<HubWidget[]>>('widget', inProduction(60), aList, inDemo, { demoMs: 1500 }),
  updateWidgets: put<(widgets: readonly HubWidget[]) => Body<{ Attributes: HubWidget }[]>>('widget', {
    ...inDemo,
    drops: 'widget',
  }),
  getUnitMeasureWidget: get<() => Record<string, string> | null>('unit-measure', { cached: true, demo: 'atOnce' }),
  postUnitMeasure: post<(units: Record<string, string>) => Done>('unit-measure', inDemo, { sets: true }),
  saveReceiptWidget: post<(receipt: Partial<Receipt>) => Done>('receipt'),
  saveAllReceipts: get<() => Receipt[]>('receipt', { holds: [{}] }, inDemo),
  getSingleReceiptWallet: get<(uuid: string) => Receipt>('receipt/:uuid', { holds: {} }, inDemo),
  updateSingleReceiptWallet: put<(receipt: Partial<Receipt> & { uuid: string }) => Done>(
    'receipt/:uuid',
    inDemo,
    whole,
  ),
  deleteSingleReceiptWallet: remove<(receipt: { uuid: string }) => Done>('receipt/:uuid', inDemo),
  saveAllCategories: get<() => { categories: string[] }>('receipt-categories', inDemo),
  deleteCategoryWallet: remove<(category: string) => Done>('receipt-categories/:category', inDemo),
  retrieveStainsInfo: get<() => StainChoices>('stains', inDemo, {
    holds: { stainTypology: [], fabricTypology: [], garmentColour: [], preTreatment: [] },
  }),
  retrieveStainsResults: post<(query: StainQuery) => { result: StainAdvice }>('stains/results', inDemo, {
    holds: { result: demanded({}) },
  }),

  getCampaigns: get<() => { campaigns: UserCampaign[] }>('campaigns', { holds: { campaigns: [{}] } }),
  retrieveCampaignsManager: get<(query?: CampaignQuery) => CmsPage>(CAMPAIGNS, campaigns('manager'), ofContents),
  retrieveExternalCampaigns: get<(query?: CampaignQuery) => CmsPage>(
    CAMPAIGNS,
    campaigns(CampaignType.EXTERNAL),
    inProduction(15),
    ofContents,
  ),
  retrieveCouponCampaigns: get<(query?: CampaignQuery) => CmsPage>(
    CAMPAIGNS,
    campaigns(CampaignType.COUPON),
    inProduction(15),
    ofContents,
  ),
  retrieveAvailablePromoSpaces: get<(query: PromotionQuery) => { promoSpace?: PromoSpace }>('promo-spaces'),
  promoCodeValidation:
    post<(code: PromotionQuery & { promoCode: string; promoSpaceSlug: string }) => { promoReward?: PromoReward }>(
      'promo-codes/validation',
    ),
  retrievePromoCodes: get<(query: { promoSpaceSlug: string }) => { promoRewards: PromoReward[] }>('promo-codes', {
    holds: { promoRewards: [{}] },
  }),
});
