import type { ReactNode } from 'react';
import { doneTutorials } from './doneTutorials';
import { TutorialsContext } from './useTutorials';

/** Tells the whole app which tutorials the person has gone through. */
export const TutorialsProvider = ({ children }: { children: ReactNode }) => (
  <TutorialsContext value={doneTutorials}>{children}</TutorialsContext>
);
