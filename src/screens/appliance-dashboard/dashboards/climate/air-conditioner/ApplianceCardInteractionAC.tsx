import type { CardInteractionProps } from '@/screens/home/cards/model/cardLines';
import { PowerButton } from '@/screens/home/cards/PowerButton';
import { useACWorkingState } from './useACWorkingState';

export function ApplianceCardInteractionAC(card: CardInteractionProps) {
  const { applianceWorking, retrieveSendCommandLoader, stopRunningProgram, startLastProgram } = useACWorkingState({
    appliance: { macAddress: card.macAddress },
  });
  return (
    <PowerButton
      {...card}
      isOn={applianceWorking}
      isLoading={retrieveSendCommandLoader}
      onPress={applianceWorking ? stopRunningProgram : startLastProgram}
    />
  );
}
