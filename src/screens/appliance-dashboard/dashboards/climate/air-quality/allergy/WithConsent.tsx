/*
 * Guards the allergy pages: the children are rendered only if consent is stored. Otherwise it
 * shows the state of reading the agreement or, once there's none to report, a page that asks for
 * consent.
 */
import type { ReactNode } from 'react';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { airPurifierSlice } from '../../air-purifier/state/airPurifierSlice';
import { useReading } from '../../air-purifier/useReading';

const { actions, selectors } = airPurifierSlice;

/** A link can open this page without the dashboard's question, so it asks for consent to store health data itself. */
export function WithConsent({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  // Undefined as long as no agreement is in the store, which counts as no consent.
  const hasConsent = useAppSelector((state) => selectors.getAgreement(state)?.Special_consent_1__pc);
  const { status, onRetry } = useReading('agreement');
  // Checked before `status`, so reading the agreement again doesn't unmount the children and lose
  // their answers.
  if (hasConsent) return children;
  // Without this, people whose agreement is still loading would be asked again.
  if (status) return <PageFrame title={translate('CLIMATE_MENU.ALLERGIES')} status={status} onRetry={onRetry} />;

  function ask() {
    showDashboard();
    dispatch(actions.setPrivacyAgree({ firstTime: true, confirmed: false }));
  }
  return (
    <PageFrame
      title={translate('CLIMATE_MENU.ALLERGIES')}
      status="empty"
      emptyState={{
        illustrationName: 'PASSWORD',
        title: translate('AP.PRIVACY_POPUP.TITLE'),
        description: translate('AP.PRIVACY_POPUP.DESCRIPTION'),
        button: { label: translate('GLOBALS.GENERAL.CONTINUE'), onPress: ask },
      }}
    />
  );
}
