import type { WCSection } from './zones';
import type { LastCommand } from './winePrograms';

/** What the phone keeps of a cellar: the last command to each of its zones. */
export type LastPrograms = Partial<Record<WCSection, LastCommand>>;
