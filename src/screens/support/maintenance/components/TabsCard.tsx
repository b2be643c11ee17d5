/*
 * Shows the stock of tabs and lets the person correct it. An edit lives in a local draft until the
 * button sends it with sendTabs. The stored count and the saving flag come back through the
 * maintenance state of the active appliance, and the draft goes once both counts agree.
 */
import { useState } from 'react';
import { Button } from '@/_shared/design-system/components/button/Button';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { activeApplianceMaintenance } from '@/appliances/maintenance/state/activeApplianceMaintenance';
import { maintenanceSlice } from '@/appliances/maintenance/state/maintenanceSlice';
import { CareTabs } from '@/generated/icons/care';
import { Counter } from './Counter';
import { IconTitleWithContent } from './IconTitleWithContent';
import { SectionCard } from './SectionCard';
import { useTabsNotice } from './useTabsNotice';

const MOST_TABS = 999;
const PACK_SIZES = [20, 40, 60, 80, 100];

/** The stock of dishwasher tabs, from which the cloud takes one with each wash. */
export function TabsCard() {
  const dispatch = useAppDispatch();
  const { tabs, isSavingTabs } = useAppSelector(activeApplianceMaintenance) ?? {};
  // Undefined means there is no edit, and the stored count shows. An object without a count means
  // the field was emptied, which has to show as empty and not jump back to the stored count.
  const [draft, setDraft] = useState<{ count?: number }>();
  useTabsNotice();
  // Drops the local value once the cloud has the same one.
  if (draft?.count !== undefined && draft.count === tabs) setDraft(undefined);

  // With 23 stored, a draft of 40 shows 40 and the save button. When 40 is stored, the draft and
  // the button go. A failed save leaves 23 in the store, so the draft stays for another try.
  const typed = draft?.count;
  return (
    <SectionCard testID="tabs">
      <IconTitleWithContent svgName={<CareTabs />} title={translate('MAINTENANCE.TABS.TITLE')}>
        <Counter
          header={translate('MAINTENANCE.TABS.HOW')}
          label={translate('MAINTENANCE.TABS.LABEL')}
          value={draft ? typed : tabs}
          max={MOST_TABS}
          quickHeader={translate('MAINTENANCE.TABS.PACKS')}
          quickValues={PACK_SIZES}
          onChange={(count) => setDraft({ count })}
        />
      </IconTitleWithContent>
      {typed !== undefined && (
        <Button.Action
          isFullWidth
          label={translate('MAINTENANCE.TABS.SAVE')}
          isLoading={isSavingTabs}
          onPress={() => dispatch(maintenanceSlice.actions.sendTabs(typed))}
        />
      )}
    </SectionCard>
  );
}
