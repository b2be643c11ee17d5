import { isValidElement, type ReactNode } from 'react';

/** Whether a child's component has a static marker property, such as `isColComponent`. */
export const hasMarker = (child: ReactNode, marker: string) =>
  isValidElement(child) && typeof child.type !== 'string' && Reflect.get(child.type, marker) === true;
