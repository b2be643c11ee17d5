/*
 * Shows today's water intake and lets the user add to it or take from it. The screen asks for a
 * daily report of today, while the figures it draws come from the water slice. A single alert line
 * tells of the most pressing problem, or gives a tip if there is none. Drinks are logged through
 * `logDrink`, whose result decides whether the alert about too much water appears.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { isoDay } from '@/app/core/dates';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useNow } from '@/app/core/useNow';
import { ThreeDots } from '@/generated/icons/widgetPages';
import { PopupMenu } from './components/PopupMenu';
import { TodaysWater } from './components/TodaysWater';
import { useGoalInvitation } from './components/useGoalInvitation';
import { useWaterReport } from './components/useWaterReport';
import { WaterAlert } from './components/WaterAlert';
import { WaterTrackingAction } from './components/WaterTrackingAction';
import { logDrink } from './logDrink';
import { MOST_OF_A_DAY, waterText } from './model/quantities';
import { waterSlice } from './state/waterSlice';

const { selectors } = waterSlice;

/**
 * Built once outside the component, as it depends on no props or state.
 */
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
  // The stored intake may belong to another day. Until it's today's, the page frame gets the
  // report's status and can show the skeleton or a retry. Afterwards it gets none, so a failed
  // refresh leaves the figures in sight and is told by the alert instead.
  const isTodayKnown = useAppSelector(selectors.getIntakeDay) === today;
  const goal = useAppSelector(selectors.getWaterTrackingGoal);
  const waterConsumed = useAppSelector(selectors.getWaterTrackingWaterConsumed);
  const unit = useAppSelector(selectors.getWaterTrackingUnit);
  const total = useAppSelector(selectors.getLastTotal);
  const isSending = useAppSelector(selectors.isSendingIntake);
  const isRefused = useAppSelector(selectors.isIntakeRefused);
  // Set after each logged drink: a falsy result of `logDrink` turns it on, and the next truthy one
  // turns it off. It's local state, so it's gone once the screen unmounts, unlike `isRefused`,
  // which comes from the store.
  const [isTooMuch, setIsTooMuch] = useState(false);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  useGoalInvitation();

  // A failed report also takes away the buttons for logging, so nothing is added to a total that
  // couldn't be refreshed. The alert then offers the retry.
  const hasFailed = status === 'failed';
  // The order is the priority, as the first entry that applies wins. `as const` keeps the text
  // keys as literal types for `translate`.
  const alerts = [
    [hasFailed, 'HUBS.WIDGET.WATER_TRACKING.STALE'],
    [isTooMuch, 'HUBS.WIDGET.WATER_TRACKING.TOO_MUCH'],
    [isRefused, 'HUBS.WIDGET.WATER_TRACKING.NOT_SAVED'],
  ] as const;
  // For example, with `isTooMuch` and `isRefused` both true and no failure, the text is that of
  // TOO_MUCH. `most` is passed for every key, whether or not its text uses it.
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
