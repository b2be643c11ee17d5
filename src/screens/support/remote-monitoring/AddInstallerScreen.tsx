import { useEffect, useEffectEvent, useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Checkbox } from '@/_shared/design-system/components/input/Checkbox';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { demoSlice } from '@/appliances/state/demoSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { emptyForm, problemsOf, profileOf } from './model/installerFormHelpers';
import { installersSlice } from './state/installersSlice';
import { usePrivacyPolicy } from './usePrivacyPolicy';

const { addInstaller, setAdding } = installersSlice.actions;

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

const refusals = { known: 'REMOTE_MONITORING.FORM.KNOWN', failed: 'REMOTE_MONITORING.FORM.FAILED' };

export function AddInstallerScreen() {
  const dispatch = useAppDispatch();
  const { toastMessageV2 } = useNotification();
  const policy = usePrivacyPolicy();
  const adding = useAppSelector(installersSlice.selectors.getAdding);
  const isDemo = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const [form, setForm] = useState(emptyForm);
  const [hasAgreed, setHasAgreed] = useState(false);
  const [showsProblems, setShowsProblems] = useState(false);
  const problems = problemsOf(form);

  // The status in the store may be from an earlier visit, so it's ignored until this form has been sent.
  const [hasSent, setHasSent] = useState(false);
  const outcome = hasSent && adding !== 'sending' ? adding : undefined;
  const tell = useEffectEvent((told: NonNullable<typeof outcome>) => {
    const text = translate(told === 'added' ? 'REMOTE_MONITORING.FORM.ADDED' : refusals[told], {
      name: profileOf(form).fullName,
    });
    toastMessageV2(NotificationIds.GENERAL_ID.INSTALLER_OUTCOME, { text });
    dispatch(setAdding(undefined));
    if (told === 'added') NavigationService.goBack();
  });
  useEffect(() => outcome && tell(outcome), [outcome]);

  function send() {
    setShowsProblems(true);
    if (Object.keys(problems).length > 0 || !hasAgreed) return;
    if (isDemo) return void dispatch(demoSlice.actions.setShowToast(true));
    policy.accept();
    dispatch(addInstaller(profileOf(form)));
    setHasSent(true);
  }

  return (
    <PageFrame
      title={translate('REMOTE_MONITORING.ADD')}
      subtitle={translate('REMOTE_MONITORING.FORM.DESCRIPTION')}
      buttons={{
        buttonPrimary: {
          label: translate('REMOTE_MONITORING.ADD'),
          isLoading: adding === 'sending',
          onPress: send,
          testID: 'save',
        },
      }}
    >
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
    </PageFrame>
  );
}
