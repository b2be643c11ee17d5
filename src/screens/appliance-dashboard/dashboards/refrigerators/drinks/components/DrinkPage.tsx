/*
 * The common layout of the drink pages: the assistant's header above a page frame, which receives
 * all props unchanged and is told through the context that it sits under a header.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame, type PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { UnderHeaderContext } from '@/_shared/design-system/components/page/UnderHeaderContext';
import { SmartDrinkHeader } from './SmartDrinkHeader';

export const DrinkPage = (page: PageFrameProps) => (
  <Box flex={1} backgroundColorKey="kuv_sem_color_surface_low">
    <SmartDrinkHeader />
    <UnderHeaderContext value>
      <PageFrame {...page} />
    </UnderHeaderContext>
  </Box>
);
