/*
 * Renders the button registered for an appliance's type, loaded on demand, or nothing if there's
 * none. The type only selects the entry; the other properties go to the button.
 */
import { LazyEntryView } from '@/app/core/LazyEntryView';
import type { Appliance } from '@/appliances/model/Appliance';
import { cardInteractions, type CardInteractionProps } from './model/cardLines';

/** The power button of the types that have one. */
export function ApplianceCardInteractionFactory({
  type,
  ...props
}: CardInteractionProps & { type: Appliance['applianceTypeName'] }) {
  return <LazyEntryView point={cardInteractions} for={type} props={props} fallback={null} />;
}

ApplianceCardInteractionFactory.isActionApplianceCard = true;
