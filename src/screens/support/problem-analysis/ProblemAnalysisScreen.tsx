/*
 * Hands a problem over to the chatbot on opening and follows the result through the status in
 * `chatbotSlice`. The problem is that of the appliance in the route or, without a MAC address,
 * that of an enrollment. The status selects texts, radar and main button, while the ways to reach
 * assistance are looked up separately and shown whatever the status is. Trying again runs the same
 * hand-over as opening does.
 */
import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { RadarType } from '@/_shared/kuv-ui/components/search/model/RadarType';
import { SearchRadar } from '@/_shared/kuv-ui/components/search/SearchRadar';
import { callNumber } from '@/app/core/callNumber';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { openAddress } from '@/app/core/openAddress';
import { Spoken } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { currentLanguage } from '@/session/configuration/currentLanguage';
import { modelQueryOf } from '../model/queries';
import { waysToAssistance } from '../model/waysToAssistance';
import { useAssistance } from '../useAssistance';
import { ProblemAnalysisStatus } from './model/ProblemAnalysisStatus';
import { applianceProblem, enrollmentProblem } from './problemEvent';
import { chatbotSlice } from './state/chatbotSlice';

const { sendEventToEudata, setSendEventToEudataStatus } = chatbotSlice.actions;
const { goBack } = NavigationService;

/**
 * Keyed by the values of the status, like the buttons and the text keys below; a new status needs
 * an entry in each.
 */
const radars = { WAIT: RadarType.SEARCHING, SUCCESS: RadarType.CONNECT, FAIL: RadarType.ERROR };

/** Sends a problem to the chatbot when it opens, and shows the status. */
export function ProblemAnalysisScreen() {
  const dispatch = useAppDispatch();
  // The empty string stands for "no appliance" and leads `handOver` to the enrollment problem.
  const { macAddress = '' } = useKuvRoute<'ProblemAnalysis'>().params;
  const appliance = useAppSelector((state) => appliancesSlice.selectors.getAppliance(state, macAddress));
  const status = useAppSelector(chatbotSlice.selectors.getSendEventDataToEurodataStatus);
  // Without an appliance there is no model to ask by, so undefined is passed. For a local
  // assistance `phones` is empty and `link` undefined: the page then shows the advice to contact
  // the local service, with no number and no chat button.
  const { isLocal, phones, link } = waysToAssistance(useAssistance(appliance && modelQueryOf(appliance)));
  const [phone] = phones;
  // Set when no event could be made; the page then shows its empty state in place of the status.
  const [hasNothingToSend, setHasNothingToSend] = useState(false);

  function handOver() {
    // Reset here, as the epic sends the event with a delay, and the previous result would be shown until then.
    dispatch(setSendEventToEudataStatus(ProblemAnalysisStatus.WAIT));
    // Both branches give a promise, so the code below handles them alike. A MAC address whose
    // appliance is not in the store resolves with undefined and ends in the empty state.
    const problem = macAddress ? Promise.resolve(appliance && applianceProblem(appliance)) : enrollmentProblem();
    // The language is read at the moment of sending, so a retry uses the one that is current then.
    void problem.then((event) =>
      event ? dispatch(sendEventToEudata({ ...event, language: currentLanguage() })) : setHasNothingToSend(true),
    );
  }
  // A ref, as it must outlast effects that run again while the component keeps its state, and
  // changing it needs no render.
  const hasBegun = useRef(false);
  // An effect event sees the latest `appliance` and `macAddress` without being a dependency of the
  // effect, so a change in them does not send again.
  const begin = useEffectEvent(() => {
    // Not again when another appliance's page has covered this one.
    if (!hasBegun.current) handOver();
    // Guards the automatic start alone; the button for trying again calls `handOver` directly and
    // is not held back.
    hasBegun.current = true;
  });
  // A layout effect runs before the browser paints, so the reset to `WAIT` comes before a result
  // left over from an earlier visit can be seen.
  useLayoutEffect(() => begin(), []);

  const close = { label: translate('PROBLEM_ANALYSIS.CLOSE'), onPress: goBack };
  const chat = link
    ? { label: translate('PROBLEM_ANALYSIS.OPEN_CHAT'), onPress: () => void openAddress(link) }
    : undefined;
  // While waiting there is no main button. After success it is the chat, if assistance has a link;
  // after a failure it sends the problem anew.
  const buttonPrimary = {
    WAIT: undefined,
    SUCCESS: chat,
    FAIL: { label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: handOver },
  }[status];

  // The keys are built from the status: `SUCCESS` gives `PROBLEM_ANALYSIS.SUCCESS.TITLE` and
  // `.SUBTITLE`. Both texts are joined for `Spoken`, so they are announced together.
  const [title, subtitle] = [
    translate(`PROBLEM_ANALYSIS.${status}.TITLE`),
    translate(`PROBLEM_ANALYSIS.${status}.SUBTITLE`),
  ];
  return (
    <PageFrame
      title={translate('SUPPORT.HAND_OVER.TITLE')}
      isLeftClose
      status={hasNothingToSend ? 'empty' : undefined}
      emptyState={{
        illustrationName: 'SEARCH',
        title: translate('PROBLEM_ANALYSIS.EMPTY_TITLE'),
        description: translate('PROBLEM_ANALYSIS.EMPTY_DESCRIPTION'),
      }}
      buttons={{ buttonPrimary, buttonGhost: close }}
    >
      <Spoken text={`${title}\n${subtitle}`} role="status" style={{ gap: 8 }}>
        <SectionTitle variant="title_lg">{title}</SectionTitle>
        <Typography variant="body_md_regular">{subtitle}</Typography>
      </Spoken>
      <Box flexGrow={1} justifyContent="center">
        <SearchRadar status={radars[status]} iconName="headphones" />
      </Box>
      {isLocal && (
        <Typography variant="body_md_bold" textAlign="center">
          {translate('AC.TROUBLESHOOTING.CONTACT_LOCAL')}
        </Typography>
      )}
      {!!phone && (
        <Box alignItems="center">
          <LinkButton
            label={translate('PROBLEM_ANALYSIS.CALL', { phone }).toUpperCase()}
            onPress={() => callNumber(phone)}
          />
        </Box>
      )}
    </PageFrame>
  );
}
