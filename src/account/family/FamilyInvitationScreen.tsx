/*
 * Reads the invitation that the route names, shows it and sends the person's answer. The result of
 * reading decides what's on the page: loading, a problem or the invitation with its buttons. After
 * an answer the family group is fetched again, unless it was declined, and then the screen
 * navigates or, if it's out of focus, reads the invitation anew. In demo mode nothing is read, and
 * the page offers to leave the demo.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector, useThunkAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { CoreScreen, Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { stopDemoMode } from '@/appliances/demo/stopDemoMode';
import { demoSlice } from '@/appliances/state/demoSlice';
import { FamilySharingNotification } from './components/FamilySharingNotification';
import { invitationProblem } from './model/invitationProblems';
import type { RequestStatus } from './model/sharingStatuses';
import { retrieveInvitation, retrieveMyGroupInfo, updateInvitation, type Outcome } from './multiAccountThunks';
import type { SharingInvitation } from '../model/SharingGroup';
import { authSlice } from '../state/authSlice';

/** The result for a link without an invitation. */
const unknown: Outcome<SharingInvitation> = { problem: { code: 'INVITATION_NOT_FOUND' } };

const toHome = () => NavigationService.navigate(CoreScreen.MyAppliances);
const toFamily = () => NavigationService.openInstead(Screen.FamilySharing);

/** The invitation that a link or a QR code names, with the person's answer to it. */
export function FamilyInvitationScreen() {
  const { invitation: given } = useKuvRoute<'FamilyInvitation'>().params;
  // The type of a route param isn't certain at run time. Whatever isn't a string becomes an empty
  // code, which isn't requested and leads straight to the result for a missing invitation.
  const code = typeof given === 'string' ? given : '';
  const dispatch = useThunkAppDispatch();
  const email = useAppSelector((state) => authSlice.selectors.userInfoData(state)?.email);
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  // Keeps the code beside the result, so that a render can tell whether it belongs to the link
  // that's open now.
  const [read, setRead] = useState<{ code: string; outcome: Outcome<SharingInvitation> }>();
  // The answer that's on its way, if any. It marks the pressed button as loading and disables the
  // other one.
  const [answering, setAnswering] = useState<RequestStatus>();
  // Its value means nothing. A change makes the effect read the same code again.
  const [attempt, setAttempt] = useState(0);
  // A function, so it can be asked after the wait. A value taken while rendering would tell the
  // focus from before the answer was sent.
  const { isFocused } = useNavigation();

  // Also runs when demo mode ends, so an invitation opened during the demo is read after it.
  useEffect(() => {
    if (isDemoMode || !code) return;
    void dispatch(retrieveInvitation(code)).then((outcome) => setRead({ code, outcome }));
  }, [dispatch, code, attempt, isDemoMode]);

  // Dropping the result brings back the loading status, and the raised attempt starts the read.
  const retry = () => {
    setRead(undefined);
    setAttempt(attempt + 1);
  };

  const answer = async (status: RequestStatus) => {
    setAnswering(status);
    const { problem } = await dispatch(updateInvitation({ code, status }));
    setAnswering(undefined);
    // The problem takes the place of the invitation, so the buttons go as well. A retry reads the
    // invitation again but doesn't repeat the answer.
    if (problem) return setRead({ code, outcome: { problem } });
    // Awaited, so that the family page opens after the group has been asked for again.
    if (status !== 'DECLINED') await dispatch(retrieveMyGroupInfo());
    // The person may have gone on to another page. When they come back, this one shows the answered invitation.
    if (!isFocused()) return retry();
    if (status === 'DECLINED') toHome();
    else toFamily();
  };

  const title = translate('MULTI_ACCOUNT.INVITATION');
  const home = { variant: 'secondary', label: translate('MULTI_ACCOUNT.TO_HOME'), onPress: toHome } as const;
  if (isDemoMode) {
    const demo = {
      illustrationName: 'WELCOME',
      title: translate('MULTI_ACCOUNT.DEMO_TITLE'),
      description: translate('MULTI_ACCOUNT.DEMO_DESCRIPTION'),
      button: { ...home, label: translate('HUBS.HOME.LEAVE_DEMO'), onPress: () => void dispatch(stopDemoMode()) },
    } as const;
    return <PageFrame status="empty" emptyState={demo} />;
  }

  // Ignores the result of a former link, if another one has been opened in the meantime.
  const outcome = code ? read?.code === code && read.outcome : unknown;
  // The outcome is false while there's no result for this code. The empty object then gives
  // neither an invitation nor a problem, which makes the status 'loading'.
  const { data: invitation, problem } = outcome || {};
  // Problems with an explanation of their own get a page that leads home. The others fall through
  // to the 'failed' status, which offers a retry.
  const about = problem && invitationProblem(problem.code);
  if (about) {
    const texts = { title: translate(about.title), description: translate(about.description) };
    return <PageFrame title={title} status="empty" emptyState={{ ...about, ...texts, button: home }} />;
  }
  // Once accepted, there's nothing left to answer: the main button leads to the family, and the
  // one for declining is gone.
  const isAnswered = invitation?.status === 'ACCEPTED';
  return (
    <PageFrame
      title={title}
      status={problem ? 'failed' : invitation ? undefined : 'loading'}
      onRetry={retry}
      buttons={
        invitation && {
          buttonPrimary: {
            variant: 'primaryBrand',
            label: translate(isAnswered ? 'MULTI_ACCOUNT.SEE_REQUEST' : 'MULTI_ACCOUNT.ACCEPT_INVITATION'),
            isLoading: answering === 'ACCEPTED',
            isDisabled: answering === 'DECLINED',
            onPress: () => (isAnswered ? toFamily() : void answer('ACCEPTED')),
            testID: 'accept-invitation',
          },
          buttonGhost: isAnswered
            ? undefined
            : {
                label: translate('MULTI_ACCOUNT.DECLINE_INVITATION'),
                isLoading: answering === 'DECLINED',
                isDisabled: answering === 'ACCEPTED',
                onPress: () => void answer('DECLINED'),
              },
        }
      }
    >
      {invitation && <FamilySharingNotification invitation={invitation} />}
      {invitation && !isAnswered && (
        <Typography variant="body_sm_regular" textAlign="center">
          {translate('MULTI_ACCOUNT.ANSWERED_BY', { email })}
        </Typography>
      )}
    </PageFrame>
  );
}
