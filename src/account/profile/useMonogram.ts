import { useAppSelector } from '@/app/core/hooks';
import { utilsSlice } from '@/services/state/utilsSlice';
import type { SemanticColorKey } from '@/_shared/design-system/model/tokens/createSemanticTokens';
import { avatarColorNameToHex, AVATAR_COLORS } from '../model/avatarColors';
import { authSlice } from '../state/authSlice';

const LIGHT_BLUE = AVATAR_COLORS[3]!.token;

/** The letter that stands for the person, and the colour behind it. Who has given no name is known by the e-mail address. */
export function useMonogram(): { letter: string; backgroundColorKey: SemanticColorKey } {
  const avatar = useAppSelector(utilsSlice.selectors.userAvatarData);
  const name = useAppSelector((state) => {
    const { fullName, email } = authSlice.selectors.userInfoData(state) ?? {};
    return fullName?.trim() || email;
  });
  const [initial = ''] = name ?? '';
  return {
    letter: avatar?.text || initial.toUpperCase(),
    backgroundColorKey: avatarColorNameToHex[avatar?.backgroundColor ?? ''] ?? LIGHT_BLUE,
  };
}
