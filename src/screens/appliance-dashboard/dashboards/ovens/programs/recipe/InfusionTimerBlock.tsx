/*
 * Shows a card on which the brewing time of a kettle's recipe can be started. The timer itself
 * lives in the recipes slice under the appliance's id: the card dispatches an end time and reads
 * it back. While an end time is stored, the text tells when the timer ends, and the button is
 * disabled with that text as its reason.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { timeOfDay, timeText } from '@/app/core/dates';
import { MINUTE_MS } from '@/app/core/durations';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useCallText } from '@/app/frame/permissions/useCallText';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { isKT } from '@/appliances/model/ApplianceType';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { recipesSlice } from '../../../cooking/state/recipesSlice';

interface InfusionTimerBlockProps {
  /** The title as it's displayed. */
  recipeTitle: string;
  minutes: number;
}

const { actions, selectors } = recipesSlice;

/** A timer for the brewing time of a kettle's recipe. Each kettle has only one timer. */
export function InfusionTimerBlock({ recipeTitle, minutes }: InfusionTimerBlockProps) {
  const dispatch = useAppDispatch();
  const activeApplianceId = useMacAddress();
  const callText = useCallText('phone');
  const isKettle = useAppSelector((state) => isKT(getActiveApplianceType(state)));
  // The key is the appliance and not the recipe, so a timer started from another recipe on the
  // same kettle shows here too.
  const runsUntil = useAppSelector((state) => selectors.getInfusionTimer(state)[activeApplianceId]?.timerEnd);
  // This has to stay below the hooks, as React needs them to run in the same order at every
  // render, even if the type of the active appliance changes.
  if (!isKettle) return null;

  // The stored end time alone counts as running; the clock isn't consulted here.
  const running = runsUntil ? translate('KT.INFUSION_TIMER.RUNS', { time: timeText(timeOfDay(runsUntil)) }) : undefined;
  // The end is an absolute time, so nothing has to count down: 5 minutes are stored as the present
  // time plus 300,000 ms.
  const startTimer = () =>
    dispatch(actions.setInfusionTimer({ activeApplianceId, recipeTitle, timerEnd: Date.now() + minutes * MINUTE_MS }));
  return (
    <Box
      gap={12}
      padding={16}
      borderRadiusKey="kuv_sem_border_radius_lg"
      backgroundColorKey="kuv_sem_color_surface_containerLow"
    >
      <Box flexDirection="row" alignItems="center" gap={12}>
        <IconMonochrome name="icon.cross.time" size="md" color={colors.veniceBlu} />
        <Typography variant="title_xs" numberOfLines={1} headingLevel={2}>
          {translate('KT.INFUSION_TIMER.TITLE')}
        </Typography>
      </Box>
      <Typography variant="body_md_regular">{callText(running ?? translate('KT.INFUSION_TIMER.DESC'))}</Typography>
      <ActionButton
        variant="secondary"
        label={translate('REF.SMART_DRINK_ASSISTANT.START_TIMER')}
        isDisabled={!!running}
        disabledReason={running}
        onPress={startTimer}
        isFullWidth
      />
    </Box>
  );
}
