import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef, type ContextType } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

function say(message: string, page: ContextType<typeof NavigationContext>) {
  if (page?.isFocused() === false) return;
  // After what is being read, such as the name of the button that was pressed.
  AccessibilityInfo.announceForAccessibilityWithOptions(message, { queue: true });
}

/**
 * Has a phone's screen reader read out a message when it appears, unless its page is covered. In browsers the role
 * "alert" does that, which phones ignore.
 */
export function useSpoken(message: string | false | undefined) {
  const page = use(NavigationContext);
  useEffect(() => {
    if (Platform.OS !== 'web' && message) say(message, page);
  }, [page, message]);
}

/** Changes in quicker succession are typed or tapped: an iPhone would go on reading all of them, long after the last. */
const SUCCESSION_MS = 500;

/** Has an iPhone read out a text when it changes. Elsewhere `aria-live` does that, which iPhones ignore. */
export function useSpokenChange(text: string | undefined) {
  const page = use(NavigationContext);
  const told = useRef(text);
  const changedAt = useRef(0);
  useEffect(() => {
    if (Platform.OS !== 'ios' || text === told.current) return;
    const tell = () => {
      told.current = text;
      if (text) say(text, page);
    };
    const isFirst = Date.now() - changedAt.current > SUCCESSION_MS;
    changedAt.current = Date.now();
    if (isFirst) return tell();
    const timer = setTimeout(tell, SUCCESSION_MS);
    return () => clearTimeout(timer);
  }, [page, text]);
}
