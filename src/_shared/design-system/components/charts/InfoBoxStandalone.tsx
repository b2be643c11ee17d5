/*
 * Shows a favicon, a column of texts with an optional button, and an optional close button in one
 * row. Title, description, button and close button appear when their props are given, so a box
 * with nothing but a type is just the tile. No state is kept here: a press on the close button
 * calls onClose, and the owner has to stop rendering the box.
 */
import type { AnyIcon } from '../../model/AnyIcon';
import type { ButtonRecord } from '../../model/ButtonRecord';
import type { InfoBoxType } from '../../model/infoBoxVariants';
import { Box } from '../Box';
import { ActionButton } from '../button/ActionButton';
import { CloseButton } from '../button/CloseButton';
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';
import { InfoBoxFavicon } from './InfoBoxFavicon';

export interface InfoBoxStandaloneProps {
  /** "outlined" stands out from a white ground. */
  variant?: 'standard' | 'outlined';
  type?: InfoBoxType;
  /**
   * Wins over the icon of the type, while the colours still follow the type.
   */
  iconMonochromeName?: AnyIcon;
  title?: string;
  description?: string;
  /**
   * Spread after the variant and size set below, so a record that holds either of them overrides
   * "secondary" or "sm".
   */
  button?: ButtonRecord;
  onClose?: () => void;
}

/** A message that stands by itself on a page. */
export function InfoBoxStandalone(props: InfoBoxStandaloneProps) {
  const { variant = 'standard', type = 'default', iconMonochromeName, title, description, button, onClose } = props;
  const { semanticTkn, componentTkn } = useDesignSystem();
  const { infoBox } = componentTkn;
  // The border colour is set for both variants; the width of 0 hides it for "standard". The text
  // column takes the remaining width, which keeps the close button at the end.
  return (
    <Box
      flexDirection="row"
      width="100%"
      padding={infoBox.kuv_comp_infoBox_padding}
      gap={infoBox.kuv_comp_infoBox_gap}
      borderRadius={infoBox.kuv_comp_infoBox_cornerRadius}
      borderWidth={variant === 'outlined' ? semanticTkn.borders.kuv_sem_border_weight_1 : 0}
      borderColor={semanticTkn.colors.kuv_sem_color_stroke_outline_secondary}
      backgroundColorKey="kuv_sem_color_surface_containerLow"
    >
      <InfoBoxFavicon type={type} iconMonochromeName={iconMonochromeName} />
      <Box flex={1} gap={semanticTkn.spacing.kuv_sem_spacing_xxs}>
        {!!title && <Typography variant="body_md_bold">{title}</Typography>}
        {!!description && <Typography variant="body_sm_regular">{description}</Typography>}
        {button && (
          <Box paddingTop={semanticTkn.spacing.kuv_sem_spacing_xxs}>
            <ActionButton variant="secondary" size="sm" {...button} />
          </Box>
        )}
      </Box>
      {onClose && <CloseButton onPress={onClose} />}
    </Box>
  );
}

InfoBoxStandalone.displayName = 'InfoBox.Standalone';
