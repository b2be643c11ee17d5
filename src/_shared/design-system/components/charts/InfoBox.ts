/*
 * Gathers the two forms of the message box under one name.
 */
import { InfoBoxEmbedded } from './InfoBoxEmbedded';
import { InfoBoxStandalone } from './InfoBoxStandalone';

export const InfoBox = { Standalone: InfoBoxStandalone, Embedded: InfoBoxEmbedded };
