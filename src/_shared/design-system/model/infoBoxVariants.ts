/*
 * Gives each type of message box its icon and a matching pair of colours from the semantic tokens.
 * The return type requires an entry for each type, and the icon names are checked against the
 * known monochrome icons.
 */
import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';
import type { SemanticTokens } from './tokens/createSemanticTokens';

/**
 * A new type has to get an entry below before the code compiles.
 */
export type InfoBoxType = 'default' | 'suggestion' | 'success' | 'warning' | 'error';

/**
 * Holds what differs between the types; text and layout aren't part of it.
 */
interface InfoBoxVariant {
  /**
   * Doesn't identify the type: `warning` and `error` have the same icon and differ in their
   * colours alone, so a text should make the difference clear as well.
   */
  iconMonochromeName: IconMonochromeName;
  /** The colours of the icon and of its tile. */
  color: string;
  /**
   * The container colour that belongs to `color`; replace the two together.
   */
  backgroundColor: string;
}

/** The icon and the colours of each type of message. */
export const infoBoxVariants = ({
  colors,
}: Pick<SemanticTokens, 'colors'>): Readonly<Record<InfoBoxType, InfoBoxVariant>> => ({
  default: {
    iconMonochromeName: 'icon.cross.info',
    color: colors.kuv_sem_color_onIndicator_tertiary,
    backgroundColor: colors.kuv_sem_color_indicator_tertiary,
  },
  suggestion: {
    iconMonochromeName: 'icon.cool.inspire-me',
    color: colors.kuv_sem_color_theme_premium,
    backgroundColor: colors.kuv_sem_color_theme_premiumContainer,
  },
  success: {
    iconMonochromeName: 'icon.cross.check',
    color: colors.kuv_sem_color_state_onSuccessContainer,
    backgroundColor: colors.kuv_sem_color_state_successContainer,
  },
  warning: {
    iconMonochromeName: 'icon.cross.danger',
    color: colors.kuv_sem_color_state_onWarningContainer,
    backgroundColor: colors.kuv_sem_color_state_warningContainer,
  },
  error: {
    iconMonochromeName: 'icon.cross.danger',
    color: colors.kuv_sem_color_state_onErrorContainer,
    backgroundColor: colors.kuv_sem_color_state_errorContainer,
  },
});
