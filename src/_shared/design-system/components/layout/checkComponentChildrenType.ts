import type { ReactElement, ReactNode } from 'react';

interface ExpectedChildren {
  parentComponentLabel: string;
  childrenComponentLabel: string;
  children: ReactNode;
  isValidChildElement: (child: ReactElement) => boolean;
}

/** Documents which children a container expects. Nothing is checked: it renders all of them. */
export function checkComponentChildrenType(_: ExpectedChildren) {}
