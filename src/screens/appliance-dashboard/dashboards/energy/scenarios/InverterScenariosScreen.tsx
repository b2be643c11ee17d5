/*
 * Lists what the inverter has planned, from two sources: presets for appliances that take a
 * scenario, and rules for those that take a rule. Name maps by MAC address, derived from the
 * loaded appliances, decide which records are shown, which requests are sent and which appliances
 * can be added. Reading sends one request for the presets and one for each appliance with rules,
 * and getReading combines their results. Choosing an appliance in the drawer leads to the planning
 * screen that suits its type.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { SkeletonRow } from '@/_shared/design-system/components/layout/SkeletonRow';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { isContentsOnly } from '@/appliances/model/Appliance';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { isAC } from '@/appliances/model/ApplianceType';
import { getInverter } from '@/appliances/state/applianceFacts';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ruleText } from '../model/ruleText';
import { takesRule, takesScenario } from '../model/smartEnergyAppliances';
import { energySlice } from '../state/energySlice';
import { PresetCard } from './PresetCard';
import { ScenarioCard } from './ScenarioCard';
import { getRuleEngineCardData } from './scenarioCards';

const { actions, selectors } = energySlice;
const { navigate } = NavigationService;

/** The names of appliances of the given types, by MAC address. */
const namesOf = (takes: (type: string) => boolean) => (state: AppState) =>
  Object.fromEntries(
    Object.values(appliancesSlice.selectors.getAppliances(state))
      .filter((appliance) => takes(appliance.applianceTypeName) && !isContentsOnly(appliance))
      .map((appliance) => [appliance.macAddress, getApplianceLabel(appliance)]),
  );
/**
 * The cooling map adds nothing to the list or the choices. It only tells plan which screen an air
 * conditioner needs.
 */
const [getRuled, getWashing, getCooling] = [namesOf(takesRule), namesOf(takesScenario), namesOf(isAC)];

/** The list counts as failed if any of its requests has failed. */
function getReading(state: AppState) {
  const ofRules = selectors.getRuleReadings(state);
  // Goes by the appliances and not by the stored readings, so a failure left over from an
  // appliance that is no longer listed does not count.
  const lacksRules = Object.keys(getRuled(state)).some((macAddress) => ofRules[macAddress] === 'failed');
  return lacksRules ? 'failed' : selectors.getPresetsReading(state);
}

const skeleton = (
  <Box gap={8}>
    <SkeletonRow />
    <SkeletonRow />
  </Box>
);

/** All scenarios of the inverter: planned, running and missed. */
export function InverterScenarios() {
  const dispatch = useAppDispatch();
  // Part of the key for useKeptFresh below, which therefore changes with the focus as well as with
  // the inverter.
  const isFocused = useIsFocused();
  const inverterMacAddress = useAppSelector((state) => getInverter(state)?.macAddress);
  // The selector builds a new object on each call. Without shallowEqual each change in the store
  // would look like new names and render the page again.
  const ruled = useAppSelector(getRuled, shallowEqual);
  const washing = useAppSelector(getWashing, shallowEqual);
  const cooling = useAppSelector(getCooling, shallowEqual);
  const reading = useAppSelector(getReading);
  // Filtered outside the selector, since a new array from within it would count as a change each
  // time. A preset without a MAC address looks up '' in the names and is dropped, as is one whose
  // appliance is not listed.
  const presets = useAppSelector(selectors.getInverterPresets).filter(
    ({ command }) => washing[command?.macAddress ?? ''],
  );
  // The same rule for the rules: one without a MAC address, or for an appliance that is not in the
  // map, gets no card.
  const rules = useAppSelector(selectors.getRuleEngines).filter(({ macAddress = '' }) => ruled[macAddress]);
  const [isAdding, setIsAdding] = useState(false);

  function read() {
    // Sends nothing while the inverter is unknown. The key given to useKeptFresh changes once its
    // address is there.
    if (!inverterMacAddress) return;
    dispatch(actions.retrieveInverterPresets({ inverterMacAddress }));
    for (const applianceMacAddress of Object.keys(ruled))
      dispatch(actions.retrieveRulesEnginePresets({ inverterMacAddress, applianceMacAddress }));
  }
  // After a reload the inverter is only known once the appliances have been loaded.
  useKeptFresh(read, `${inverterMacAddress} ${isFocused}`);

  // The order matters: an appliance that takes a scenario goes to the schedule screen in any case.
  // Of the rest, air conditioners open their cycle details and others the smart energy tab, both
  // with the chosen appliance as the active one.
  function plan(macAddress: string) {
    if (macAddress in washing) return navigate('SmartScenarioSchedule', { applianceMacAddress: macAddress });
    const screen = macAddress in cooling ? 'AcScenarioCycleDetails' : Screen.SmartEnergy;
    navigate(Screen.ApplianceDashboardWithTab, { activeApplianceId: macAddress, screen });
  }
  const explain = () => navigate('SmartEnergyScenariosInfo');

  // Merged by MAC address, so an appliance found in both maps is offered once.
  const choices = Object.entries({ ...washing, ...ruled }).map(([value, label]) => ({ value, label }));
  // With no appliance to choose from, the button opens the explanation instead of an empty drawer.
  const add = {
    label: translate('SMART_ENERGY.SCENARIO.ADD'),
    onPress: choices.length > 0 ? () => setIsAdding(true) : explain,
    testID: 'add-scenario',
  };
  // The status for a page without cards. A missing inverter counts as 'empty' and not as
  // 'loading', because no request is sent without one.
  const withoutAny = reading === 'read' || !inverterMacAddress ? 'empty' : reading ? 'failed' : 'loading';
  // Existing cards win over the reading. With two presets and a failed request, the cards stay and
  // a warning with a retry button appears above them. With no cards, the same failure fills the
  // page.
  const status = presets.length + rules.length > 0 ? undefined : withoutAny;
  return (
    <>
      <PageFrame
        title={translate('GENERAL.SOLAR_ENERGY.SMART_ENERGY')}
        action={{
          iconMonochromeName: 'icon.cross.info',
          accessibilityLabel: translate('INVERTER.SCENARIOS_INFO.TITLE'),
          onPress: explain,
        }}
        status={status}
        skeleton={skeleton}
        onRetry={read}
        emptyState={{
          illustrationName: 'SMART_GRID_HOME',
          title: translate('SMART_ENERGY.SCENARIO.NONE_TITLE'),
          description: translate('SMART_ENERGY.SCENARIO.NONE_DESCRIPTION'),
          button: add,
        }}
        buttons={status ? undefined : { buttonPrimary: add }}
      >
        {reading === 'failed' && (
          <InfoBox.Standalone
            type="warning"
            title={translate('SCHEDULES.MAY_BE_OLD')}
            button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: read }}
          />
        )}
        <Box gap={8}>
          {presets.map((preset) => (
            <PresetCard key={preset.command?.macAddress} preset={preset} />
          ))}
          {rules.map(({ macAddress = '', ...rule }) => (
            <ScenarioCard
              key={rule.SK}
              card={{ ...getRuleEngineCardData(rule, macAddress), description: ruleText(rule) }}
              heading={ruled[macAddress] ?? ''}
            />
          ))}
        </Box>
      </PageFrame>
      <ChoiceDrawer
        isVisible={isAdding}
        title={translate('SMART_ENERGY.SCENARIO.WHICH_APPLIANCE')}
        choices={choices}
        value={undefined}
        onConfirm={plan}
        onClose={() => setIsAdding(false)}
      />
    </>
  );
}
