/*
 * Shows a card's power button and tells the person when switching has failed. A press is noted
 * with `useFailedSwitch` and then passed to `onPress`; the hook's callback turns a reported
 * problem into a toast. Until `useIsSeen` accepts the shown state, presses are ignored and a
 * `Cover` is rendered as well.
 */
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { Cover } from '@/_shared/design-system/components/taps/Cover';
import { useIsSeen } from '@/_shared/design-system/components/taps/Shield';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { claimFailure } from '@/appliances/claimFailure';
import { useFailedSwitch } from '@/appliances/hooks/useFailedSwitch';
import { wasNotCarriedOut } from '@/appliances/model/commandProblems';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import type { CardInteractionProps } from './model/cardLines';

interface CardPowerButtonProps extends CardInteractionProps {
  isOn: boolean;
  isLoading?: boolean;
  onPress: () => void;
}

/** Filled while the appliance is on. A card has no room for a message, so a toast shows a failed command. */
export function CardPowerButton({ macAddress, name, disabledCard, isOn, isLoading, onPress }: CardPowerButtonProps) {
  const { toastMessageV2 } = useNotification();
  const problem = useAppSelector((state) => appliancesSlice.selectors.getCommandProblemOf(state, macAddress));
  const notePress = useFailedSwitch(isOn, problem, (told) => {
    // A failure that can't be claimed for this appliance is not told here.
    if (!claimFailure(macAddress)) return;
    // Only a command known not to have been carried out is reported as not switched. With other
    // problems the outcome is open, so the text says just that it's unconfirmed.
    const key = wasNotCarriedOut(told) ? 'HUBS.CARD.NOT_SWITCHED' : 'HUBS.CARD.UNCONFIRMED';
    toastMessageV2(NotificationIds.GENERAL_ID.SOMETHING_WENT_WRONG, {
      text: translate(key, { name }),
      isVisible: true,
    });
  });

  // Depends on `isOn` because the same button switches on or off: a press meant for the previous
  // state would do the opposite.
  const isSeen = useIsSeen(isOn);

  return (
    <>
      <IconButton
        iconMonochromeName="icon.cross.power-settings"
        size="md"
        variant={isOn ? 'primaryBrand' : 'outlined'}
        accessibilityLabel={translate(isOn ? 'HUBS.CARD.SWITCH_OFF' : 'HUBS.CARD.SWITCH_ON', { name })}
        isDisabled={disabledCard}
        disabledReason={translate('HUBS.CARD.OUT_OF_REACH', { name })}
        isLoading={isLoading}
        onPress={() => {
          // Backs up the cover: a press that reaches the button nevertheless is neither noted nor
          // passed on.
          if (!isSeen) return;
          // Noted before the command is given, so that even an immediate problem finds the press
          // recorded.
          notePress();
          onPress();
        }}
        testID={`power-${macAddress}`}
      />
      {!isSeen && <Cover />}
    </>
  );
}
