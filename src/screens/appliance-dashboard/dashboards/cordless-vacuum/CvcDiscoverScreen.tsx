/*
 * Lists the tips for a cordless vacuum, with the troubleshooting categories in a section of their
 * own. While the page is focused it may also offer the longer warranty, if the appliance has no
 * purchase date and a reminder is due.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { noHints } from '@/screens/content/hints/components/noHints';
import { hintsTipsSlice } from '@/screens/content/hints/state/hintsTipsSlice';
import { useHintCategories } from '@/screens/content/hints/useHints';
import { CategoryCards } from '../../contents-only/components/CategoryCards';
import { useWarrantyOffer } from '../../contents-only/warranty/useWarrantyOffer';
import { isWarrantyReminderDue } from '../../contents-only/warranty/warrantyReminder';

function useWarrantyReminder() {
  // An effect event calls the latest offer without being a dependency, so a new offer function
  // doesn't run the check again.
  const offer = useEffectEvent(useWarrantyOffer());
  const lacksDate = !useApplianceRecord()?.purchaseDate;
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || !lacksDate) return;
    // The check is asynchronous. If the page loses focus or a date arrives meanwhile, the cleanup
    // sets this and the late result opens nothing.
    let left = false;
    void isWarrantyReminderDue().then((isDue) => isDue && !left && offer());
    return () => {
      left = true;
    };
  }, [isFocused, lacksDate]);
}

/** All tips for a cordless vacuum, and a link to the troubleshooting. */
export function CvcDiscoverScreen() {
  const { categories, status, reload } = useHintCategories();
  const troubles = useAppSelector(hintsTipsSlice.selectors.troubleshootingCategoryList);
  useWarrantyReminder();
  // The page is only empty if there are no troubles either. A category in both lists is shown
  // once, under troubleshooting, as its `code` is filtered out above.
  return (
    <PageFrame
      title={translate('CVC.DASHBOARD.HINTS_AND_TIPS')}
      status={status === 'empty' && troubles.length > 0 ? undefined : status}
      onRetry={reload}
      emptyState={noHints()}
    >
      <CategoryCards categories={categories.filter(({ code }) => !troubles.some((known) => known.code === code))} />
      {troubles.length > 0 && (
        <PageSection title={translate('GLOBALS.GENERAL.TROUBLESHOOTING')}>
          <CategoryCards categories={troubles} />
        </PageSection>
      )}
    </PageFrame>
  );
}
