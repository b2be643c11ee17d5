/*
 * Collects the details of an installer and the person's consent, and sends both as one change.
 * Problems are worked out from the form on every render but stay hidden until the first attempt to
 * send, so nobody is corrected while still typing. The change hook then drives the page: it keeps
 * the button busy, tells of a failure and closes the page. Leaving asks a question just while
 * something has been typed and is neither being saved nor saved.
 */
import { useState } from 'react';
import { useChange } from '@/_shared/blocks/change/useChange';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { LeaveQuestion } from '@/_shared/blocks/draft-page/useLeaveQuestion';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Checkbox } from '@/_shared/design-system/components/input/Checkbox';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useFieldOrder } from '@/account/sign-in/useFieldOrder';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { emptyForm, problemsOf, profileOf } from './model/installerFormHelpers';
import { installersSlice } from './state/installersSlice';
import { usePrivacyPolicy } from './usePrivacyPolicy';

/**
 * The name of a field ties everything together: it is the key in the form and in the problems, the
 * test id and the place in the field order. "as const" keeps the names literal, so that form[name]
 * can be checked by type.
 */
const fields = [
  { name: 'fullName', label: 'REMOTE_MONITORING.FORM.NAME', keyboard: { autoCapitalize: 'words' } },
  { name: 'company', label: 'REMOTE_MONITORING.FORM.COMPANY', keyboard: { autoCapitalize: 'words' } },
  { name: 'phoneNumber', label: 'REMOTE_MONITORING.FORM.PHONE', keyboard: { keyboardType: 'phone-pad' } },
  {
    name: 'email',
    label: 'REMOTE_MONITORING.FORM.EMAIL',
    keyboard: { keyboardType: 'email-address', autoCapitalize: 'none' },
  },
] as const;
const fieldNames = fields.map(({ name }) => name);

export function AddInstallerScreen() {
  const { toastMessageV2 } = useNotification();
  const policy = usePrivacyPolicy();
  const closePage = useClosePage();
  const { submit, isSaving, isSaved, hasFailed, outcome } = useChange({
    textIfLeft: 'REMOTE_MONITORING.FORM.FAILED',
    isOnlyShownInDemo: true,
  });
  // Separates one failure from the others: if the change failed and this is set, the page says
  // that the installer is known already instead of showing the general note.
  const isKnown = useAppSelector(installersSlice.selectors.isKnown);
  const [form, setForm] = useState(emptyForm);
  // Kept apart from the form, so ticking the box alone does not count as a change when the person
  // leaves.
  const [hasAgreed, setHasAgreed] = useState(false);
  const [showsProblems, setShowsProblems] = useState(false);
  const problems = problemsOf(form);

  // Ends without sending if a field has a problem or the consent is missing; the messages switched
  // on first then show what to correct.
  function send() {
    setShowsProblems(true);
    if (Object.keys(problems).length > 0 || !hasAgreed) return;
    const profile = profileOf(form);
    // Prepared before sending, so the message names the installer as sent, whatever becomes of the
    // form while the request runs.
    const text = translate('REMOTE_MONITORING.FORM.ADDED', { name: profile.fullName });
    // The outcome is reported later through the last callback, and the message appears just for a
    // success. The value returned right away only tells whether the change was sent at all.
    const isSent = submit(installersSlice.actions.addInstaller(profile), closePage, (isAdded) => {
      if (isAdded) toastMessageV2(NotificationIds.GENERAL_ID.INSTALLER_OUTCOME, { text });
    });
    // The policy is accepted as soon as the request is sent, without waiting for its outcome. If
    // submit does not send, the acceptance is not recorded either.
    if (isSent) policy.accept();
  }

  // Takes the names in the order in which the fields are drawn, as both come from the same array;
  // moving an entry there moves it in both.
  const inOrder = useFieldOrder(fieldNames, send);

  return (
    <PageFrame
      title={translate('REMOTE_MONITORING.ADD')}
      subtitle={translate('REMOTE_MONITORING.FORM.DESCRIPTION')}
      buttons={{
        buttonPrimary: {
          label: translate('REMOTE_MONITORING.ADD'),
          isLoading: isSaving,
          onPress: send,
          testID: 'save',
        },
      }}
    >
      {hasFailed && isKnown ? (
        <InfoBox.Standalone type="error" description={translate('REMOTE_MONITORING.FORM.KNOWN')} />
      ) : (
        <NotSavedNote outcome={outcome} />
      )}
      <Box gap={16}>
        {fields.map(({ name, label, keyboard }) => (
          <TextField
            key={name}
            {...keyboard}
            label={translate(label)}
            value={form[name]}
            maxLength={80}
            autoCorrect={false}
            errorMessage={showsProblems && problems[name] ? translate(problems[name]) : undefined}
            onChange={(text) => setForm({ ...form, [name]: text })}
            trailing={
              name === 'email' && (
                <Box paddingHorizontal={12}>
                  <IconMonochrome name="icon.cross.mail" size="sm" />
                </Box>
              )
            }
            testID={name}
            {...inOrder(name)}
          />
        ))}
      </Box>
      <Box alignItems="flex-start">
        <Checkbox
          label={translate('REMOTE_MONITORING.FORM.CONSENT')}
          isSelected={hasAgreed}
          onPress={setHasAgreed}
          errorMessage={showsProblems && !hasAgreed ? translate('REMOTE_MONITORING.FORM.NO_CONSENT') : undefined}
        />
        {policy.link}
      </Box>
      <LeaveQuestion isChanged={!isSaving && !isSaved && Object.values(form).some(Boolean)} />
    </PageFrame>
  );
}
