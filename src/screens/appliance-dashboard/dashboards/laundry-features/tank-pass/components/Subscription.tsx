/*
 * Shows a subscription from the store in one of the states that subscriptionState derives, or a
 * skeleton or a retry box as long as there is none. The prompt depends on two things that arrive
 * independently: the context, which another component sets, and the state SUSPENDED. Closing the
 * prompt, opening the subscription's page and unmounting all clear that context, so that one
 * reason leads to one prompt.
 */
import { useEffect } from 'react';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { SkeletonRow } from '@/_shared/design-system/components/layout/SkeletonRow';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { dayText } from '@/app/core/dates';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { subscriptionState } from '../model/tanks';
import { tankPassSlice } from '../state/tankPassSlice';
import { useTankSubscription } from '../useTankSubscription';

const { actions, selectors } = tankPassSlice;

/** The subscription's status, a link to its page, and a prompt if a refill is needed but none is ordered. */
export function Subscription() {
  const dispatch = useAppDispatch();
  const today = useToday();
  const { subscription, retry } = useTankSubscription();
  const hasFailed = useAppSelector(selectors.getHasSubscriptionFailed);
  const context = useAppSelector(selectors.getDosivantSubscriptionContext);
  // The effect has only a cleanup, which clears the context on unmounting. Otherwise the context
  // would remain in the store and could open the prompt on the next visit without a new reason.
  useEffect(() => () => void dispatch(actions.updateDosivantSubscriptionContext(undefined)), [dispatch]);

  // The subscription is tested before the failure, so one that is already there stays visible even
  // if a later reading fails. The retry box is only for a failure with nothing to show.
  if (!subscription)
    return hasFailed ? (
      <InfoBoxStandalone
        type="warning"
        description={translate('TANK_PASS.NOT_READ')}
        button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: retry }}
      />
    ) : (
      <SkeletonRow />
    );

  const { salesforceId = '', subscriptionNumber = '', nextDelivery } = subscription;
  // The state decides on the rows below: the next delivery needs ACTIVE and a date, and the link
  // to the page is visible for all states but NONE. ACTIVE is also the only state with a check
  // mark; the others get the danger icon.
  const state = subscriptionState(subscription);
  const closePrompt = () => dispatch(actions.updateDosivantSubscriptionContext(undefined));
  // Serves both the row in the list and the prompt's main button. Navigating need not unmount this
  // component, so it can't rely on the cleanup above and clears the context first; the prompt
  // would otherwise stay open.
  const openPage = () => {
    closePrompt();
    NavigationService.navigate('TankPassSubscription', { salesforceId, subscriptionNumber });
  };
  return (
    <>
      <List.Item>
        <Item.Info
          title={translate(`TANK_PASS.STATE.${state}`)}
          description={translate(`TANK_PASS.STATE.${state}_DESCRIPTION`)}
          leadingIcon={{ iconMonochromeName: state === 'ACTIVE' ? 'icon.cross.check' : 'icon.cross.danger' }}
        />
        {state === 'ACTIVE' && !!nextDelivery && (
          <Item.Info
            title={translate('TANK_PASS.NEXT_DELIVERY')}
            description={dayText(nextDelivery, today)}
            leadingIcon={{ iconMonochromeName: 'icon.cross.calendar' }}
          />
        )}
        <Item.Semantic
          isVisible={state !== 'NONE'}
          title={translate('TANK_PASS.MANAGE')}
          leadingIcon={{ iconMonochromeName: 'icon.cross.settings' }}
          interactionType="navigation"
          onPress={openPage}
        />
      </List.Item>
      <Popup.Standard
        isVisible={!!context && state === 'SUSPENDED'}
        contents={[{ title: translate('TANK_PASS.PROMPT_TITLE'), description: translate('TANK_PASS.PROMPT') }]}
        primaryButton={{ label: translate('TANK_PASS.MANAGE'), onPress: openPage }}
        ghostButton={{ label: translate('GLOBALS.GENERAL.ILL_DO_IT_LATER'), onPress: closePrompt }}
        onCloseHandler={closePrompt}
      />
    </>
  );
}
