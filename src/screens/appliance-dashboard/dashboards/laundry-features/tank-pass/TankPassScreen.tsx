/*
 * Shows the levels of an appliance's tanks, its subscription and the way out of the tank pass. The
 * levels combine the appliance's own status with the maximum that is requested on opening. Empty
 * tanks do two things: they add a warning here, and they set a context in the slice that
 * Subscription reads for its prompt. Leaving takes a confirmation and then runs through the same
 * slice.
 */
import { useEffect, useState } from 'react';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useWhen } from '@/app/core/useWhen';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useIsShared } from '../../../settings/info/useIsShared';
import { useDosivant } from '../../laundry/hooks/useDosivant';
import { tankPassSlice } from './state/tankPassSlice';
import { Subscription } from './components/Subscription';
import { TankGauge } from './components/TankGauge';
import { tanksOf } from './model/tanks';

const { actions, selectors } = tankPassSlice;

/**
 * Goes through three stages: the button opens a question, a confirmed answer dispatches the
 * decoupling, and once the appliance reports STARTED a notice replaces the button. People with
 * whom the appliance is only shared see the button disabled, with the reason.
 */
function LeaveButton() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const serialNumber = useFromAppliance((appliance) => appliance?.serialNumber ?? '');
  // This comes from the appliance's record, not from the request, so the notice also appears when
  // the screen is opened again later. The loader below only covers the request itself.
  const hasBegun = useFromAppliance((appliance) => appliance?.dvTransitionStatus === 'STARTED');
  const isShared = useIsShared();
  const isLeaving = useLoader('dosivantDecouple');
  const [isAsking, setIsAsking] = useState(false);

  if (hasBegun) return <InfoBoxStandalone description={translate('TANK_PASS.LEAVING.STARTED')} />;
  return (
    <>
      <ActionButton
        variant="ghost"
        label={translate('TANK_PASS.LEAVE')}
        isFullWidth
        isLoading={isLeaving}
        isDisabled={isShared}
        disabledReason={translate('TANK_PASS.ONLY_OWNER')}
        onPress={() => setIsAsking(true)}
        testID="leave-tank-pass"
      />
      <QuestionDialog
        isVisible={isAsking}
        title={translate('TANK_PASS.LEAVE_QUESTION')}
        description={translate('TANK_PASS.LEAVE_DESCRIPTION')}
        button={{ label: translate('TANK_PASS.LEAVE'), variant: 'dangerPrimary', testID: 'confirm-leaving' }}
        onAnswer={(isConfirmed) => {
          // Either answer closes the question; only a confirmed one goes on to dispatch.
          setIsAsking(false);
          if (isConfirmed) dispatch(actions.startDosivantDecouple({ macAddress, serialNumber }));
        }}
      />
    </>
  );
}

/**
 * The frame's empty state stands in for the page if the appliance isn't part of the tank pass. The
 * tank named in the route is highlighted among the gauges, and none is if the names don't match.
 */
export function TankPassScreen() {
  const dispatch = useAppDispatch();
  const { selectedTank } = useKuvRoute<'TankPass'>().params;
  const { isVeskoDosivant, tanksStatus, emptyTanks, hasEmptyTanks } = useDosivant();
  const full = useAppSelector(selectors.getDosivantMaxTanksLevel);
  // The `void` keeps the effect from returning the dispatch's result, which React would take for a
  // cleanup function.
  useEffect(() => void dispatch(actions.retrieveDosivantMaxTanksLevel()), [dispatch]);
  // Setting the context isn't enough for a prompt: Subscription shows it only if the subscription
  // is also SUSPENDED. It clears the context when the prompt is closed or when it unmounts.
  useWhen(hasEmptyTanks, () => dispatch(actions.updateDosivantSubscriptionContext('TANK_PAGE')));

  return (
    <PageFrame
      title={translate('LAUNDRY_MENU.TANK_PASS')}
      status={isVeskoDosivant ? undefined : 'empty'}
      emptyState={{
        illustrationName: 'COLORFUL_TSHIRT',
        title: translate('TANK_PASS.OUTSIDE_TITLE'),
        description: translate('TANK_PASS.OUTSIDE_DESCRIPTION'),
      }}
    >
      <PageSection>
        <CardFrame flexDirection="row" paddingVertical={8} borderRadiusKey="kuv_sem_border_radius_lg">
          {tanksOf(tanksStatus, full, emptyTanks).map((tank) => (
            <TankGauge key={tank.tank} {...tank} isSelected={tank.tank === selectedTank} />
          ))}
        </CardFrame>
        {hasEmptyTanks && (
          <InfoBoxStandalone
            type="warning"
            title={translate('LAUNDRY.EMPTY_TANKS', { tanks: emptyTanks.join(', ') })}
            description={translate('TANK_PASS.HOW_TO_REPLACE')}
          />
        )}
      </PageSection>
      <PageSection title={translate('TANK_PASS.SUBSCRIPTION')}>
        <Subscription />
      </PageSection>
      <LeaveButton />
    </PageFrame>
  );
}
