/*
 * Lays out a favicon and a label in a row, which becomes a radio option once onPress is given. The
 * type reaches the favicon alone, while the selection changes the background and the weight of the
 * text.
 */
import type { InfoBoxType } from '../../model/infoBoxVariants';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';
import { InfoBoxFavicon } from './InfoBoxFavicon';

export interface InfoBoxEmbeddedProps {
  label?: string;
  type?: InfoBoxType;
  /** Highlights the box as selected. */
  isSelected?: boolean;
  /**
   * Without it the box has no role, label or checked state for screen readers. The box keeps no
   * selection of its own: after a press the owner has to pass the new isSelected.
   */
  onPress?: () => void;
}

/** A short message within a panel. */
export function InfoBoxEmbedded({ label, type = 'default', isSelected = false, onPress }: InfoBoxEmbeddedProps) {
  const { infoBox } = useDesignSystem().componentTkn;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      padding={infoBox.kuv_comp_infoBox_padding}
      gap={infoBox.kuv_comp_infoBox_gap}
      borderRadius={infoBox.kuv_comp_infoBox_cornerRadius}
      backgroundColorKey={isSelected ? 'kuv_sem_color_indicator_tertiary' : 'kuv_sem_color_surface_containerHigh'}
      onPress={onPress}
      {...(onPress && {
        accessibilityRole: 'radio',
        accessibilityLabel: label,
        accessibilityState: { checked: isSelected },
      })}
    >
      <InfoBoxFavicon type={type} />
      <Box flex={1}>
        <Typography variant={isSelected ? 'body_sm_bold' : 'body_sm_regular'}>{label}</Typography>
      </Box>
    </Box>
  );
}

InfoBoxEmbedded.displayName = 'InfoBox.Embedded';
