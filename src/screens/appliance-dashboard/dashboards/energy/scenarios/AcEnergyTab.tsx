/*
 * Shows up to three blocks: the provider's energy plan, the inverter's scenario and the tips for
 * solar customers. The scenario block depends on useScenario, which finds the inverter and
 * requests the rule. Without an inverter the block is left out. With one, a stored rule that has a
 * command becomes a ScenarioCard, and otherwise a row offers to create one. Both lead to the same
 * details screen.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { EnergyPlanSection } from '@/scheduling/smart-energy/components/EnergyPlanSection';
import { HolidayNote } from '@/scheduling/smart-energy/components/HolidayNote';
import { configSlice } from '@/services/configuration/state/configSlice';
import { AcTips } from '../../climate/air-conditioner/components/AcTips';
import { AcTutorialsType } from '../../climate/tutorials/AcTutorialsType';
import { ruleText } from '../model/ruleText';
import { getAcBadge } from '../model/scenarioBadges';
import { ScenarioCard } from './ScenarioCard';
import { useScenario } from './useScenario';

/**
 * Serves the card and the empty row alike, since the details screen builds its form from the
 * stored scenario if there is one and can also start without it.
 */
const edit = () => NavigationService.navigate('AcScenarioCycleDetails');

/** The energy provider's plan and the inverter's scenario for the active air conditioner. */
export function AcEnergyTab() {
  // Only needed for the holiday note, which is left out as long as there is no record.
  const unit = useApplianceRecord();
  const { inverterMacAddress, scenario } = useScenario(useMacAddress());
  // The selector returns a boolean, so a new count only causes a render when it changes between
  // none and some. A missing record and a count of 0 both give false.
  const hasProvider = useAppSelector((state) => !!configSlice.selectors.getSmartSolar(state)?.count);
  return (
    <>
      {unit && <HolidayNote {...unit} />}
      <EnergyPlanSection />
      {!!inverterMacAddress && (
        <PageSection title={translate('IN.NAME')}>
          {scenario?.command ? (
            <ScenarioCard
              heading={translate('SMART_ENERGY.SCENARIO.TITLE')}
              card={{
                key: scenario.PK,
                badge: [getAcBadge(scenario.runningScenario)],
                applianceIcon: 'IconApplianceAc',
                description: ruleText(scenario),
                navigationHandler: edit,
              }}
            />
          ) : (
            <List.Item>
              <Item.Semantic
                title={translate('SMART_ENERGY.SCENARIO.TITLE')}
                description={translate('SMART_ENERGY.SCENARIO.WITH_SURPLUS')}
                leadingIcon={{ iconMonochromeName: 'icon.cross.sun' }}
                interactionType="navigation"
                onPress={edit}
                testID="add-scenario"
              />
            </List.Item>
          )}
        </PageSection>
      )}
      {hasProvider && <AcTips type={AcTutorialsType.SMART_SOLAR} />}
    </>
  );
}
