import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { isoDay } from '@/app/core/dates';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { numberText } from '@/app/core/units';
import { useNow } from '@/app/core/useNow';
import { ThreeDots, WaterMedal } from '@/generated/icons/widgetPages';
import type { WaterTrackingUnit } from '../model/hubEnums';
import { PopupMenu } from './components/PopupMenu';
import { StatusInfo } from './components/StatusInfo';
import { useGoalInvitation } from './components/useGoalInvitation';
import { useWaterReport } from './components/useWaterReport';
import { WaterAlert } from './components/WaterAlert';
import { WaterGlass } from './components/WaterGlass';
import { WaterTrackingAction } from './components/WaterTrackingAction';
import { logDrink } from './logDrink';
import { getPercentageValue, inUnit, MOST_OF_A_DAY, waterText } from './model/quantities';
import { waterSlice } from './state/waterSlice';

const { selectors } = waterSlice;

interface TodaysWaterProps {
  goal: number;
  waterConsumed: number;
  unit: WaterTrackingUnit;
  isSending: boolean;
}

function TodaysWater({ goal, waterConsumed, unit, isSending }: TodaysWaterProps) {
  const figure = (caption: string, millilitres: number) => (
    <StatusInfo textInfo={translate(caption)} valueInfo={numberText(inUnit(millilitres, unit), 3)} valueType={unit} />
  );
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

const skeleton = (
  <Box gap={16}>
    <SkeletonBlock height={326} borderRadiusKey="kuv_sem_border_radius_lg" />
    <SkeletonBlock height={240} borderRadiusKey="kuv_sem_border_radius_lg" />
  </Box>
);

export function WaterTrackingScreen() {
  const dispatch = useAppDispatch();
  const today = useNow(isoDay);
  const { status, retry } = useWaterReport({ view: 'DAILY', startDate: today, endDate: today });
  const isTodayKnown = useAppSelector(selectors.getIntakeDay) === today;
  const goal = useAppSelector(selectors.getWaterTrackingGoal);
  const waterConsumed = useAppSelector(selectors.getWaterTrackingWaterConsumed);
  const unit = useAppSelector(selectors.getWaterTrackingUnit);
  const total = useAppSelector(selectors.getLastTotal);
  const isSending = useAppSelector(selectors.isSendingIntake);
  const isRefused = useAppSelector(selectors.isIntakeRefused);
  const [isTooMuch, setIsTooMuch] = useState(false);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  useGoalInvitation();

  const hasFailed = status === 'failed';
  const alerts = [
    [hasFailed, 'HUBS.WIDGET.WATER_TRACKING.STALE'],
    [isTooMuch, 'HUBS.WIDGET.WATER_TRACKING.TOO_MUCH'],
    [isRefused, 'HUBS.WIDGET.WATER_TRACKING.NOT_SAVED'],
  ] as const;
  const alert = alerts.find(([applies]) => applies)?.[1] ?? 'HUBS.WIDGET.WATER_TRACKING.TIP';

  return (
    <>
      <PageFrame
        title={translate('HUBS.WIDGET.WATER_TRACKER')}
        action={{
          iconMonochromeName: ThreeDots,
          accessibilityLabel: translate('GLOBALS.GENERAL.MORE'),
          onPress: () => setIsMenuOpen(true),
        }}
        status={isTodayKnown ? undefined : status}
        skeleton={skeleton}
        onRetry={retry}
      >
        <TodaysWater goal={goal} waterConsumed={waterConsumed} unit={unit} isSending={isSending} />
        <WaterAlert
          text={translate(alert, { most: waterText(MOST_OF_A_DAY, unit) })}
          onRetry={hasFailed ? retry : undefined}
        />
        {!hasFailed && (
          <WaterTrackingAction
            total={total}
            unit={unit}
            isReading={status === 'loading'}
            onDrink={(quantity, sign) => setIsTooMuch(!dispatch(logDrink(quantity, sign)))}
          />
        )}
      </PageFrame>
      {isMenuOpen && <PopupMenu onClose={() => setIsMenuOpen(false)} />}
    </>
  );
}
