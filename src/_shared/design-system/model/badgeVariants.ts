/*
 * Maps the semantic colours to the looks of two kinds of badges: the dots for an appliance's
 * status and the badges that carry a state. Each function builds a plain table from the tokens
 * it's given and keeps nothing, so another set of tokens needs another call. The variant types are
 * taken from the keys of these tables, which makes the tables the single place where a variant is
 * added or renamed.
 */
import type { SemanticTokens } from './tokens/createSemanticTokens';

/**
 * Narrowed to the two groups that are read here, so a caller needn't have the complete tokens.
 */
interface Tokens {
  semanticTokens: Pick<SemanticTokens, 'colors' | 'borders'>;
}

/** The dots that show whether an appliance can be reached, and the text keys for screen readers. */
export const badgeApplianceStatusVariants = ({ semanticTokens: { colors, borders } }: Tokens) => {
  // Spelled out so that the entries share the same keys; a dot with a border can then turn into
  // one without and no old border remains.
  const plain = { borderWidth: 0, borderColor: 'transparent' };
  // The labels are translation keys, not texts, so they must be translated before a screen reader
  // gets them. Only `offline` has a visible border.
  return {
    remoteControlOn: {
      ...plain,
      backgroundColor: colors.kuv_sem_color_applianceStatus_remoteControlOn,
      accessibilityLabel: 'DS.ACCESSIBILITY.BADGE_STATUS_REMOTE_CONTROL_ON',
    },
    remoteControlOff: {
      ...plain,
      backgroundColor: colors.kuv_sem_color_applianceStatus_remoteControlOff,
      accessibilityLabel: 'DS.ACCESSIBILITY.BADGE_STATUS_REMOTE_CONTROL_OFF',
    },
    offline: {
      backgroundColor: colors.kuv_sem_color_applianceStatus_offlineContainer,
      borderWidth: borders.kuv_sem_border_weight_1,
      borderColor: colors.kuv_sem_color_applianceStatus_offlineStroke,
      accessibilityLabel: 'DS.ACCESSIBILITY.BADGE_STATUS_OFFLINE',
    },
    error: {
      ...plain,
      backgroundColor: colors.kuv_sem_color_applianceStatus_error,
      accessibilityLabel: 'DS.ACCESSIBILITY.BADGE_STATUS_ERROR',
    },
  };
};

/**
 * A union of the table's keys, such as 'offline'; removing an entry turns its uses elsewhere into
 * type errors.
 */
export type BadgeApplianceStatusVariant = keyof ReturnType<typeof badgeApplianceStatusVariants>;

/**
 * Unlike the dots, these have a text or icon colour, and no border or label.
 */
export const badgeStateVariants = ({ semanticTokens: { colors } }: Tokens) => {
  // One object for two variants: `inProgress` and `enabled` look the same, and a change here
  // affects both.
  const success = {
    color: colors.kuv_sem_color_state_onSuccessContainer,
    backgroundColor: colors.kuv_sem_color_state_successContainer,
  };
  return {
    inProgress: success,
    enabled: success,
    warning: {
      color: colors.kuv_sem_color_state_onWarningContainer,
      backgroundColor: colors.kuv_sem_color_state_warningContainer,
    },
    error: {
      color: colors.kuv_sem_color_state_onErrorContainer,
      backgroundColor: colors.kuv_sem_color_state_errorContainer,
    },
    disabled: {
      color: colors.kuv_sem_color_state_onDisabledContainer,
      backgroundColor: colors.kuv_sem_color_state_disabledContainer,
    },
  };
};

/**
 * Follows the keys of the table in the same way as the type of the dots.
 */
export type BadgeStateVariant = keyof ReturnType<typeof badgeStateVariants>;
