import { useAppSelector } from '@/app/core/hooks';
import type { SemanticColorKey } from '@/_shared/design-system/model/tokens/createSemanticTokens';
import { authSlice } from '../state/authSlice';

const { userInfoData } = authSlice.selectors;

const LIGHT_BLUE = 'kuv_sem_color_widgets_4Light' satisfies SemanticColorKey;

/** The colours that a monogram may have, as the profile service names them. */
const avatarColorNameToHex: Readonly<Record<string, SemanticColorKey>> = {
  pink: 'kuv_sem_color_widgets_1Light',
  green: 'kuv_sem_color_widgets_2Light',
  orange: 'kuv_sem_color_widgets_3Light',
  lightBlue: LIGHT_BLUE,
  purple: 'kuv_sem_color_widgets_5Light',
  red: 'kuv_sem_color_widgets_6Light',
};

/** The letter that stands for the person, and the colour behind it. Who has given no name is known by the e-mail address. */
export function useMonogram(): { letter: string; backgroundColorKey: SemanticColorKey } {
  const color = useAppSelector((state) => userInfoData(state)?.avatarColor) ?? '';
  const [initial = ''] = useAppSelector((state) => {
    const { fullName, email } = userInfoData(state) ?? {};
    return fullName?.trim() || email || '';
  });
  return { letter: initial.toUpperCase(), backgroundColorKey: avatarColorNameToHex[color] ?? LIGHT_BLUE };
}
