/*
 * Lets the cook set the core temperature on a wheel and warns while it lies below the dish's
 * recommended one. The warning carries a button that takes over the recommended value. Going back
 * hides the wheel through a route parameter, which returns to the probe question on the same
 * screen.
 */
import { numberItems } from '@/_shared/blocks/option-drawer/model/numberRange';
import { NumberWheel } from '@/_shared/blocks/option-drawer/NumberWheel';
import { useStepBack } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { findMicrowaveDish } from '@/services/model/guided/microwaveDishes';
import { probeGoal } from '../model/probeGoal';
import type { StepBodyProps } from '../step/GuidedStep';
import type { MicrowaveFacts } from './microwaveFlow';

const hideWheel = () => NavigationService.setParams<'ProbeSelectionEveryDayCooking'>({ asksTemperature: false });

/** The wheel starts at temperatures at which meat is still raw, so the recommended temperature is shown beside it. */
export function ProbeGoalWheel({
  chosen,
  facts,
  change,
}: StepBodyProps<MicrowaveFacts, 'ProbeSelectionEveryDayCooking'>) {
  const { initial, ...range } = probeGoal(facts.probeSetting);
  const { probeTemperature = initial, subCategory } = chosen;
  // The recommendation is capped at what the wheel can reach: with a maximum of 70 and a core of
  // 75 it is 70, so the button can't set a value outside the range. A dish without a core
  // temperature gives 0.
  const done = Math.min(range.max, findMicrowaveDish(subCategory)?.core ?? 0);
  const temperature = temperatureText(done);
  // Without this, going back would leave the page, since wheel and probe question share one route.
  useStepBack(true, hideWheel);
  const take = {
    label: translate('GUIDED.USE_CORE', { temperature }),
    onPress: () => change({ probeTemperature: done }),
  };
  return (
    <>
      <CardFrame borderRadius={10} paddingVertical={16}>
        <NumberWheel
          data={numberItems(range)}
          value={probeTemperature}
          unit="°C"
          onChange={(degrees) => change({ probeTemperature: degrees })}
          accessibilityLabel={translate('COOKING_OPTIONS.CORE_TEMPERATURE')}
        />
      </CardFrame>
      {probeTemperature < done && (
        <InfoBox.Standalone type="warning" description={translate('GUIDED.DONE_AT', { temperature })} button={take} />
      )}
    </>
  );
}
