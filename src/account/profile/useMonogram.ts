import { useAppSelector } from '@/app/core/hooks';
import type { SemanticColorKey } from '@/_shared/design-system/model/tokens/createSemanticTokens';
import { avatarColorNameToHex, LIGHT_BLUE } from '../model/avatarColors';
import { authSlice } from '../state/authSlice';

const { userInfoData } = authSlice.selectors;

/** The letter that stands for the person, and the colour behind it. Who has given no name is known by the e-mail address. */
export function useMonogram(): { letter: string; backgroundColorKey: SemanticColorKey } {
  const color = useAppSelector((state) => userInfoData(state)?.avatarColor) ?? '';
  const [initial = ''] = useAppSelector((state) => {
    const { fullName, email } = userInfoData(state) ?? {};
    return fullName?.trim() || email || '';
  });
  return { letter: initial.toUpperCase(), backgroundColorKey: avatarColorNameToHex[color] ?? LIGHT_BLUE };
}
