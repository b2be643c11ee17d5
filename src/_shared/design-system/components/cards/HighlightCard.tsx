/*
 * Shows a tip or tutorial as an illustration with texts, pressable as a whole. It adds little more
 * than the highlightCard tokens to IllustratedCard, and swaps in IllustratedSkeleton while
 * loading.
 */
import type { IllustrationName } from '@/media/icons/model/illustrations';
import { useDesignSystem } from '../DesignSystemProvider';
import { IllustratedCard } from './IllustratedCard';
import { IllustratedSkeleton } from './IllustratedSkeleton';

interface HighlightCardProps {
  illustrationName?: IllustrationName;
  title?: string;
  description?: string;
  onPress?: () => void;
  isLoading?: boolean;
}

/** A tutorial or another thing worth knowing. */
export function HighlightCard({ isLoading, ...content }: HighlightCardProps) {
  const { highlightCard } = useDesignSystem().componentTkn;
  const frame = {
    minWidth: highlightCard.kuv_comp_highlightCard_minWidth,
    padding: highlightCard.kuv_comp_highlightCard_padding,
    borderRadius: highlightCard.kuv_comp_highlightCard_cornerRadius,
  };
  if (isLoading) {
    // The skeleton's illustrationName is a flag, not a name, so the name is reduced to whether
    // there is one.
    const hasPicture = !!content.illustrationName;
    return <IllustratedSkeleton {...frame} illustrationName={hasPicture} title titleWidth="50%" description />;
  }
  return <IllustratedCard {...frame} {...content} gap={highlightCard.kuv_comp_highlightCard_gap} />;
}

HighlightCard.displayName = 'Cards.Highlight';
