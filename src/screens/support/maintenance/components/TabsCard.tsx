import { useEffect, useEffectEvent, useState } from 'react';
import { Button } from '@/_shared/design-system/components/button/Button';
import { personalValue } from '@/account/session/personalStorage';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { translate } from '@/app/core/translate';
import { activeApplianceMaintenance } from '@/appliances/maintenance/state/activeApplianceMaintenance';
import { maintenanceSlice } from '@/appliances/maintenance/state/maintenanceSlice';
import { CareTabs } from '@/generated/icons/care';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { Counter } from './Counter';
import { IconTitleWithContent } from './IconTitleWithContent';
import { SectionCard } from './SectionCard';

const { MAINTENANCE_MODAL_FIRST_TIME } = NotificationIds.WASH_ID;

const isNoticeSeen = personalValue<boolean>('maintenance.tabsNoticeSeen');
const log = (error: unknown) => logger.warn('[maintenance] the storage failed', error);

/** Explains the tab counter at each visit, until the person chooses "Don't show this again". */
function useTabsNotice() {
  const { immersivePopup, isAlreadyPushed } = useNotification();

  const show = useEffectEvent(() => {
    if (isAlreadyPushed(MAINTENANCE_MODAL_FIRST_TIME)) return;
    immersivePopup(MAINTENANCE_MODAL_FIRST_TIME, {
      title: translate('WASHING_CMD&CTRL.MAINTENANCE_TABS_COUNTER.MODAL_FIRST_TIME_TITLE'),
      description: translate('WASHING_CMD&CTRL.MAINTENANCE_TABS_COUNTER.MODAL_FIRST_TIME_SUBTITLE'),
      primaryButtonText: translate('GLOBALS.GENERAL.GOT_IT_2'),
      isCloseButtonVisible: true,
      hasCheckboxButton: true,
      checkBoxValue: true,
      onPressPrimaryButton: (isChecked) => void isNoticeSeen.set(isChecked).catch(log),
    });
  });

  useEffect(() => {
    let left = false;
    isNoticeSeen.get().then((isSeen) => isSeen || left || show(), log);
    return () => {
      left = true;
    };
  }, []);
}

const MOST_TABS = 999;
const PACK_SIZES = [20, 40, 60, 80, 100];

/** The stock of dishwasher tabs, from which the cloud takes one with each wash. */
export function TabsCard() {
  const dispatch = useAppDispatch();
  const { tabs, isSavingTabs } = useAppSelector(activeApplianceMaintenance) ?? {};
  const [draft, setDraft] = useState<{ count?: number }>();
  useTabsNotice();
  // Drops the local value once the cloud has the same one.
  if (draft?.count !== undefined && draft.count === tabs) setDraft(undefined);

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
