/*
 * Gives the air quality cards a common frame with the same padding, gap and corners.
 */
import type { ReactNode } from 'react';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';

export const AirCard = ({ children, testID }: { children: ReactNode; testID?: string }) => (
  <CardFrame padding={16} gap={16} borderRadiusKey="kuv_sem_border_radius_lg" testID={testID}>
    {children}
  </CardFrame>
);
