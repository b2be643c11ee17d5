/*
 * Passes its children to a check for card carousels, then wraps them in a Box.
 */
import type { ReactNode } from 'react';
import { Box } from '../Box';
import { checkComponentChildrenType } from '../layout/checkComponentChildrenType';
import { hasMarker } from '../layout/hasMarker';

export function DashboardOnlyContentCarousel({ children }: { children?: ReactNode }) {
  checkComponentChildrenType({
    parentComponentLabel: 'DashboardOnlyContentCarousel',
    childrenComponentLabel: 'Carousel',
    children,
    // The marker is a static field set on CardCarousel. DataCarousel does not set it, so it goes
    // directly into the container instead.
    isValidChildElement: (child) => hasMarker(child, 'isCardCarouselComponent'),
  });
  return <Box>{children}</Box>;
}

DashboardOnlyContentCarousel.displayName = 'DashboardOnlyContent.Carousel';
DashboardOnlyContentCarousel.isDashboardOnlyContentCarouselComponent = true;
