/*
 * Draws the temperature stepper, the row that leads to the mode page, and a boost row while the
 * heater is boosting. The present mode's code is resolved to a kind, which decides the text, the
 * icon and whether there is a temperature to set. One disabled reason is worked out for both the
 * stepper and the mode row. Temperature changes go straight out, or through the energy plan
 * question first if the heater has a plan.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useSetting } from '@/appliances/hooks/useSetting';
import { useStart } from '@/appliances/hooks/useStart';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ToggleFeature } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import { useOutOfReachReason } from '../../../components/useOutOfReachReason';
import { BoostRow } from '../heat-pump/BoostRow';
import { isBoosting } from '../heat-pump/model/boost';
import { ecoPlanOf, ecoProblem } from '../heat-pump/model/ecoPlan';
import { askAboutEnergyPlan } from '../askAboutEnergyPlan';
import { hasFewSlots } from '../model/heaterModels';
import { heaterModesOf } from '../model/heaterModes';
import { heaterTypeOf, valuesOf } from '../model/heaterPhaseOf';
import { modeOfCode } from '../model/modes';
import { disabledCards } from '../model/phase';
import { temperatureIn } from '../model/temperatureIn';
import { modeIcons } from '../modeIcons';
import { TemperatureStepper } from '../TemperatureStepper';

/**
 * Keyed by the result of heaterTypeOf, so a new heater type needs an entry here before its mode
 * row can navigate.
 */
const modePages = { WH: Screen.ElecWHModeSettings, HW: 'ModeSettings' } as const;

/** The heater's mode and temperature. */
export function HeaterControls({ heater }: { heater: ApplianceRecord }) {
  const { macAddress, series } = heater;
  const commands = useAppSelector((state) => appliancesSlice.selectors.getCommandsOf(state, macAddress));
  const onOffStatus = useParameter('onOffStatus', macAddress);
  const mode = useSetting('machMode', macAddress);
  const temperature = useSetting('tempSel', macAddress);
  const isBoosted = useFromAppliance(isBoosting, macAddress);
  const outOfReach = useOutOfReachReason(macAddress);
  const hasPlan = useAppSelector((state) => !!configSlice.selectors.getSmartGridPlan(state, macAddress));
  // Compares with DISABLE rather than testing for a missing ENABLE: a heater without stored
  // options gives undefined, which doesn't count as off, so no hint is shown for it.
  const isPlanOff = useAppSelector(
    (state) =>
      configSlice.selectors.getAllSmartGridOptions(state)?.[macAddress]?.toggleFeature === ToggleFeature.DISABLE,
  );
  // With an energy plan, eco mode may have been saved without a time slot. Once that is off, some models no longer heat.
  const ecoHint = useFromAppliance((own) => ecoProblem(ecoPlanOf(valuesOf(own)), hasFewSlots(heater)), macAddress);
  const choose = (celsius: number) => temperature.choose(celsius);
  // Both ways end in the same choose function. The stepper gets start if hasPlan is true, and
  // choose otherwise.
  const { start } = useStart<number>({ macAddress, questions: [askAboutEnergyPlan], send: choose });

  const type = heaterTypeOf(heater);
  // Undefined if none of the heater's modes has the present code. That is passed on to
  // temperatureIn, and without a setting from there the stepper is left out.
  const present = heaterModesOf(type, commands).find(({ machMode }) => machMode === mode.value);
  // May be undefined for a code that isn't known. The row then has neither a description nor an
  // icon, but stays in place.
  const kind = modeOfCode(type, mode.value);
  const modeText = kind && translate(`WH.MODE.${kind}`);
  // All three must hold: the plan is off, the present mode is eco, and ecoProblem found something.
  // Only then is the hint added after the mode's name, separated by a dot. In another mode the eco
  // problem is ignored.
  const hint = isPlanOff && kind === 'ECO_MODE' && ecoHint;
  // Holiday mode has no temperature to choose, so undefined hides the stepper.
  const setting = kind === 'VAC_MODE' ? undefined : temperatureIn(present, commands, series);
  const { modeDisabled } = disabledCards({ onOffStatus }, { all: !!outOfReach });
  // Being out of reach is named before being switched off. If the mode is disabled but outOfReach
  // is undefined, the text asks to switch the heater on first. Undefined here means enabled, as
  // isEnabledByChildren is derived from it.
  const disabledReason = modeDisabled ? (outOfReach ?? translate('WH.DASHBOARD.SWITCH_ON_FIRST')) : undefined;
  return (
    <List.Item>
      {setting && (
        <TemperatureStepper
          setting={setting}
          value={numberOf(temperature.value)}
          // Without a question, the temperature can also be changed while a new mode is on its way.
          onChange={hasPlan ? start : choose}
          state={temperature.state}
          disabledReason={disabledReason}
        />
      )}
      <Item.Semantic
        title={translate('WH.MODE_SETTINGS.TITLE')}
        description={hint ? `${modeText} · ${translate(hint)}` : modeText}
        leadingIcon={kind && { iconMonochromeName: modeIcons[kind] }}
        interactionType="navigation"
        state={mode.state}
        isEnabledByChildren={!disabledReason}
        disabledReason={disabledReason}
        onPress={() => NavigationService.navigate(modePages[type])}
        testID="heater-mode"
      />
      {isBoosted && <BoostRow />}
    </List.Item>
  );
}
