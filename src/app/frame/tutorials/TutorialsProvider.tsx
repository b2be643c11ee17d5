import { useState, type ReactNode } from 'react';
import { doneTutorials } from './doneTutorials';
import { TutorialsContext } from './useTutorials';

/** Remembers for the whole app which tutorials the person has gone through. */
export function TutorialsProvider({ children }: { children: ReactNode }) {
  const [tutorials] = useState(doneTutorials);
  return <TutorialsContext value={tutorials}>{children}</TutorialsContext>;
}
