import { perSession } from '@/app/core/untilSessionEnds';
import type { WifiCredentials } from '../model/enrollmentRecords';

/**
 * The network that the last appliance has joined, for the form of the next one. Only in memory, and only until the
 * sign-out.
 */
export const homeNetwork = perSession((): { credentials?: WifiCredentials } => ({}));
