/*
 * Sends the requests of family sharing and puts their course into the multiAccount slice.
 * Creating, reading and answering invitations, removing somebody and leaving all go through
 * recorded, which dispatches start, then success or error, and also hands the outcome to the
 * caller. Loading the group is written out separately, because it depends on the country's
 * configuration, treats some failures as "no group" and keeps analytics up to date. Requests are
 * bound to the session: once it has ended, no result is stored.
 */
import type { Action } from '@reduxjs/toolkit';
import { firstValueFrom, type Observable } from 'rxjs';
import { authSlice } from '@/account/state/authSlice';
import type { UserInfo } from '@/account/model/AuthData';
import type { SharingGroup } from '@/account/model/SharingGroup';
import { logger } from '@/app/core/logger';
import type { AppThunk } from '@/app/core/storeHandle';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { mixpanel } from '@/app/frame/analytics/MixpanelService';
import { MixpanelRoleType, MixpanelUserProperties } from '@/app/frame/analytics/model/vocabulary';
import { setUserProperty } from '@/appliances/analytics/userProperties';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { httpClients } from '@/services/httpClients';
import { statusOf, type HttpFailure } from '@/services/HttpFailure';
import type { Answer, Body } from '@/services/model/endpoint';
import { ownRecord } from './model/familyRows';
import type { SharingRefusal } from './model/sharingRefusals';
import type { RequestStatus } from './model/sharingStatuses';
import { multiAccountSlice } from './state/multiAccountSlice';

const { actions, selectors } = multiAccountSlice;
const { sharingMicroservice: client } = httpClients;

/** The names under which failures are logged. */
export const MultiAccountActionType = {
  CREATE_MULTI_ACCOUNT_INVITATION: 'multiAccount/CREATE_MULTI_ACCOUNT_INVITATION',
  UPDATE_MULTI_ACCOUNT_INVITATION: 'multiAccount/UPDATE_MULTI_ACCOUNT_INVITATION',
  RETRIEVE_MULTI_ACCOUNT_INVITATION: 'multiAccount/RETRIEVE_MULTI_ACCOUNT_INVITATION',
  RETRIEVE_MULTI_ACCOUNT_MYGROUP_INFO: 'multiAccount/RETRIEVE_MULTI_ACCOUNT_MYGROUP_INFO',
  REMOVE_USER_FROM_GROUP: 'multiAccount/REMOVE_USER_FROM_GROUP',
  LEAVE_THE_GROUP: 'multiAccount/LEAVE_THE_GROUP',
} as const;

/** The reason of a failure: the cloud's error code, or a general one. */
export interface SharingProblem {
  code: SharingRefusal | 'FAILED';
}

/**
 * The result of one request for its caller, since some errors in the store remain after it. Neither data nor problem
 * when the session has ended.
 */
export interface Outcome<Data> {
  data?: Data;
  problem?: SharingProblem;
}

/**
 * Takes the error from the body of the response, so { error: { code: 'OWNER_NEEDED' } } gives that
 * inner object. A failure without a response, or without a code in its body, becomes FAILED. The
 * code isn't compared with SharingRefusal at runtime, so a caller may meet one that isn't listed
 * there.
 */
function problemOf(failure: unknown): SharingProblem {
  const { response } = failure as Partial<HttpFailure>;
  const error = (response?.data as { error?: SharingProblem } | null | undefined)?.error;
  return error?.code ? error : { code: 'FAILED' };
}

interface RecordActions<Data> {
  start: () => Action;
  success: (data: Data) => Action;
  error: (problem: SharingProblem) => Action;
}

/** Sends a request and stores its loading state, result and error in a record of the slice. */
const recorded =
  <Data>(
    name: string,
    call: () => Observable<Answer<Body<Data>>>,
    { start, success, error }: RecordActions<Data>,
  ): AppThunk<Promise<Outcome<Data>>> =>
  async (dispatch) => {
    dispatch(start());
    try {
      // When the session ends before an answer, the stream completes empty. Without the default
      // value firstValueFrom would reject then, and the end of the session would be recorded as an
      // error.
      const answer = await firstValueFrom(untilSessionEnds(call()), { defaultValue: undefined });
      if (!answer) return {};
      const data = answer.data.payload;
      dispatch(success(data));
      return { data };
    } catch (failure) {
      // Logged before the failure is reduced to a problem, which no longer holds the status or the
      // cause.
      logger.warn(name, failure);
      const problem = problemOf(failure);
      dispatch(error(problem));
      return { problem };
    }
  };

/**
 * Shared by removing somebody and leaving, so both write to the same record, and the later one
 * replaces the state of the earlier.
 */
const removal = {
  start: actions.removeUserStart,
  success: actions.removeUserSuccess,
  error: actions.removeUserError,
};
/**
 * Shared by the invited person's reply and the owner's decision, which differ only in what success
 * stores.
 */
const answer = {
  start: actions.updateInvitationStart,
  success: actions.updateInvitationSuccess,
  error: actions.updateInvitationError,
};

export const createInvitation = () =>
  recorded(MultiAccountActionType.CREATE_MULTI_ACCOUNT_INVITATION, () => client.createInvitation(), {
    start: actions.createInvitationStart,
    success: actions.createInvitationSuccess,
    error: actions.createInvitationError,
  });

export const retrieveInvitation = (code: string) =>
  recorded(MultiAccountActionType.RETRIEVE_MULTI_ACCOUNT_INVITATION, () => client.retrieveInvitation(code), {
    start: actions.retrieveInvitationStart,
    success: actions.retrieveInvitationSuccess,
    error: actions.retrieveInvitationError,
  });

/** Accepts or declines the received invitation. */
export const updateInvitation = (reply: { code: string; status: RequestStatus }) =>
  recorded(MultiAccountActionType.UPDATE_MULTI_ACCOUNT_INVITATION, () => client.updateInvitation(reply), answer);

/** The owner accepts or rejects a person who wants to join. */
export const answerRequest = (reply: { userGroupId: string; status: RequestStatus }) =>
  recorded(MultiAccountActionType.UPDATE_MULTI_ACCOUNT_INVITATION, () => client.answerRequest(reply), {
    ...answer,
    // Has to follow the spread to replace its success. The payload of this reply isn't stored as
    // an invitation; null is stored instead.
    success: () => actions.updateInvitationSuccess(null),
  });

export const removeUserFromGroup = (userGroupId: string) =>
  recorded(MultiAccountActionType.REMOVE_USER_FROM_GROUP, () => client.removeUserFromGroup(userGroupId), removal);

/** An owner who leaves others behind names the next one. */
export const leaveTheGroup = (leaving: { userGroupId: string; newOwnerId?: string }) =>
  recorded(MultiAccountActionType.LEAVE_THE_GROUP, () => client.leaveTheGroup(leaving), removal);

/**
 * Whoever isn't found as the owner counts as a member here, including a person without a record in
 * the group.
 */
function tellAnalytics(group: SharingGroup, me: UserInfo | null | undefined) {
  setUserProperty('GROUP_ID', group.id);
  setUserProperty('ROLE_ID', ownRecord(group, me)?.isOwner ? MixpanelRoleType.OWNER : MixpanelRoleType.MEMBER);
}

/** The service may refuse to tell about a group that there isn't. */
const NO_GROUP = [404, 409];

/** Loads the members of the family. Never rejects; where sharing isn't available, no request is sent. */
export const retrieveMyGroupInfo = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  dispatch(actions.retrieveMyGroupInfoStart());
  const sharing = configSlice.selectors.getMultiAccountEnabledForThisCountry(getState());
  // Start has been dispatched already, so this error has to follow it to close the loading state.
  // A configuration that isn't there yet counts as not available.
  if (!sharing?.groupExperience) return void dispatch(actions.retrieveMyGroupInfoError(true));
  try {
    // Asks for the notifications along with the group, without waiting for them.
    dispatch(notificationsSlice.actions.retrieveNotifications({ id: 'multi-account', noLoader: true }));
    const request = untilSessionEnds(client.retrieveMultiAccountMyGroupInfo());
    const received = await firstValueFrom(request, { defaultValue: undefined });
    // The session has ended: the group is neither stored nor reported as an error.
    if (!received) return;
    const group = received.data.payload;
    // Read before the success action below, so that the comparison is with the group known until
    // now.
    const known = selectors.getMultiAccountMyGroupInfo(getState());
    // Analytics hear of a group only when its id is new: from none to "g" they are told, from "g"
    // to "g" they aren't. An empty id means no group and is skipped.
    if (group.id && group.id !== known?.id) tellAnalytics(group, authSlice.selectors.userInfoData(getState()));
    dispatch(actions.retrieveMyGroupInfoSuccess(group));
  } catch (error) {
    // The failure ends here and the promise still resolves, so followFamily goes on to load the
    // appliances after a failed reading, too.
    logger.warn(MultiAccountActionType.RETRIEVE_MULTI_ACCOUNT_MYGROUP_INFO, error);
    mixpanel.removeUserProperty(MixpanelUserProperties.GROUP_ID);
    mixpanel.removeUserProperty(MixpanelUserProperties.ROLE_ID);
    // A failure without a status counts as 0, which isn't in the list, so a lost connection
    // remains an error and isn't taken for having no family.
    const isWithout = NO_GROUP.includes(statusOf(error) ?? 0);
    // A 404 or 409 is stored as a successful reading of an empty group, from which memberRows and
    // requestRows make empty lists.
    dispatch(
      isWithout ? actions.retrieveMyGroupInfoSuccess({ id: '', users: [] }) : actions.retrieveMyGroupInfoError(true),
    );
  }
};
