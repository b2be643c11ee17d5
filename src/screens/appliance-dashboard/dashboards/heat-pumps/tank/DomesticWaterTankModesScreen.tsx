/*
 * Gathers the hot water settings on one page: the target temperature, the water options, and a
 * list of plans that each open another screen. The plans' on/off labels come from what the
 * appliance reports, and nothing is switched in the list itself. Eco and holiday open through
 * `openZoneProgram`, whereas the schedule and sterilization have screens that are navigated to
 * directly.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useHolidayMode } from '../settings/useReported';
import { openZoneProgram } from './openTankModes';
import { TargetTemperature } from './TargetTemperature';
import { WaterOptions } from './WaterOptions';

interface PlanProps {
  /**
   * A translation key, not a finished text: `Plan` translates it.
   */
  title: string;
  icon: AnyIcon;
  /** Undefined for entries without an on/off state. */
  isOn?: boolean;
  onPress: () => void;
}

/**
 * Only an undefined `isOn` hides the label; false shows the text for off. The schedule entry
 * passes nothing and so has no label.
 */
const Plan = ({ title, icon, isOn, onPress }: PlanProps) => (
  <Item.Semantic
    title={translate(title)}
    leadingIcon={{ iconMonochromeName: icon }}
    interactionType="navigation"
    feedback={isOn === undefined ? undefined : { label: translate(`GLOBALS.GENERAL.${isOn ? 'ON' : 'OFF'}`) }}
    onPress={onPress}
  />
);

/** All settings for hot water. */
export function DomesticWaterTankModesScreen() {
  // Parameters are compared as strings. A value that hasn't been reported isn't '1', so it counts
  // as off.
  const isEcoOn = useParameter('ecoMode') === '1';
  // Read from the reported holiday settings and not from the modes in force, so this label can
  // differ from whether a holiday is ongoing.
  const isHolidayOn = useHolidayMode().holidayMode === '1';
  const sterilizes = useParameter('sterilizationMode') === '1';
  return (
    <PageFrame title={translate('ATW.DHW_DETAIL.OPTIONS.TITLE')}>
      <TargetTemperature />
      <WaterOptions />
      <PageSection title={translate('ATW.DHW_DETAIL.OPTIONS.PLANS')}>
        <List.Item>
          <Plan
            title="ATW.WT.DASHBOARD.TEMPERATURE_SCHEDULING_TITLE"
            icon="icon.cross.schedule"
            onPress={() => NavigationService.navigate(Screen.DHWSchedule)}
          />
          <Plan
            title="ATW.DHW_DETAIL.OPTIONS.STERILIZATION"
            icon="icon.cross.temperature"
            isOn={sterilizes}
            onPress={() => NavigationService.navigate(Screen.SterilizeDHW)}
          />
          <Plan title="ATW.ECO_MODE.NAME" icon="icon.cross.eco" isOn={isEcoOn} onPress={() => openZoneProgram('eco')} />
          <Plan
            title="ATW.HOLIDAY_MODE.NAME"
            icon="icon.cross.sun"
            isOn={isHolidayOn}
            onPress={() => openZoneProgram('holiday')}
          />
        </List.Item>
      </PageSection>
    </PageFrame>
  );
}
