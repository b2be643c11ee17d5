import type { ReactElement, ReactNode } from 'react';

interface ExpectedChildren {
  parentComponentLabel: string;
  childrenComponentLabel: string;
  children: ReactNode;
  isValidChildElement: (child: ReactElement) => boolean;
}

/** Containers say here which children they are made for. Nothing is enforced: they draw whatever they are given. */
export function checkComponentChildrenType(_: ExpectedChildren) {}
