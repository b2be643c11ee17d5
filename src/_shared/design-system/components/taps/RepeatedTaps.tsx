import { createContext, use, type ReactNode } from 'react';

const Repeating = createContext(false);

interface RepeatedTapsProps {
  /** For a button that does something else in the end. */
  isOn?: boolean;
  children: ReactNode;
}

/** For a stepper or a keypad: makes each of several quick taps count. Elsewhere a double tap counts as one tap. */
export const RepeatedTaps = ({ isOn = true, children }: RepeatedTapsProps) => (
  <Repeating value={isOn}>{children}</Repeating>
);

export const useTakesRepeatedTaps = () => use(Repeating);
