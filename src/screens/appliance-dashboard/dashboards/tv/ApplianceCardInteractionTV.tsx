import type { CardInteractionProps } from '@/screens/home/cards/model/cardLines';
import { PowerButton } from '@/screens/home/cards/PowerButton';
import { useIsTvApplianceWorking } from './useIsTvApplianceWorking';

export function ApplianceCardInteractionTV(card: CardInteractionProps) {
  const { isApplianceWorking, onActionBtnPress } = useIsTvApplianceWorking({
    appliance: { macAddress: card.macAddress },
  });
  return <PowerButton {...card} isOn={isApplianceWorking} onPress={onActionBtnPress} />;
}
