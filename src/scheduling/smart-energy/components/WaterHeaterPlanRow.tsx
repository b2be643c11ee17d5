/*
 * Draws one navigation row whose text and target both depend on whether useSmartGridOptions finds
 * a plan. With a plan, the row sums it up and opens EnergyOptimizedSchedule for editing; without
 * one, it invites the user to make a plan and opens StandardSmartPrograms.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import type { SmartGridOptions } from '@/services/configuration/model/Configuration';
import { getSmartGridScheduleData } from '../../model/scheduleRows';
import { useSmartGridOptions } from '../useSmartGridOptions';

/**
 * Joins the program's name and the start times with a dot. The empty default keeps translate from
 * getting undefined when a plan has no program.
 */
function planText({ programName = '', startAfter, startBefore, scheduledCommand }: SmartGridOptions) {
  // A plan without a scheduled command leaves these three undefined instead of throwing.
  const { frequency, days, dateISOstart } = scheduledCommand ?? {};
  // Gathers fields from two levels of the plan into the one flat object that
  // getSmartGridScheduleData takes.
  const times = { startAfter, startBefore, frequency, days, dateISOstart, isEnabledEcoScheduleCommand: true };
  return `${translate(programName)} · ${getSmartGridScheduleData(times).correctTime}`;
}

/** On a water heater's dashboard: its energy plan, or the way to one. Nothing without a provider. */
export function WaterHeaterPlanRow({ macAddress }: { macAddress: string }) {
  const { plan, provider } = useSmartGridOptions(macAddress);
  if (!provider) return null;
  return (
    <List.Item>
      <Item.Semantic
        title={translate('AC.DASHBOARD.SMART_GRID_CARD_TITLE')}
        description={plan ? planText(plan) : translate('SMART_ENERGY.PLAN.NEW_DESCRIPTION')}
        leadingIcon={{ iconMonochromeName: 'icon.cross.eco' }}
        interactionType="navigation"
        onPress={() =>
          plan
            ? NavigationService.navigate(Screen.EnergyOptimizedSchedule, { isEdit: true })
            : NavigationService.navigate(Screen.StandardSmartPrograms, {})
        }
        testID="water-heater-plan"
      />
    </List.Item>
  );
}
