import type { WCSection } from './zones';
import type { LastCommand } from './winePrograms';

/** The last command to each of a cellar's zones, stored on the phone. */
export type LastPrograms = Partial<Record<WCSection, LastCommand>>;
