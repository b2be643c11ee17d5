/*
 * Lists the ways to sign up, each with its provider, title, icon and test ID. The list is built by
 * a function because the e-mail entry's title is translated by the function passed in.
 */
import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';
import { AccessibilityIDs } from './accessibilityIds';

export type SignUpProvider = 'google' | 'facebook' | 'apple' | 'email';

interface SignUpOption {
  id: number;
  provider: SignUpProvider;
  /**
   * Ready to show, not a text key: the three provider names are fixed, so they stay the same in
   * every language.
   */
  title: string;
  icon: IconMonochromeName;
  testID: string;
}

/** The ways to an account. */
export const getOptions = (translate: (key: string) => string): readonly SignUpOption[] => [
  { id: 1, provider: 'google', title: 'Google', icon: 'icon.social.google', testID: AccessibilityIDs.GoogleSignUp },
  {
    id: 2,
    provider: 'facebook',
    title: 'Facebook',
    icon: 'icon.social.facebook',
    testID: AccessibilityIDs.FacebookSignUp,
  },
  { id: 3, provider: 'apple', title: 'Apple', icon: 'icon.social.apple', testID: AccessibilityIDs.AppleSignUp },
  {
    id: 4,
    provider: 'email',
    title: translate('CIAM.SIGN_UP.MAIL'),
    icon: 'icon.cross.mail',
    testID: AccessibilityIDs.EmailSignUp,
  },
];
