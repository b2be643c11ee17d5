import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { Notice } from '../model/Notice';
import type { NotificationAction } from '../model/NotificationAction';
import {
  idOf,
  MultipleModeSelection,
  type AutodoseAlerts,
  type NotificationEntry,
  type NotificationSettings,
  type ServiceCommunication,
} from '../model/notificationRecords';
import { NoticeType } from '../model/NoticeType';
import { noticeRequests } from './noticeRequests';

export interface NotificationSettingsRequest {
  macAddress: string;
  applianceTypeName: string;
  /** The unit of a laundry centre. */
  variant?: 'WM' | 'TD';
}

type ByMac<Value> = Record<string, Value | undefined>;
type HistoryChange = {
  actionType: MultipleModeSelection;
  notificationIds?: readonly string[];
  notificationId?: string;
};

export interface InfusionNotice {
  applianceID: string;
  recipeTitle: string;
}

interface NotificationsState {
  history: NotificationEntry[];
  /** The confirmed changes of entries, by id: a history that was read just before lacks them. */
  changed: Record<string, MultipleModeSelection | undefined>;
  /** The state of the last request for the whole history. */
  historyStatus: 'unread' | 'read' | 'failed';
  loading: boolean;
  /** The last change of the history has failed. */
  hasChangeFailed: boolean;
  /** By MAC address, and those of a unit by `settingsKey` too. */
  settings: ByMac<NotificationSettings>;
  autodose: ByMac<{ enabled: boolean }>;
  alertsAutodose: ByMac<AutodoseAlerts>;
  /** The first is the current one. */
  notices: Notice[];
  /** The keys of the latest notices: the broker and the push service may bring one at different times. */
  told: { key: string; at: number }[];
  /** The key of the notice that was last answered in the phone's own list. */
  answered?: string;
  infusionTimers: ByMac<InfusionNotice>;
  isWidgetRefFoodExpirationNotificationActive: boolean;
  serviceCommunications: readonly ServiceCommunication[];
}

const initialState: NotificationsState = {
  history: [],
  changed: {},
  historyStatus: 'unread',
  loading: false,
  hasChangeFailed: false,
  settings: {},
  autodose: {},
  alertsAutodose: {},
  notices: [],
  told: [],
  infusionTimers: {},
  isWidgetRefFoodExpirationNotificationActive: false,
  serviceCommunications: [],
};

const settingsKey = (macAddress: string, unit?: string) => (unit ? `${macAddress}/${unit}` : macAddress);

const newsOf = ({ type, macAddress, unit, title, message, userInfo, timerStep }: Notice) =>
  JSON.stringify([type, macAddress, unit, title, message, userInfo?.personName, timerStep]);

/** The same for a notice from the broker and as a push message. Those that the history doesn't keep have no id. */
const keyOf = (notice: Notice) => notice.historyId ?? newsOf(notice);

/** What somebody has to look after at once doesn't wait behind the other notices. */
const isUrgent = ({ type }: Notice) => type === NoticeType.ERROR || type === NoticeType.DOOR_OPEN;

/** Without an id, the same news later than that are told again. */
const SAME_MS = 60_000;

const wasTold = ({ told }: NotificationsState, notice: Notice) =>
  told.some(({ key, at }) => key === keyOf(notice) && (!!notice.historyId || Date.now() - at < SAME_MS));

const toldAt = ({ told }: NotificationsState, notice: Notice) => told.findLast(({ key }) => key === keyOf(notice))?.at;

/** `sentAt` is for a notice that the phone has shown before. It may have been told again since. */
const remember = (state: NotificationsState, notice: Notice, sentAt?: number) => {
  const at = sentAt ? Math.max(sentAt, toldAt(state, notice) ?? 0) : Date.now();
  state.told = [...state.told.slice(-99), { key: keyOf(notice), at }];
};

/** The service may have read the history before it has noted a change or the answer. */
const withChanges = (entries: NotificationEntry[], { changed, answered }: NotificationsState) =>
  entries
    .filter((entry) => changed[idOf(entry)] !== MultipleModeSelection.DELETE)
    .map((entry) => (changed[idOf(entry)] || idOf(entry) === answered ? { ...entry, readed: true } : entry));

/** What the cloud has to tell. */
export const notificationsSlice = defineSlice({
  name: 'notifications',
  initialState,
  persist: ['alertsAutodose'],
  reducers: {
    ...noticeRequests,

    retrieveNotifications: request<{ id?: string; noLoader?: boolean } | undefined>(),
    storeNotifications(state, { payload }: PayloadAction<NotificationEntry[]>) {
      state.history = withChanges(payload, state);
      state.historyStatus = 'read';
    },
    /** Adds new entries, and replaces known ones. */
    addNotifications(state, { payload }: PayloadAction<NotificationEntry[]>) {
      const ids = new Set(payload.map(idOf));
      state.history = [...withChanges(payload, state), ...state.history.filter((entry) => !ids.has(idOf(entry)))];
    },
    retrieveNotificationsFailed(state) {
      state.historyStatus = 'failed';
    },
    setRetrieveNotificationsLoading(state, { payload }: PayloadAction<boolean>) {
      state.loading = payload;
      if (payload) state.hasChangeFailed = false;
    },
    changeNotificationsFailed(state) {
      state.hasChangeFailed = true;
    },
    setAsReadNotification: request<{ id: string; title: string }>(),
    setAllAsReadNotification: request<{ ids: readonly string[] }>(),
    deleteNotification: request<readonly string[]>(),
    setAsReadOrDeleteMultipleNotification: request<{ actionType: MultipleModeSelection; ids: readonly string[] }>(),
    /** Applies a change that the service has confirmed. */
    updateNotificationLocally(state, { payload }: PayloadAction<HistoryChange>) {
      for (const id of [payload.notificationId ?? [], payload.notificationIds ?? []].flat())
        if (state.changed[id] !== MultipleModeSelection.DELETE) state.changed[id] = payload.actionType;
      state.history = withChanges(state.history, state);
    },

    /** Without a payload: the active appliance's. */
    retrieveNotificationSettings: request<NotificationSettingsRequest | undefined>(),
    sendNotificationSettings: request<{ data: NotificationSettings; owner: Partial<NotificationSettingsRequest> }>(),
    storeNotificationSettings(
      state,
      { payload }: PayloadAction<{ macAddress: string; variant?: string; settings: NotificationSettings }>,
    ) {
      state.settings[payload.macAddress] = payload.settings;
      state.settings[settingsKey(payload.macAddress, payload.variant)] = payload.settings;
    },
    storeAutodoseStatus(state, { payload }: PayloadAction<{ macAddress: string; enabled: boolean }>) {
      state.autodose[payload.macAddress] = { enabled: payload.enabled };
    },
    setAlertAutodose(state, { payload }: PayloadAction<{ id: string; values: AutodoseAlerts }>) {
      state.alertsAutodose[payload.id] = payload.values;
    },

    /** Adds a notice to the queue. If one that says the same is still there, that is told anew. */
    storeActiveNotification(state, { payload: { sentAt, ...payload } }: PayloadAction<Notice & { sentAt?: number }>) {
      // The zones of a hob end with the same words: which one it was is only found when the notice is shown.
      const isNextZone = payload.type === NoticeType.END_CYCLE_CLASSIC_IH && !wasTold(state, payload);
      remember(state, payload, sentAt);
      if (state.answered === keyOf(payload)) state.answered = undefined;
      const same = isNextZone ? undefined : state.notices.find((known) => newsOf(known) === newsOf(payload));
      if (same) return remember(state, same, sentAt);
      // The first one is on screen, and stays.
      const next = isUrgent(payload) ? state.notices.findIndex((known, place) => place > 0 && !isUrgent(known)) : -1;
      state.notices.splice(next < 0 ? state.notices.length : next, 0, payload);
    },
    /** The person has pressed it in the phone's own list. If its popup is on screen, that closes itself. */
    noticeAnswered(state, { payload }: PayloadAction<Notice>) {
      remember(state, payload);
      state.answered = keyOf(payload);
      state.notices = state.notices.filter((notice, place) => place === 0 || keyOf(notice) !== state.answered);
    },
    clearActiveNotification(state) {
      state.notices.shift();
    },
    /** Removes an appliance's notices that are still waiting. The first one is on screen, and stays. */
    dropWaitingNotices(state, { payload: macAddress }: PayloadAction<string>) {
      state.notices = state.notices.filter((notice, place) => place === 0 || notice.macAddress !== macAddress);
    },
    /** Runs the action of a pressed notice. */
    handleNotificationAction: request<NotificationAction | undefined>(),

    storeNotificationInfusionTimerKettle(state, { payload }: PayloadAction<InfusionNotice>) {
      state.infusionTimers[payload.applianceID] = payload;
    },
    deleteNotificationInfusionTimerKettle(state, { payload: applianceId }: PayloadAction<string>) {
      delete state.infusionTimers[applianceId];
    },
    toggleWidgetRefFoodExpirationNotification(state) {
      state.isWidgetRefFoodExpirationNotificationActive = !state.isWidgetRefFoodExpirationNotificationActive;
    },
    storeServiceCommunications: settersOf<NotificationsState>()('serviceCommunications'),
  },
  selectors: {
    getNotificationsList: (state): readonly NotificationEntry[] => state.history,
    getHistoryStatus: (state) => state.historyStatus,
    loading: (state) => state.loading,
    hasChangeFailed: (state) => state.hasChangeFailed,
    allNotificationsSettings: (state) => state.settings,
    getSettingsOf: (state, macAddress: string, unit?: string) =>
      state.settings[settingsKey(macAddress, unit)] ?? state.settings[macAddress],
    alertsAutodose: (state) => state.alertsAutodose,
    getActiveNotification: (state): Notice | undefined => state.notices[0],
    wasTold,
    getToldAt: toldAt,
    wasAnswered: (state, notice: Notice) => state.answered === keyOf(notice),
    getInfusionTimerOf: (state, macAddress: string) => state.infusionTimers[macAddress],
    isWidgetRefFoodExpirationNotificationActive: (state) => state.isWidgetRefFoodExpirationNotificationActive,
    getServiceCommunications: (state) => state.serviceCommunications,
  },
});

const { actions } = notificationsSlice;

export const { setNotificationSettings: setNotificationSetting } = actions;
