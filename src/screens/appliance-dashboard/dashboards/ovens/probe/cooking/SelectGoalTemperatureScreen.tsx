/*
 * Lets the person pick a goal on a wheel, in the scale of the probe or the one the route asks for.
 * The wheel works in the shown scale, and confirm turns its value into °C before it goes anywhere.
 * Where it goes depends on the caller: to its callback, to the store as the next goal, or to the
 * confirmation page if a cooking is running.
 */
import { useState } from 'react';
import { nearestNumber, numberItems } from '@/_shared/blocks/option-drawer/model/numberRange';
import { NumberWheel } from '@/_shared/blocks/option-drawer/NumberWheel';
import { Box } from '@/_shared/design-system/components/Box';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { toCelsius } from '@/app/core/units';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { PinkWarning } from '../../../cooking/guided/step/PinkWarning';
import { USUAL_CORE } from '../../model/vocabulary';
import { useCooking, useOpenProbeId, useScale } from '../components/useProbe';
import { manualPlan } from '../model/plans';
import { degreesIn, GOAL_RANGE, probeTemperatureText, typeDegrees } from '../model/temperatures';
import { probeActions, probeSelectors } from '../state/accessoriesSlice';
import { beginCooking } from './beginCooking';

const KETTLE_RANGE = { min: 40, max: 100, step: 5 };

/**
 * In °C. Used for both the list entry and the warning, so that they appear at the same degrees.
 */
const PINK_BEEF = 55;

/**
 * In °C. Each value is converted to the shown scale before it is compared with the wheel or set on
 * it.
 */
const usualGoals = [
  ['PROBE.USUAL.BEEF_MEDIUM_RARE', PINK_BEEF],
  ['PROBE.USUAL.FISH', 63],
  ['PROBE.USUAL.PORK', 68],
  ['PROBE.USUAL.POULTRY', USUAL_CORE],
] as const;

/** Selects a temperature for a probe or a kettle. */
export function SelectGoalTemperatureScreen() {
  const { params } = useKuvRoute<'SelectGoalTemperature'>();
  const {
    header = 'ACCESSORY.MANUAL_COOKING.HEADER_TITLE',
    goalTemperatureKT,
    isFahrenheit,
    isStarting,
    onGoBack,
  } = params;
  const dispatch = useAppDispatch();
  const id = useOpenProbeId();
  // Undefined if nothing is cooking, which is how confirm tells a first goal from a change.
  const running = useCooking(id)?.targetTemperature;
  const chosen = useAppSelector(probeSelectors.getGoal);
  const ownScale = useScale(id);

  // The mere presence of the parameter makes it a kettle, so a value of 0 would count as well.
  const isKettle = goalTemperatureKT !== undefined;
  // Only a missing isFahrenheit falls back to the probe's own scale; false means Celsius even if
  // the probe is set to Fahrenheit.
  const scale = isFahrenheit === undefined ? ownScale : isFahrenheit ? 'fahrenheit' : 'celsius';
  const range = isKettle
    ? KETTLE_RANGE
    : { min: degreesIn(scale, GOAL_RANGE.min), max: degreesIn(scale, GOAL_RANGE.max) };
  // The caller's value goes first, then the target of the running cooking, then the goal chosen
  // earlier, then the usual core temperature.
  const first = degreesIn(scale, goalTemperatureKT ?? params.temperature ?? running ?? chosen ?? USUAL_CORE);
  // Read once, when the page opens, so a later change in the store doesn't move the wheel under
  // the person's hand.
  const [degrees, setDegrees] = useState(nearestNumber(range, first));

  // The running target is compared in shown degrees. A target of 63 °C shows as 145 °F, which
  // would convert back to 62.8 °C, so comparing in °C would report a change though the wheel
  // wasn't moved. An unchanged target just closes the page.
  function confirm() {
    const goal = scale === 'fahrenheit' ? toCelsius(degrees) : degrees;
    if (onGoBack) onGoBack(goal);
    else if (running === undefined) dispatch(probeActions.setProbeGoal(goal));
    else if (degrees !== degreesIn(scale, running))
      return NavigationService.replace('ProbeTargetChange', { targetTemperature: goal });
    // The page has to close before the cooking begins, because beginCooking may open the
    // instructions, and going back after that would close those instead.
    NavigationService.goBack();
    if (isStarting) dispatch(beginCooking(id, manualPlan(goal)));
  }

  return (
    <PageFrame
      title={translate(header)}
      isLeftClose
      buttons={{ buttonPrimary: { label: translate(isStarting ? 'PROBE.START' : 'PROBE.SET_GOAL'), onPress: confirm } }}
    >
      <Box borderRadiusKey="kuv_sem_border_radius_lg" backgroundColorKey="kuv_sem_color_surface_containerLow">
        <NumberWheel
          data={numberItems(range)}
          value={degrees}
          unit={typeDegrees[scale]}
          onChange={setDegrees}
          accessibilityLabel={translate(header)}
        />
      </Box>
      {!isKettle && !onGoBack && (
        <PageSection title={translate('PROBE.USUAL.TITLE')}>
          <List.Item>
            {usualGoals.map(([food, celsius]) => (
              <Item.Select
                key={food}
                title={`${translate(food)} · ${probeTemperatureText(celsius, scale)}`}
                isSelected={degrees === degreesIn(scale, celsius)}
                onPress={() => setDegrees(degreesIn(scale, celsius))}
              />
            ))}
          </List.Item>
          {degrees === degreesIn(scale, PINK_BEEF) && <PinkWarning />}
        </PageSection>
      )}
    </PageFrame>
  );
}
