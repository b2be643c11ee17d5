/*
 * Provides the link to the privacy policy and the function that records its acceptance, both from
 * the remote monitoring configuration.
 */
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { authSlice } from '@/account/state/authSlice';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { openAddress } from '@/app/core/openAddress';
import { translate } from '@/app/core/translate';
import { configSlice } from '@/services/configuration/state/configSlice';

/** The terms of remote monitoring, which the person accepts by letting an installer in. */
export function usePrivacyPolicy() {
  const dispatch = useAppDispatch();
  // Both values are undefined until that configuration is loaded.
  const { privacyPolicyVersion, privacyPolicyUrl } =
    useAppSelector(configSlice.selectors.getRemoteMonitoringConfig) ?? {};
  // Without an address the link is false, which React renders as nothing.
  return {
    link: !!privacyPolicyUrl && (
      <LinkButton
        label={translate('REMOTE_MONITORING.PRIVACY_POLICY')}
        onPress={() => void openAddress(privacyPolicyUrl)}
      />
    ),
    // Records the version known at the latest render.
    accept: () => dispatch(authSlice.actions.setUserInfoRemoteMonitoring({ privacyPolicyVersion })),
  };
}
