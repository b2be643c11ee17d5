/*
 * Draws a tile for a mode or zone, in the order icon, header, description, badges. The card
 * derives two things for ModeSummaryHeader: whether it is muted, from isDisabled, and whether the
 * title precedes the temperature, from the icon. Its width can adapt to the screen, so that tiles
 * may share a row.
 */
import { Children, type ReactNode } from 'react';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';
import { CardFrame } from './CardFrame';
import { ModeSummaryHeader, type ModeSummaryHeaderProps } from './ModeSummaryHeader';
import { useHalfPage } from './useHalfPage';

/**
 * The two omitted props are worked out from isDisabled and icon, so callers can't set them against
 * the state of the card.
 */
interface ModeSummaryCardProps extends Omit<ModeSummaryHeaderProps, 'isMuted' | 'isTitleFirst'> {
  description?: string;
  /** Gives it up to three lines instead of two. */
  largeDescription?: boolean;
  isFullWidth?: boolean;
  onPress?: () => void;
  isDisabled?: boolean;
  badges?: ReactNode[];
  icon?: ReactNode;
  /**
   * Replaces the minimum height from the tokens, so the card can still grow beyond it.
   */
  customHeight?: number;
}

/** A mode, zone or feature with its setting. It starts with its icon, or else with the temperature. */
export function ModeSummaryCard(props: ModeSummaryCardProps) {
  const { title, description, isFullWidth, largeDescription, largeTitle, variant, onPress, isDisabled = false } = props;
  const { badges, temperature, icon, customHeight } = props;
  const { modeSummaryCard: card } = useDesignSystem().componentTkn;
  const halfPage = useHalfPage();
  // Children.toArray drops null, undefined and booleans and gives the elements keys. A list such
  // as [false, null] therefore becomes empty, and no blank badge row is drawn.
  const shownBadges = Children.toArray(badges);
  // Unless the card has the full width, its minimum width is the smaller of the token and
  // halfPage: with a token of 160 and a halfPage of 150 it would be 150. This lets it shrink below
  // the token on a small screen, while flexGrow fills what is left of the row.
  return (
    <CardFrame
      flexGrow={1}
      width={isFullWidth ? '100%' : undefined}
      minWidth={isFullWidth ? undefined : Math.min(card.kuv_comp_modeSummaryCard_minWidth, halfPage)}
      minHeight={customHeight ?? card.kuv_comp_modeSummaryCard_minHeight}
      gap={card.kuv_comp_modeSummaryCard_gap}
      padding={card.kuv_comp_modeSummaryCard_padding}
      borderRadius={card.kuv_comp_modeSummaryCard_cornerRadius}
      onPress={onPress}
      isDisabled={isDisabled}
    >
      {icon}
      <ModeSummaryHeader
        title={title}
        largeTitle={largeTitle}
        variant={variant}
        temperature={temperature}
        isMuted={isDisabled}
        isTitleFirst={!!icon}
      />
      {!!description && (
        <Typography
          variant="body_sm_regular"
          colorKey={isDisabled ? 'kuv_sem_color_state_onDisabledContainer' : 'kuv_sem_color_onSurface_secondary'}
          numberOfLines={largeDescription ? 3 : 2}
        >
          {description}
        </Typography>
      )}
      {shownBadges.length > 0 && (
        <Box flexDirection="row" flexWrap="wrap" gap={4}>
          {shownBadges}
        </Box>
      )}
    </CardFrame>
  );
}

ModeSummaryCard.displayName = 'Cards.ModeSummary';
