/*
 * Describes the requests for a wine cellar's bottles, history, tags, preferences and surveys, and
 * for scanning labels. Most paths begin with the cellar's address, which `request` functions or
 * shared options take from the argument. Calls that change the stock share `changesHistory`, so
 * that both the list and the history are dropped after them. Filtered lists and the history go
 * through `page`, which turns a missing offset into 0, and a limit that is missing or 0 into 10.
 */
import type {
  BeginnerSurvey,
  ExpertSurvey,
  NewWine,
  TastePreferences,
  TasteProfile,
  TasteSurvey,
  WineBottle,
  WineCountry,
  WineExport,
  WineHistoryPage,
  WineHistoryQuery,
  WineListQuery,
  WineTags,
  WineType,
  WineYears,
} from './records/wineRecords';
import type { CmsPage } from './records/CmsPage';
import { ofContents } from './records/cmsShape';
import { endpoints, type Body, type QueryParams } from './endpoint';
import type { FileUpload } from './FileUpload';
import {
  aList,
  aRecord,
  freshFor,
  get,
  inDemo,
  listIn,
  patch,
  post,
  put,
  remove,
  withData,
  withoutSession,
  type Done,
} from './rows';
import { isRecord } from './shape';

/**
 * The argument of a call about one cellar. Without a type argument it is the address alone, as in
 * getAllGrapes; with Of<{ id: string }> a bottle's id is required too.
 */
type Of<More = {}> = { macAddress: string } & More;
type Wines = Body<WineBottle[]>;
type Wine = Body<WineBottle>;
/** The wine on a label, of which only some members may be known. It may stand in a `payload`. */
type ScannedLabel = Partial<WineBottle> & { payload?: Partial<WineBottle> };

/**
 * A day in minutes, 1440, as `freshFor` is given its time. The lists of countries and wine types
 * use it, while retrieveWineList passes 10.
 */
const DAY = 24 * 60;
/**
 * Taken by the four calls that send a FileUpload: the two label scans, the upload of a photo and
 * the import of a sheet.
 */
const bare = { bare: true } as const;
/** Names, of which some may be records. */
const names = {
  holds: {
    payload: [
      (entry: unknown) => {
        // Both forms of an entry lead to the same value: 'Merlot' and { name: 'Merlot' } each give
        // 'Merlot'. A record without a name gives undefined, which the next line turns down.
        const name = isRecord(entry) ? entry.name : entry;
        // The name is returned inside a tuple and not as a plain true, because it may differ from
        // the entry it was read from: { name: 'Merlot' } gives ['Merlot']. An entry such as 7, or
        // a record whose name is a number, gives false.
        return typeof name === 'string' && ([name] as const);
      },
    ],
  },
} as const;

/**
 * The path that getMyWines reads, the beginning of the one for getMyWinesFiltered, and the address
 * that changes name in `drops`. These have to stay the same text: if the path were written out
 * anew in one place and then changed there, a change would no longer drop the list that is read.
 */
const WINES = ':macAddress/wines';
/** The number of all activities is part of the history's URL, so each change would leave another copy in the cache. */
const changesHistory = { drops: [WINES, ':macAddress/history'], ...inDemo } as const;

/** For a page of a list: the offset is in the URL, the filter in the body. The newest come first. */
const page = ({
  macAddress,
  offset,
  limit,
  sort = { sortBy: 'date', sortType: 'desc' },
  filter = {},
}: WineListQuery | WineHistoryQuery) => ({
  path: { macAddress, offset: offset || 0, limit: limit || 10 },
  body: { sort, filter },
});

/** Wine cellars. A virtual one without an appliance also has a MAC address. */
export const wineCellarEndpoints = endpoints({
  getCountryList: get<() => Body<{ countryList: WineCountry[] }>>(
    'countries',
    freshFor(DAY),
    listIn('countryList'),
    inDemo,
  ),
  getWineTypeList: get<() => Body<{ wineTypes: WineType[] }>>(
    'wines/types',
    freshFor(DAY),
    { holds: { payload: { wineTypes: [] } } },
    inDemo,
  ),
  retrieveWineList: get<(params?: QueryParams) => Wines>('statistics', freshFor(10), aList, inDemo),
  retrieveEStoreData: get<(lang: string) => CmsPage>('partners?lang=:lang', ofContents, inDemo),

  getMyWines: get<(cellar: Of<QueryParams>) => Wines>(WINES, aList, inDemo, {
    timeout: 10_000,
    // The whole argument is passed as query parameters, so the address is in them as well as in
    // the path. Any further member of `cellar` becomes a parameter without being listed here.
    request: (cellar) => ({ path: { macAddress: cellar.macAddress }, params: cellar }),
  }),
  getMyWinesFiltered: post<(query: WineListQuery) => Wines>(`${WINES}?skip=:offset&limit=:limit`, aList, inDemo, {
    drops: [],
    request: page,
  }),
  getMyActivities: post<(query: WineHistoryQuery) => Body<WineHistoryPage>>(
    ':macAddress/history?skip=:offset&limit=:limit',
    listIn('activities'),
    inDemo,
    { store: { ttl: 1, byBody: true }, request: (query) => ({ ...page(query), ignoreCache: query.ignoreCache }) },
  ),

  getSingleBottle: get<(of: Of<{ id: string }>) => Wine>(':macAddress/bottles/:id', inDemo),
  addBottle: post<(of: Of<{ data: NewWine }>) => Wine>(':macAddress/bottles', changesHistory, withData),
  addOne: post<(of: Of<{ id: string }>) => Wine>(':macAddress/bottles/:id/add', changesHistory),
  sendDrink: post<(of: Of<{ id: string }>) => Wine>(':macAddress/bottles/:id/drink', changesHistory),
  sendLike: patch<(of: Of<{ favourite: { id: string; favourite: boolean } }>) => Wine>(
    ':macAddress/bottles/:id',
    inDemo,
    {
      drops: WINES,
      // Takes the id out of `favourite` for the path and leaves only the flag for the body: { id:
      // '7', favourite: true } patches bottles/7 with { favourite: true }. A like drops the list
      // of wines but not the history, unlike the calls with `changesHistory`.
      request: ({ macAddress, favourite: { id, favourite } }) => ({ path: { macAddress, id }, body: { favourite } }),
    },
  ),
  editBottle: put<(of: Of<{ data: Partial<WineBottle> }>) => Wine>(':macAddress/bottles', changesHistory, withData),
  deleteBottle: remove<(of: Of<{ id: string }>) => Wine>(':macAddress/bottles/:id', changesHistory),

  retrieveInventory: get<(of: Of) => Body<string[]>>(':macAddress/tags', names, inDemo),
  editTag: put<(of: Of<{ data: WineTags }>) => Done>(':macAddress/tags', inDemo, withData),
  getAllGrapes: get<(of: Of) => Body<string[]>>(':macAddress/grapes', names, inDemo),
  getAllRegions: get<(of: Of) => Body<string[]>>(':macAddress/regions', names, inDemo),
  getMinMaxWineYears: get<(of: Of) => Body<WineYears>>(':macAddress/years', aRecord, inDemo),

  getPreferences: get<(of: Of) => Body<Partial<TasteProfile>>>(':macAddress/preferences', aRecord, inDemo),
  /** The response may have the survey's wines, and may have anything else. */
  sendPreferences: put<(of: Of<{ preferences: TastePreferences }>) => { payload?: Partial<TasteProfile> | null }>(
    ':macAddress/preferences',
    inDemo,
    {
      // The preferences are the body themselves, without a member around them, and the address is
      // only in the path. That is why this entry has its own function where editBottle and
      // editTag, whose argument has a `data` member, use `withData`.
      request: ({ macAddress, preferences }) => ({ path: { macAddress }, body: preferences }),
    },
  ),
  getSurveyBeginner: get<() => TasteSurvey<BeginnerSurvey>>('survey/beginner', aRecord, inDemo),
  getSurveyExpert: get<() => TasteSurvey<ExpertSurvey>>('survey/expert', aRecord, inDemo),
  completeSurvey: post<(cellar: { PK: string; SK: string }) => Done>('survey/complete', inDemo),

  /** A photo of a bottle's label, which the wine-rating service recognises; in the demo without a session. */
  sendPhoto: post<(photo: FileUpload, macAddress: string) => ScannedLabel>('wines/scan/:macAddress', bare),
  scanDemo: post<(photo: FileUpload) => ScannedLabel>('wines/scan-demo', bare, {
    ...withoutSession,
    apiKey: 'winecellar',
  }),
  uploadPhoto: post<(photo: FileUpload) => { url: string }>('uploadWineImage', bare),
  restoreWineList: post<(sheet: FileUpload) => Body<{ results: WineBottle[] }>>('import-wine-list-xls', bare),

  addMockWines: post<(macAddress: string) => { success: boolean }>(':macAddress/sample-wines', changesHistory),
  exportWineList: post<(wanted: WineExport) => { valid: boolean; src?: string }>('export-wine-list'),
  claimCoupon: post<(coupon: { slug: string; idCampaignManager: number }) => { valid: boolean }>('coupons/claim'),
});
