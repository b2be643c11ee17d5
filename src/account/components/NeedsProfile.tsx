/*
 * Holds a form back until the application profile is in the store. Until then it shows an account
 * page with a spinner or, after a failure, a notice and a button for another try. The request goes
 * out as an action, and its outcome comes back through the two selectors.
 */
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { authSlice } from '../state/authSlice';
import { AccountPage } from './AccountPage';
import { Notice } from './Notice';

interface NeedsProfileProps {
  title: string;
  backTestID?: string;
  children: ReactNode;
}

/** Loads the countries and policies for a form, and then renders the form. */
export function NeedsProfile({ title, backTestID, children }: NeedsProfileProps) {
  const dispatch = useAppDispatch();
  const color = useDesignSystem().semanticTkn.colors.kuv_sem_color_accent_primary;
  const profile = useAppSelector(authSlice.selectors.getApplicationProfile);
  const error = useAppSelector(authSlice.selectors.getApplicationProfileError);
  // The old error has to go first: while it is set, the page shows the notice instead of the
  // spinner.
  const load = () => {
    dispatch(authSlice.actions.retrieveApplicationProfileError(null));
    dispatch(authSlice.actions.retrieveApplicationProfile());
  };
  // Reads the current profile without making it a dependency, so the effect runs on mount and not
  // on each change. A profile that is already there isn't requested again.
  const loadAtFirst = useEffectEvent(() => {
    if (!profile) load();
  });
  useEffect(() => loadAtFirst(), []);

  // Checked before the error, so a failure can't take away a form whose profile is there.
  if (profile) return children;
  return (
    <AccountPage title={title} backTestID={backTestID}>
      {error ? (
        <>
          <Notice text={translate('CIAM.REGISTRATION.PROFILE_FAILED')} />
          <ActionButton label={translate('GLOBALS.GENERAL.TRY_AGAIN')} onPress={load} isFullWidth />
        </>
      ) : (
        <Spinner color={color} />
      )}
    </AccountPage>
  );
}
