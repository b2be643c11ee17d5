import { lruMemoize, type PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import { countBottles } from '@/services/model/records/countBottles';
import type {
  ExpertSurvey,
  TastePreferences,
  TasteProfile,
  TasteSurvey,
  WineBottle,
  WineExport,
  WineHistoryPage,
  WineHistoryQuery,
  WineListQuery,
  WineStaticData,
} from '@/services/model/records/wineRecords';
import type { DemoWine } from '../model/demoWines';
import { wholeWine } from '../model/wholeWine';
import { mergeHistory } from '../model/history';
import type { AddedWine, EditedWine } from '../model/preparedWine';
import type { RestoreStatus } from '../model/wineEnums';
import { levelOf } from '../taste/model/survey';

/** By the cellar's MAC address. */
type ByCellar<Value> = Partial<Record<string, Value>>;
/** Some are the number of bottles alone. */
export type BottleCounts = Readonly<ByCellar<{ bottles: number; wines: number } | number>>;
type OfCellar<More> = { macAddress: string } & More;
type Wines = readonly WineBottle[];

/** By default for the active cellar. */
export type WinesWanted = Omit<WineListQuery, 'macAddress'> & { macAddress?: string };
export type HistoryWanted = Omit<WineHistoryQuery, 'macAddress'> & {
  macAddress?: string;
};
/** A file on the device. */
export type PickedSheet = Readonly<{ uri: string; name: string }>;
/** A photo of a label, and the route to return to with the recognised wine. */
export interface LabelPhoto {
  macAddress?: string;
  isDemoMode: boolean;
  imagePath: string;
  originScreen?: string;
}
/** `PK` and `SK` are the keys of the cellar's record in the service. */
export interface CompletedSurvey {
  PK: string;
  SK: string;
  applianceId: string;
  isVirtual: boolean;
}

const initialState = {
  bottleCounts: {} as BottleCounts,
  wines: {} as ByCellar<Wines>,
  wineListFailed: false,

  /** The wine lists with the current filters. */
  filteredWines: {} as ByCellar<Wines>,
  /** Whether the wishlist is shown. */
  favoriteFilter: false,
  /** The wine that was last requested or changed on its own. Its list may not be loaded. */
  singleBottle: undefined as WineBottle | undefined,
  retrieveSingleBottleLoading: false,
  /** The number of pending requests that change wines. */
  pendingChanges: 0,
  /** The last change of a wine has failed, or nobody knows whether it was made, and this hasn't been shown yet. */
  errorOnUpdate: false as boolean | 'unconfirmed',

  histories: {} as ByCellar<WineHistoryPage>,
  filteredHistories: {} as ByCellar<WineHistoryPage>,
  activitiesFailed: false,

  staticData: {} as WineStaticData,
  expertTaste: undefined as TasteSurvey<ExpertSurvey> | undefined,
  preferences: {} as ByCellar<TasteProfile>,
  /** The answers of the taste survey, which the service may keep to itself. */
  tasteAnswers: {} as ByCellar<TastePreferences>,

  uploadedPhoto: undefined as string | undefined,
  /** The key of the route whose form the photo is for. */
  photoForm: undefined as string | undefined,
  retrieveUploadImageLoading: false,
  /** The service doesn't know the label on the last photo, or hasn't looked at it. */
  labelNotRecognized: false as boolean | 'failed',
  labelLoading: false,

  wineListUrl: undefined as string | undefined,
  exportLoading: false,
  exportError: false,
  wineListToUpload: undefined as PickedSheet | undefined,
  /** The cellar into which a wine list is being imported. */
  restoredCellar: undefined as string | undefined,
  restoreLoading: false,
  restoreStatus: undefined as RestoreStatus | undefined,

  mockWinesLoading: false,
  /** Changes that were made in the demo. */
  demoWines: {} as Readonly<Record<string, DemoWine>>,
};

type State = typeof initialState;

const to = settersOf<State>();
const toStaticData =
  <Part extends keyof WineStaticData>(part: Part) =>
  (state: State, { payload }: PayloadAction<WineStaticData[Part]>) => {
    state.staticData[part] = payload;
  };

/** Applies the change to each list that contains the wine. */
function changeWines(state: State, change: (wines: Wines) => Wines) {
  for (const lists of [state.wines, state.filteredWines]) {
    for (const [macAddress, wines] of Object.entries(lists)) if (wines) lists[macAddress] = change(wines);
  }
}

/** Memoized: returns the same function until the wines or the counts change. */
const bottlesIn = lruMemoize((wines: ByCellar<Wines>, counts: BottleCounts) =>
  lruMemoize((macAddress: string) => {
    const count = wines[macAddress] ? countBottles(wines[macAddress]) : counts[macAddress];
    return typeof count === 'number' ? count : count?.bottles;
  }),
);

/** The wines of the person's cellars, and their history. */
export const wineCellarSlice = defineSlice({
  name: 'wineCellar',
  initialState,
  persist: ['tasteAnswers'],
  reducers: {
    storeBottlesCountAction: to('bottleCounts'),

    /** Requests all wines of this cellar. */
    retrieveAllWines: request<string>(),
    storeAllWines(state, { payload: { macAddress, wines } }: PayloadAction<OfCellar<{ wines: Wines }>>) {
      state.wines[macAddress] = wines.map(wholeWine);
    },
    setWineListFailed: to('wineListFailed'),

    /** Requests the filtered and sorted list. */
    retrieveAllWinesFiltered: request<WinesWanted>(),
    /** A page with an offset is added to the pages before it, unless these have been replaced by a shorter list. */
    storeAllWineFiltered(
      { filteredWines },
      { payload: { macAddress, wines, offset = 0 } }: PayloadAction<OfCellar<{ wines: Wines; offset?: number }>>,
    ) {
      const before = offset > 0 ? (filteredWines[macAddress] ?? []) : [];
      if (offset > before.length) return;
      const isNew = ({ id }: WineBottle) => !before.some((wine) => wine.id === id);
      filteredWines[macAddress] = [...before, ...wines.filter(isNew).map(wholeWine)];
    },
    setFavoriteFilter: to('favoriteFilter'),

    /** Requests a wine by its id, and opens its page. */
    retrieveSingleBottle: request<string>(),
    storeSingleBottle: to('singleBottle'),
    setRetrieveSingleBottleLoading: to('retrieveSingleBottleLoading'),

    sendNewBottle: request<AddedWine>(),
    /** Adds one bottle. */
    sendAddWine: request<Pick<WineBottle, 'id'>>(),
    /** Removes one bottle. */
    sendDrankWine: request<Pick<WineBottle, 'id'> & { macAddress?: string }>(),
    sendLikedWine: request<Pick<WineBottle, 'id' | 'favourite'>>(),
    /** Changes these fields of a wine in the list. */
    editBottle: request<Partial<EditedWine> & Pick<WineBottle, 'id'> & { macAddress?: string }>(),
    /** The same, but adds the quantity and the tags to those of the wine. */
    sendMoreBottles: request<Partial<WineBottle> & Pick<WineBottle, 'id' | 'quantity'>>(),
    deleteBottle: request<string>(),
    storeNewBottle(state, { payload: { macAddress, wine } }: PayloadAction<OfCellar<{ wine: WineBottle }>>) {
      const added = wholeWine(wine);
      // A list that was read before the answer came has it already.
      for (const lists of [state.wines, state.filteredWines])
        if (lists[macAddress]) lists[macAddress] = [added, ...lists[macAddress].filter(({ id }) => id !== added.id)];
    },
    /** Stores the wine that was returned after a change. */
    updateBottle(state, { payload }: PayloadAction<WineBottle>) {
      const changed = wholeWine(payload);
      changeWines(state, (wines) => wines.map((wine) => (wine.id === changed.id ? changed : wine)));
      state.singleBottle = changed;
    },
    storeDeleteBottle(state, { payload: id }: PayloadAction<string>) {
      changeWines(state, (wines) => wines.filter((wine) => wine.id !== id));
    },
    /** A request that changes a wine has started or ended. */
    trackChange(state, { payload: isPending }: PayloadAction<boolean>) {
      state.pendingChanges += isPending ? 1 : -1;
    },
    setErrorOnUpdate: to('errorOnUpdate'),

    /**
     * Requests a page of the cellar's history, which is merged into the known one. With `fromStats` the whole history
     * is requested, as statistics from a part of it would be wrong.
     */
    retrieveAllActivities: request<HistoryWanted & { fromStats?: boolean }>(),
    storeAllActivities(
      { histories },
      { payload }: PayloadAction<OfCellar<{ data: WineHistoryPage; filteredActivities: boolean }>>,
    ) {
      const { macAddress, data, filteredActivities } = payload;
      histories[macAddress] = mergeHistory(histories[macAddress], data, filteredActivities);
    },
    /** Requests the history with the current filters. */
    retrieveAllFilteredActivities: request<HistoryWanted>(),
    storeAllFilteredActivities(state, { payload }: PayloadAction<OfCellar<{ data: WineHistoryPage }>>) {
      state.filteredHistories[payload.macAddress] = payload.data;
    },
    setActivitiesFailed: to('activitiesFailed'),

    retrieveAllStaticData: request(),
    retrieveAllGrapes: request(),
    retrieveAllRegions: request(),
    retrieveInventory: request(),
    storeCountryList: toStaticData('countryOrigin'),
    storeAllGrapes: toStaticData('grapes'),
    storeAllRegions: toStaticData('regions'),
    storeInventory: toStaticData('inventory'),

    retrieveSurveyExpert: request(),
    retrievePreferences: request(),
    sendPreferences: request<TastePreferences>(),
    completeSurvey: request<CompletedSurvey>(),
    storeExpertTaste: to('expertTaste'),
    storeMyPreferences(
      { preferences, tasteAnswers },
      { payload: { macAddress, profile } }: PayloadAction<OfCellar<{ profile: TasteProfile }>>,
    ) {
      const { type, preferences: liked } = profile;
      if (liked) tasteAnswers[macAddress] = { type, preferences: liked };
      const answers = tasteAnswers[macAddress];
      // Another phone may have answered another survey since.
      const isTheirs = (profile.datatype ?? profile.type) !== undefined && levelOf(answers) === levelOf(profile);
      preferences[macAddress] = isTheirs ? { ...answers, ...profile } : profile;
    },

    /** Clears the previous photo, and cancels its upload. Without a path nothing else happens. */
    uploadPhoto(state, _action: PayloadAction<string | undefined>) {
      state.uploadedPhoto = undefined;
    },
    setUploadPhoto: to('uploadedPhoto'),
    setPhotoForm: to('photoForm'),
    setRetrieveUploadImageLoading: to('retrieveUploadImageLoading'),
    recognizeScannedWineLabel: request<LabelPhoto>(),
    setLabelLoading: to('labelLoading'),
    setLabelNotRecognized: to('labelNotRecognized'),

    /** Clears the result of the previous export. */
    exportWineList(state, _action: PayloadAction<WineExport>) {
      state.wineListUrl = undefined;
      state.exportError = false;
    },
    storeWineListUrl: to('wineListUrl'),
    setExportLoading: to('exportLoading'),
    setExportError: to('exportError'),

    setWineListToUpload: to('wineListToUpload'),
    resetWineListToUpload(state) {
      state.wineListToUpload = undefined;
    },
    /** Imports the selected file into the cellar. */
    restoreWineList(state) {
      state.restoreStatus = undefined;
    },
    setRestoredCellar: to('restoredCellar'),
    setRestoreLoading: to('restoreLoading'),
    setRestoreStatus: to('restoreStatus'),

    /** Adds sample wines to the cellar. */
    addMockWines: request(),
    setMockWinesLoading: to('mockWinesLoading'),
    /** Changes a wine in the demo only. */
    updateDemoWine(state, { payload: { id, ...changed } }: PayloadAction<Pick<WineBottle, 'id'> & DemoWine>) {
      state.demoWines = { ...state.demoWines, [id]: { ...state.demoWines[id], ...changed } };
    },
  },
  selectors: {
    /** Returns undefined until the cellar's bottles are known. */
    getCellarWinesCount: (state) => bottlesIn(state.wines, state.bottleCounts),
    getWineListFailed: (state) => state.wineListFailed,
    getFavoriteFilter: (state) => state.favoriteFilter,
    getSingleBottle: (state) => state.singleBottle,
    getSingleBottleLoading: (state) => state.retrieveSingleBottleLoading,
    getIsChanging: (state) => state.pendingChanges > 0,
    getErrorOnUpdate: (state) => state.errorOnUpdate,
    getActivitiesFailed: (state) => state.activitiesFailed,
    getStaticData: (state) => state.staticData,
    getExpertTaste: (state) => state.expertTaste,
    getUploadedPhoto: (state) => state.uploadedPhoto,
    getPhotoForm: (state) => state.photoForm,
    getUploadImageLoading: (state) => state.retrieveUploadImageLoading,
    getLabelLoading: (state) => state.labelLoading,
    getLabelNotRecognized: (state) => state.labelNotRecognized,
    getWineListUrl: (state) => state.wineListUrl,
    getExportWineListLoading: (state) => state.exportLoading,
    getExportError: (state) => state.exportError,
    getWineListToUpload: (state) => state.wineListToUpload,
    getRestoredCellar: (state) => state.restoredCellar,
    getRestoreLoading: (state) => state.restoreLoading,
    getRestoreStatus: (state) => state.restoreStatus,
    getMockWinesLoading: (state) => state.mockWinesLoading,
    getDemoWines: (state) => state.demoWines,
  },
});
