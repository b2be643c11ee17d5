/*
 * Puts a power button on a television's home card. One hook supplies both whether it's on and what
 * a press does, based on the card's `macAddress`.
 */
import type { CardInteractionProps } from '@/screens/home/cards/model/cardLines';
import { CardPowerButton } from '@/screens/home/cards/CardPowerButton';
import { useIsTvApplianceWorking } from './useIsTvApplianceWorking';

export function ApplianceCardInteractionTV(card: CardInteractionProps) {
  const { isApplianceWorking, onActionBtnPress } = useIsTvApplianceWorking({
    appliance: { macAddress: card.macAddress },
  });
  return <CardPowerButton {...card} isOn={isApplianceWorking} onPress={onActionBtnPress} />;
}
