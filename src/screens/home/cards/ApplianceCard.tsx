/*
 * Builds the card of one appliance from its address. `useApplianceCardInfos` supplies the data,
 * `CardLayout` places the parts, and the line under the name comes from an entry that is loaded
 * for the appliance's type. `PhaseLine` takes that place while the entry loads, if the type has
 * none, and for a fault.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { useAppDispatch } from '@/app/core/hooks';
import { LazyEntryView } from '@/app/core/LazyEntryView';
import { openAppliance } from '@/screens/content/tutorials/openAppliance';
import { ApplianceActivityStatusFactory } from './ApplianceActivityStatusFactory';
import { ApplianceCardInteractionFactory } from './ApplianceCardInteractionFactory';
import { CardLayout } from './CardLayout';
import { cardInteractions, cardLines } from './model/cardLines';
import { NoticeDot } from './NoticeDot';
import { PhaseLine } from './PhaseLine';
import { useApplianceCardInfos } from './useApplianceCardInfos';

/**
 * `memo` compares these shallowly, so a parent that creates a new `onPress` at each render makes
 * the card render again too.
 */
interface ApplianceCardProps {
  macAddress: string;
  isPinned?: boolean;
  /** Without it a press opens the dashboard. */
  onPress?: () => void;
}

/** One appliance: its picture, its name, what it does and, where it has one, its power button. */
export const ApplianceCard = memo(function ApplianceCard({ macAddress, isPinned, onPress }: ApplianceCardProps) {
  const { name, type, portrait, workingState, online, disabledCard } = useApplianceCardInfos(macAddress);
  const dispatch = useAppDispatch();
  const line = { macAddress, online };
  const phaseLine = <PhaseLine {...line} />;
  // A fault comes before whatever else a type tells.
  const isFaulty = portrait.state === 'faulty';
  // The action is left out, not just rendered empty, for a type without a button: `CardLayout`
  // shows its chevron only if there's no action, and would otherwise reserve room for one.
  return (
    <CardLayout
      name={name}
      picture={
        <View>
          <ApplianceActivityStatusFactory {...portrait} workingState={workingState} />
          <NoticeDot members={[macAddress]} />
        </View>
      }
      action={
        type &&
        cardInteractions.has(type) && <ApplianceCardInteractionFactory {...{ type, macAddress, name, disabledCard }} />
      }
      isPinned={isPinned}
      onPress={onPress ?? (() => void dispatch(openAppliance(macAddress)))}
      testID={`appliance-${macAddress}`}
    >
      {isFaulty ? (
        phaseLine
      ) : (
        <LazyEntryView point={cardLines} for={type} props={line} placeholder={phaseLine} fallback={phaseLine} />
      )}
    </CardLayout>
  );
});
