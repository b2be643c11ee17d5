import type { SemanticColorKey } from '@/_shared/design-system/model/tokens/createSemanticTokens';

interface AvatarColor {
  labelKey: string;
  token: SemanticColorKey;
  /** As the profile service names it. */
  apiValue: string;
}

/** The colours that a person can choose for their monogram. */
export const AVATAR_COLORS: readonly AvatarColor[] = [
  { labelKey: 'GLOBALS.COLORS.PINK', token: 'kuv_sem_color_widgets_1Light', apiValue: 'pink' },
  { labelKey: 'GLOBALS.COLORS.GREEN', token: 'kuv_sem_color_widgets_2Light', apiValue: 'green' },
  { labelKey: 'GLOBALS.COLORS.ORANGE', token: 'kuv_sem_color_widgets_3Light', apiValue: 'orange' },
  { labelKey: 'GLOBALS.COLORS.LIGHT_BLUE', token: 'kuv_sem_color_widgets_4Light', apiValue: 'lightBlue' },
  { labelKey: 'GLOBALS.COLORS.PURPLE', token: 'kuv_sem_color_widgets_5Light', apiValue: 'purple' },
  { labelKey: 'GLOBALS.COLORS.RED', token: 'kuv_sem_color_widgets_6Light', apiValue: 'red' },
];

export const avatarColorNameToHex: Readonly<Record<string, SemanticColorKey>> = Object.fromEntries(
  AVATAR_COLORS.map(({ apiValue, token }) => [apiValue, token]),
);
