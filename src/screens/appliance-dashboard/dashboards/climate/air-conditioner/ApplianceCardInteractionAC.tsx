/*
 * Puts a power button on the card of an air conditioner. One hook supplies the state, the loader
 * and both commands, and a press stops a working unit or starts the last program of one that
 * isn't.
 */
import type { CardInteractionProps } from '@/screens/home/cards/model/cardLines';
import { CardPowerButton } from '@/screens/home/cards/CardPowerButton';
import { useACWorkingState } from './useACWorkingState';

export function ApplianceCardInteractionAC(card: CardInteractionProps) {
  const { applianceWorking, retrieveSendCommandLoader, stopRunningProgram, startLastProgram } = useACWorkingState({
    appliance: { macAddress: card.macAddress },
  });
  return (
    <CardPowerButton
      {...card}
      isOn={applianceWorking}
      isLoading={retrieveSendCommandLoader}
      onPress={applianceWorking ? stopRunningProgram : startLastProgram}
    />
  );
}
