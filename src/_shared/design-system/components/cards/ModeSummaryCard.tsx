import { Children, type ReactNode } from 'react';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';
import { CardFrame } from './CardFrame';
import { Temperature, type TemperatureProps } from './Temperature';
import { useHalfPage } from './useHalfPage';

interface ModeSummaryHeaderProps {
  title?: string;
  /** Reserves two lines for it. */
  largeTitle?: boolean;
  /** For use beside appliance cards, whose titles take up one line. */
  variant?: 'applianceCard';
  temperature?: TemperatureProps;
  isMuted: boolean;
  isTitleFirst: boolean;
}

function ModeSummaryHeader(props: ModeSummaryHeaderProps) {
  const { title = '', largeTitle = false, variant, temperature, isMuted, isTitleFirst } = props;
  const { colors, sizes, spacing } = useDesignSystem().semanticTkn;

  const text = (
    <Typography variant="body_md_bold" color={isMuted ? colors.kuv_sem_color_state_onDisabledContainer : undefined}>
      {title}
    </Typography>
  );
  const hasTitle = !!title || isMuted;

  if (isTitleFirst) {
    return (
      <>
        {hasTitle && (
          <Box minHeight={sizes.kuv_sem_size_48} marginBottom={spacing.kuv_sem_spacing_sm}>
            {text}
          </Box>
        )}
        {temperature && (
          <Box marginTop={spacing.kuv_sem_spacing_xxl}>
            <Temperature {...temperature} />
          </Box>
        )}
      </>
    );
  }
  const isLarge = largeTitle && variant !== 'applianceCard';
  return (
    <>
      {temperature && <Temperature {...temperature} />}
      {hasTitle && <Box minHeight={isLarge ? sizes.kuv_sem_size_48 : sizes.kuv_sem_size_24}>{text}</Box>}
    </>
  );
}

interface ModeSummaryCardProps extends Omit<ModeSummaryHeaderProps, 'isMuted' | 'isTitleFirst'> {
  description?: string;
  /** Gives it up to three lines instead of one. */
  largeDescription?: boolean;
  isFullWidth?: boolean;
  onPress?: () => void;
  isDisabled?: boolean;
  badges?: ReactNode[];
  icon?: ReactNode;
  customHeight?: number;
}

/** A mode, zone or feature with its setting. It starts with its icon, or else with the temperature. */
export function ModeSummaryCard(props: ModeSummaryCardProps) {
  const { title, description, isFullWidth, largeDescription, largeTitle, variant, onPress, isDisabled = false } = props;
  const { badges, temperature, icon, customHeight } = props;
  const { semanticTkn, componentTkn } = useDesignSystem();
  const { modeSummaryCard: card } = componentTkn;
  const { colors } = semanticTkn;
  const halfPage = useHalfPage();
  const shownBadges = Children.toArray(badges);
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
          color={isDisabled ? colors.kuv_sem_color_state_onDisabledContainer : colors.kuv_sem_color_onSurface_secondary}
          numberOfLines={largeDescription ? 3 : 1}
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
