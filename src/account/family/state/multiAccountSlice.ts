/*
 * Holds four request records, each with a loading flag, the latest data and an error, and changes
 * them with reducers built mostly by three small factories. A request passes through its start and
 * then its success or its error: the start raises the loading flag, and either end lowers it. Two
 * requests need more than the common error reducer and have their own. The selectors hand out
 * single members of a record, so that readers needn't know its form.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type { SharingGroup, SharingInvitation } from '@/account/model/SharingGroup';
import { defineSlice } from '@/app/core/defineSlice';

export const MULTI_ACCOUNT_STATE_KEY = 'multiAccount';

interface RequestRecord<Data> {
  loading: boolean;
  data: Data | null;
  /** The cloud's error, or true if there's none. */
  error: unknown;
}

interface MultiAccountState {
  newInvitation: RequestRecord<SharingInvitation>;
  /** The received invitation, and then the response to it. */
  invitation: RequestRecord<SharingInvitation>;
  myGroupInfo: RequestRecord<SharingGroup>;
  removeUser: RequestRecord<unknown>;
}

/**
 * The four records begin as this same object. The reducers assign to their members, which works on
 * the drafts that Redux Toolkit's reducers get; on the plain object, one record's loading flag
 * would show up in all four.
 */
const nothing = { loading: false, data: null, error: null };
const initialState: MultiAccountState = {
  newInvitation: nothing,
  invitation: nothing,
  myGroupInfo: nothing,
  removeUser: nothing,
};

type RecordName = keyof MultiAccountState;

/** Only some requests clear the former error; otherwise it's kept until the reset. */
const start =
  (name: RecordName, clearsError = false) =>
  (state: MultiAccountState) => {
    state[name].loading = true;
    if (clearsError) state[name].error = null;
  };

/**
 * The record's name also fixes the payload's type: 'myGroupInfo' takes a SharingGroup or null. The
 * error is left as it is, so data and an error from an earlier attempt can stand side by side.
 */
const succeed =
  <Name extends RecordName>(name: Name) =>
  (state: MultiAccountState, { payload }: PayloadAction<MultiAccountState[Name]['data']>) => {
    state[name].loading = false;
    state[name].data = payload;
  };

/**
 * The data of an earlier success stays readable beside the new error.
 */
const fail =
  (name: RecordName) =>
  (state: MultiAccountState, { payload }: PayloadAction<unknown>) => {
    state[name].loading = false;
    state[name].error = payload;
  };

/** Family sharing: invitations, and who belongs to the family. `multiAccountThunks` fills it. */
export const multiAccountSlice = defineSlice({
  name: MULTI_ACCOUNT_STATE_KEY,
  initialState,
  reducers: {
    createInvitationStart: start('newInvitation', true),
    createInvitationSuccess: succeed('newInvitation'),
    createInvitationError: fail('newInvitation'),

    retrieveInvitationStart: start('invitation'),
    retrieveInvitationSuccess: succeed('invitation'),
    retrieveInvitationError(state, { payload }: PayloadAction<unknown>) {
      state.invitation.loading = false;
      // A failure without details must still be seen as one: undefined, null or an empty text is
      // stored as true, so a truthiness check on the error finds it.
      state.invitation.error = payload || true;
    },
    updateInvitationStart: start('invitation'),
    updateInvitationSuccess: succeed('invitation'),
    updateInvitationError: fail('invitation'),

    retrieveMyGroupInfoStart: start('myGroupInfo', true),
    retrieveMyGroupInfoSuccess: succeed('myGroupInfo'),
    retrieveMyGroupInfoError(state, { payload }: PayloadAction<unknown>) {
      // Unlike `fail`, this drops the former group. `useFamily` gives no status while there is a
      // group, so keeping it would hide the failure behind old members.
      state.myGroupInfo = { loading: false, data: null, error: payload };
    },

    removeUserStart: start('removeUser'),
    removeUserSuccess: succeed('removeUser'),
    removeUserError: fail('removeUser'),

    reset: () => initialState,
  },
  selectors: {
    getMultiAccountNewInvitation: (state) => state.newInvitation.data,
    getCreateMultiAccountInvitationLoading: (state) => state.newInvitation.loading,
    getCreateMultiAccountInvitationError: (state) => state.newInvitation.error,
    getMultiAccountInvitation: (state) => state.invitation.data,
    getRetrieveMultiAccountInvitationError: (state) => state.invitation.error,
    /** The two requests share the record. */
    getUpdateMultiAccountInvitationError: (state) => state.invitation.error as { code?: string } | null,
    getMultiAccountMyGroupInfo: (state) => state.myGroupInfo.data,
    getMyGroupInfoError: (state) => state.myGroupInfo.error,
  },
});
