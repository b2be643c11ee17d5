import type { SemanticColorKey } from '@/_shared/design-system/model/tokens/createSemanticTokens';

export const LIGHT_BLUE = 'kuv_sem_color_widgets_4Light' satisfies SemanticColorKey;

/** The colours that a monogram may have, as the profile service names them. */
export const avatarColorNameToHex: Readonly<Record<string, SemanticColorKey>> = {
  pink: 'kuv_sem_color_widgets_1Light',
  green: 'kuv_sem_color_widgets_2Light',
  orange: 'kuv_sem_color_widgets_3Light',
  lightBlue: LIGHT_BLUE,
  purple: 'kuv_sem_color_widgets_5Light',
  red: 'kuv_sem_color_widgets_6Light',
};
