/*
 * Draws the last rows of the laundry dashboard and decides whether the maintenance row warns. The
 * counters come from the store for the active appliance, and those that belong to the other unit
 * of a laundry centre are dropped before they are judged. The tank row depends on the dosing and
 * subscription hooks, while the remaining rows only lead to other screens.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { rowTo } from '@/app/frame/navigation/rowTo';
import { needsCare } from '@/appliances/maintenance/model/ApplianceMaintenance';
import { activeApplianceMaintenance } from '@/appliances/maintenance/state/activeApplianceMaintenance';
import { useTankSubscription } from '../../laundry-features/tank-pass/useTankSubscription';
import { useDosivant } from '../hooks/useDosivant';
import { openTankPass } from '../openTankPass';
import type { DashboardFacts } from '../state/dashboardFacts';
import { EnergyPlan } from './EnergyPlan';

/** By the unit of a laundry centre: the counters of the other one, which has a maintenance page of its own. */
const countersElsewhere = { WM: ['lintFilter'], TD: ['drumCleaning', 'filterCleaning', 'drawerCleaning'] };

/**
 * Drops the other unit's counters before asking whether care is needed. With unit WM, a due
 * lintFilter is removed and doesn't count; with TD it stays and does. A counter in neither list,
 * such as hoseCleaning, counts for both units, and without a unit nothing is dropped. Missing
 * maintenance data counts as no counters.
 */
function getNeedsCare(state: AppState, unit: DashboardFacts['unit']) {
  const counters = Object.entries(activeApplianceMaintenance(state) ?? {});
  return needsCare(Object.fromEntries(counters.filter(([name]) => !unit || !countersElsewhere[unit].includes(name))));
}

/** The bottom of the dashboard: energy plan, tanks, maintenance and the appliance's details. */
export function FurtherRows({ facts }: { facts: DashboardFacts }) {
  // A required check-up turns the warning on by itself, whatever the counters say.
  const isCareDue = useAppSelector((state) => getNeedsCare(state, facts.unit)) || facts.isCheckUpRequired;
  const { isVeskoDosivant, hasEmptyTanks, emptyTanks } = useDosivant();
  const { subscription } = useTankSubscription();
  const dispatch = useAppDispatch();
  return (
    <>
      <EnergyPlan facts={facts} />
      <List.Item>
        <Item.Semantic
          isVisible={isVeskoDosivant}
          title={translate('LAUNDRY_MENU.TANK_PASS')}
          description={hasEmptyTanks ? translate('LAUNDRY.EMPTY_TANKS', { tanks: emptyTanks.join(', ') }) : undefined}
          leadingIcon={{ iconMonochromeName: 'icon.wash.special-detergent' }}
          feedback={subscription?.isSuspended ? { label: translate('TANK_PASS.STATE.SUSPENDED') } : undefined}
          interactionType="navigation"
          onPress={() => void dispatch(openTankPass())}
        />
        <Item.Semantic
          {...rowTo('LAUNDRY.MAINTENANCE', isCareDue ? 'icon.cross.danger' : 'icon.cross.settings', Screen.Maintenance)}
          feedback={isCareDue ? { label: translate('LAUNDRY.CARE_DUE') } : undefined}
          testID="upkeep"
        />
        <Item.Semantic
          {...rowTo('APPLIANCE_DASHBOARD.ABOUT', 'icon.cross.info', Screen.ApplianceInfo)}
          testID="about"
        />
      </List.Item>
    </>
  );
}
