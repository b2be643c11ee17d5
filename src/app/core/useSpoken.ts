import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/**
 * Has a phone's screen reader read out a message when it appears, unless its page is covered. In browsers the role
 * "alert" does that, which phones ignore.
 */
export function useSpoken(message: string | false | undefined) {
  const page = use(NavigationContext);
  useEffect(() => {
    if (Platform.OS === 'web' || !message || page?.isFocused() === false) return;
    // After what is being read, such as the name of the button that was pressed.
    AccessibilityInfo.announceForAccessibilityWithOptions(message, { queue: true });
  }, [page, message]);
}
