import { usePlansOf } from './usePlansOf';

function PlansOfUnit({ macAddress }: { macAddress: string }) {
  usePlansOf(macAddress);
  return null;
}

/** Loads what determines the next start of several units. Renders nothing. */
export const PlansOf = ({ units }: { units: readonly string[] }) =>
  units.map((macAddress) => <PlansOfUnit key={macAddress} macAddress={macAddress} />);
