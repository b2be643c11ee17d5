/*
 * Builds the dashboard's box of energy-saving links: holiday mode, door openings and tips. Every
 * entry carries its own condition, the entries that fail it are filtered out, and the box
 * disappears if none is left or the appliance lacks the whole section. Holiday mode opens a drawer
 * on the spot, while the other two entries record the tap and navigate to a screen.
 */
import { useState } from 'react';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixPanelAccessFromTypes, MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { useApplianceSection } from '@/appliances/hooks/useApplianceSection';
import { ModeHoliday } from '@/generated/icons/refrigerator';
import { BarChartIcon, PiggyBank } from '@/generated/icons/statistics';
import { ListBox, type ListBoxItemProps } from '../dashboard/ListBox';
import { ECO_ITEM } from '../model/ECO_ITEM';
import { modesOfZone } from '../model/zoneModes';
import { useRefrigeratorStatus } from '../zones/useRefrigeratorStatus';
import type { DrawerEcoBoxProps } from './DrawerEcoBox';

/**
 * The drawer's code is imported only when it is first rendered, which EcoBox puts off until the
 * holiday entry is pressed.
 */
const Drawer = lazyPart<DrawerEcoBoxProps>('DrawerEcoBox', async () => (await import('./DrawerEcoBox')).DrawerEcoBox);

/**
 * Returns a handler instead of acting itself, so calling it while the entries are built neither
 * records nor navigates.
 */
const opens = (route: 'RefStatistics' | 'HintTipsShared', ctaType: string) => () => {
  mixpanelCtaInteraction({ ctaType, accessFrom: MixPanelAccessFromTypes.ECO_BOX_DASHBOARD });
  NavigationService.navigate(route);
};

/** Links to the ways of saving energy with the active refrigerator or freezer. */
export function EcoBox() {
  const status = useRefrigeratorStatus();
  const { search } = useApplianceSection();
  // Undefined means never opened, and the drawer isn't mounted at all. After the first press it is
  // true or false, so a closed drawer stays mounted and is only hidden.
  const [isVisible, setIsVisible] = useState<boolean>();
  // The fridge's modes come first, so its holiday mode is taken if the upper zone has one too.
  // Without either, the entry is disabled and no drawer is rendered.
  const holiday = [...modesOfZone(status, 'fridge'), ...modesOfZone(status, 'upper')].find(
    ({ commandType }) => commandType === 'HOLIDAY',
  );

  const entries: (ListBoxItemProps & { enabled: boolean })[] = [
    {
      id: ECO_ITEM.HOLIDAY_MODE,
      enabled: holiday !== undefined,
      label: translate('REF.HEADER_BOX.HOLIDAY'),
      icon: ModeHoliday,
      onPress: () => setIsVisible(true),
    },
    {
      id: ECO_ITEM.DOOR_OPENINGS,
      // Without a connection the openings aren't counted.
      enabled: !!search('ENERGY_AND_SUSTAINABILITY_DOOR_OPENINGS') && !status.isContentsOnlyRef,
      label: translate('REF.HEADER_BOX.DOOR'),
      icon: BarChartIcon,
      onPress: opens(Screen.RefStatistics, MixpanelCtaTypes.ACCESS_STATISTICS),
    },
    {
      id: ECO_ITEM.TIPS_HINTS,
      enabled: !!search('ENERGY_AND_SUSTAINABILITY_TIPS_HINTS'),
      label: translate('REF.DASHBOARD_MENU.TIPS_AND_HINTS'),
      icon: 'icon.cool.inspire-me',
      onPress: opens(Screen.HintTipsShared, MixpanelCtaTypes.ACCESS_TIPS_HINTS),
    },
  ];
  // With holiday mode and tips available but no section for door openings, two of the three
  // entries remain, in the order above.
  const list = entries.filter(({ enabled }) => enabled);
  // This return has to stay below all the hooks, which React needs to run in the same order on
  // every render.
  if (!search('ENERGY_AND_SUSTAINABILITY') || list.length === 0) return null;
  return (
    <>
      <ListBox title={translate('GLOBALS.GENERAL.ECO')} icon={PiggyBank} list={list} />
      {holiday && isVisible !== undefined && (
        <Drawer holiday={holiday} isVisible={isVisible} onClose={() => setIsVisible(false)} />
      )}
    </>
  );
}
