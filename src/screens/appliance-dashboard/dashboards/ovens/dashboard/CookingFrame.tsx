/*
 * Lays out a cooking dashboard as hero, notes on problems, then the given content, in a scrolling
 * container. Reach, door and scrolling all follow the address passed in.
 */
import type { ReactNode } from 'react';
import { useParameter } from '@/appliances/hooks/useParameter';
import { Note } from '../../../components/Note';
import { ReachNotes } from '../../../components/ReachNotes';
import { useReach } from '../../../components/useReach';
import { useScrollToNews } from '../../../components/useScrollToNews';
import { DashboardContainer } from '../../../frame/components/DashboardContainer';

interface Props {
  macAddress: string;
  hero: ReactNode;
  children: ReactNode;
}

/** The layout shared by ovens, microwaves and toasters: the hero, and below it the problems that prevent a start. */
export function CookingFrame({ macAddress, hero, children }: Props) {
  const reach = useReach(macAddress);
  // Only '1' counts as open, so a missing value shows no note. The note also needs the reach to be
  // REACHABLE, so otherwise only the reach notes can appear.
  const isDoorOpen = useParameter('doorStatus', macAddress) === '1';
  const scrollView = useScrollToNews(macAddress);
  return (
    <DashboardContainer ref={scrollView}>
      {hero}
      <ReachNotes macAddress={macAddress} reach={reach} />
      {isDoorOpen && reach === 'REACHABLE' && (
        <Note title="OVEN_DASHBOARD.DOOR_TITLE" description="OVEN_DASHBOARD.DOOR_DESCRIPTION" />
      )}
      {children}
    </DashboardContainer>
  );
}
