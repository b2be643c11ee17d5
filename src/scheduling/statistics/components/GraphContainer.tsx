/*
 * Puts a titled section around its children and keeps one local flag that says whether the
 * explaining drawer is open. The section's link raises the flag, and the drawer lowers it through
 * the same setter. Link and drawer both depend on `drawerSubtitle`, so without it neither is
 * shown.
 */
import { useState, type ReactNode } from 'react';
import { translate } from '@/app/core/translate';
import type { LegendItem } from '../model/LegendItem';
import { MoreInfoDrawer } from './MoreInfoDrawer';
import { SectionWrapper } from './SectionWrapper';

export interface GraphContainerProps {
  /** Text keys. Without the last there is no more to tell. */
  sectionTitle: string;
  sectionSubtitle: string;
  drawerSubtitle?: string;
  legenda?: readonly LegendItem[];
  /**
   * Reaches the section through the rest props, as `children` does.
   */
  showBadgeNew?: boolean;
  children: ReactNode;
}

/** A figure under its title, with a drawer that explains it. */
export function GraphContainer({
  sectionTitle,
  sectionSubtitle,
  drawerSubtitle,
  legenda,
  ...section
}: GraphContainerProps) {
  const [isExplained, setIsExplained] = useState(false);
  // Translated once, since the section and the drawer carry the same title.
  const title = translate(sectionTitle);
  return (
    <>
      <SectionWrapper
        {...section}
        title={title}
        subtitle={translate(sectionSubtitle)}
        onMoreInfo={drawerSubtitle ? () => setIsExplained(true) : undefined}
      />
      {!!drawerSubtitle && (
        <MoreInfoDrawer
          isDrawerVisible={isExplained}
          setIsDrawerVisible={setIsExplained}
          title={title}
          description={translate(drawerSubtitle)}
          legenda={legenda}
        />
      )}
    </>
  );
}
