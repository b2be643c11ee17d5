import { canBeCompared, isExpectedAppliance, type Identity } from '../model/enrollmentCheck';
import { WifiService } from './WifiService';

/**
 * Whether the appliance whose access point the phone has joined is the one that is meant. One that tells nothing to
 * compare must be unmistakable.
 */
export const isMeantAppliance = async (known: Identity, answering: Identity) =>
  canBeCompared(known, answering)
    ? isExpectedAppliance(known, answering)
    : WifiService.getInstance().isUnmistakable(known.macAddress || answering.macAddress);
