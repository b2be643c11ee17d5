/*
 * Shows today's intake, the goal and what is left of it beside a glass filled to the same share.
 * Amounts stay in millilitres for the comparison, the subtraction and the percentage, and `figure`
 * converts them only for display.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { numberText } from '@/app/core/units';
import { WaterMedal } from '@/generated/icons/widgetPages';
import type { WaterTrackingUnit } from '../../model/hubEnums';
import { getPercentageValue, inUnit } from '../model/quantities';
import { StatusInfo } from './StatusInfo';
import { WaterGlass } from './WaterGlass';

/**
 * `goal` and `waterConsumed` are millilitres, whatever `unit` says.
 */
interface TodaysWaterProps {
  goal: number;
  waterConsumed: number;
  unit: WaterTrackingUnit;
  isSending: boolean;
}

export function TodaysWater({ goal, waterConsumed, unit, isSending }: TodaysWaterProps) {
  // With litres as the unit, 1500 is passed on as 1.5.
  const figure = (caption: string, millilitres: number) => (
    <StatusInfo textInfo={translate(caption)} valueInfo={numberText(inUnit(millilitres, unit), 3)} valueType={unit} />
  );
  // Reaching the goal exactly counts: 2000 of 2000 shows the medal, not 0 to go. The box around
  // the spinner stays when nothing is being sent. The percentage can exceed 100, and the glass
  // caps it.
  return (
    <Box flexDirection="row" height={326}>
      <Box flex={1} gap={20} paddingTop={8} testID="water-today">
        {figure('GLOBALS.GENERAL.TODAY', waterConsumed)}
        {figure('HUBS.WIDGET.DAILY_GOAL', goal)}
        {waterConsumed < goal ? (
          figure('HUBS.WIDGET.WATER_TRACKING.TO_GO', goal - waterConsumed)
        ) : (
          <Box alignItems="flex-start" gap={4}>
            <IconMonochrome name={WaterMedal} size="lg" color={colors.orangeDarkYellow} />
            <Typography variant="body_sm_bold">{translate('HUBS.WIDGET.WATER_TRACKING.GOAL_REACHED')}</Typography>
          </Box>
        )}
        <Box alignItems="flex-start">{isSending && <Spinner color={colors.veniceBlu} />}</Box>
      </Box>
      <WaterGlass percentage={getPercentageValue(goal, waterConsumed)} />
    </Box>
  );
}
