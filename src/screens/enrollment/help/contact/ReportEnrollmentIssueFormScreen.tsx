/*
 * Lets a person choose an issue, add words and send both with technical data from `reportOf`. The
 * draft lives in local state, while progress and answer of the request live in the enrollment
 * slice. `send` clears the old answer, checks the text and then dispatches the request. An answer
 * of `SENT` replaces the form with thanks; any other answer shows an error above the form, which
 * keeps the draft for another attempt.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';
import { LeaveQuestion } from '@/_shared/blocks/draft-page/useLeaveQuestion';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { demoSlice } from '@/appliances/state/demoSlice';
import { button, pageTexts } from '../../components/pageTexts';
import { ReportEnrollment } from '../../model/enrollmentEnums';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../../state/enrollmentSlice';
import { OTHER_ISSUE, reportEnrollmentIssues } from '../model/reportEnrollmentIssues';
import { reportOf } from './reportOf';

const TEXT_LENGTH = 1000;

export function ReportEnrollmentIssueFormScreen() {
  const dispatch = useAppDispatch();
  // Gives `send` the state at the moment of the press, without drawing the form again on each
  // change of the store.
  const store = useStore<AppState>();
  const { macAddress } = useKuvRoute<'ReportEnrollmentIssueForm'>().params;
  const isLoading = useAppSelector(selectors.getSendReportEnrollmentLoader);
  const answer = useAppSelector(selectors.getSendReportEnrollmentSent);
  // Only the first render decides this: '1' with an address, '2' without.
  const [issue, setIssue] = useState<string>(macAddress ? '1' : '2');
  const [text, setText] = useState('');
  // Set by the first press and never taken back. It lets answers through and allows the message
  // about missing text, so an untouched form shows neither.
  const [hasTried, setHasTried] = useState(false);
  // The store may still have the answer to an earlier report.
  const result = hasTried ? answer : undefined;
  // What has failed is attached, so only something else needs words.
  const isTextMissing = issue === OTHER_ISSUE && !text.trim();

  // The old answer must be cleared before anything else. Otherwise an earlier `SENT` would become
  // visible through `hasTried`, and the form would give thanks for a report that was never sent.
  // Clearing it even when the text is missing also removes an earlier error. For example,
  // `OTHER_ISSUE` with two spaces is trimmed to nothing, so the press ends here and the field
  // shows its message.
  function send() {
    setHasTried(true);
    dispatch(actions.setSendReportEnrollmentSent(undefined));
    if (isTextMissing) return;
    const state = store.getState();
    // In demo mode a toast takes the place of the request, so no answer follows and the form stays
    // open.
    if (demoSlice.selectors.getIsDemoMode(state)) return dispatch(demoSlice.actions.setShowToast(true));
    return dispatch(actions.sendReportEnrollment({ issue, text: text.trim(), ...reportOf(state, macAddress) }));
  }

  const title = translate('ENROLLMENT_HELP.REPORT.TITLE');
  // This page has no `LeaveQuestion`, so the text still held in the state doesn't hinder leaving
  // after success.
  if (result === ReportEnrollment.SENT) {
    const thanks = { illustrationName: 'SUCCESS', ...pageTexts('ENROLLMENT_HELP.REPORT.SENT') } as const;
    const done = button('GLOBALS.GENERAL.DONE', NavigationService.goBack);
    return <PageFrame title={title} status="empty" emptyState={{ ...thanks, button: done }} />;
  }
  return (
    <PageFrame
      title={title}
      subtitle={translate('ENROLLMENT_HELP.REPORT.ATTACHED')}
      buttons={{ buttonPrimary: { ...button('ENROLLMENT_HELP.REPORT.SEND', send), isLoading } }}
    >
      {result && (
        <InfoBox.Standalone
          type="error"
          {...pageTexts(
            result === ReportEnrollment.ERROR
              ? 'ENROLLMENT_HELP.REPORT.NOT_SENT'
              : 'ENROLLMENT_HELP.REPORT.UNCONFIRMED',
          )}
        />
      )}
      <List.Item>
        {reportEnrollmentIssues.map(({ id, label }) => (
          <Item.Select key={id} title={translate(label)} isSelected={id === issue} onPress={() => setIssue(id)} />
        ))}
      </List.Item>
      <TextField
        label={translate(issue === OTHER_ISSUE ? 'ENROLLMENT_HELP.REPORT.TEXT' : 'ENROLLMENT_HELP.REPORT.MORE')}
        value={text}
        onChange={setText}
        maxLength={TEXT_LENGTH}
        multiline
        numberOfLines={4}
        helperText={translate('ENROLLMENT_HELP.REPORT.NO_PASSWORDS')}
        errorMessage={hasTried && isTextMissing ? translate('ENROLLMENT_HELP.REPORT.TEXT_MISSING') : undefined}
        testID="report-text"
      />
      <LeaveQuestion isChanged={!!text.trim()} />
    </PageFrame>
  );
}
