/*
 * Arranges the title and temperature of a ModeSummaryCard in one of two orders. With the title
 * first, both get extra spacing; otherwise the temperature leads and the title's height depends on
 * largeTitle and variant.
 */
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';
import { Temperature, type TemperatureProps } from './Temperature';

export interface ModeSummaryHeaderProps {
  title?: string;
  /** Reserves two lines for it. */
  largeTitle?: boolean;
  /** For use beside appliance cards, whose titles take up one line. */
  variant?: 'applianceCard';
  temperature?: TemperatureProps;
  isMuted: boolean;
  isTitleFirst: boolean;
}

export function ModeSummaryHeader(props: ModeSummaryHeaderProps) {
  const { title = '', largeTitle = false, variant, temperature, isMuted, isTitleFirst } = props;
  const { sizes, spacing } = useDesignSystem().semanticTkn;

  const text = (
    <Typography variant="body_md_bold" colorKey={isMuted ? 'kuv_sem_color_state_onDisabledContainer' : undefined}>
      {title}
    </Typography>
  );
  // A muted header keeps the title box even when the title is empty, so its height stays reserved.
  const hasTitle = !!title || isMuted;

  // In this order the title box has the larger minimum height in any case, so largeTitle and
  // variant play no part.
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
  // The applianceCard variant overrules largeTitle: with both set, the box falls back to
  // kuv_sem_size_24.
  const isLarge = largeTitle && variant !== 'applianceCard';
  return (
    <>
      {temperature && <Temperature {...temperature} />}
      {hasTitle && <Box minHeight={isLarge ? sizes.kuv_sem_size_48 : sizes.kuv_sem_size_24}>{text}</Box>}
    </>
  );
}
