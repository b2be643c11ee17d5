import 'react-native';

declare module 'react-native' {
  /** Only in browsers, where each part of a page may have a direction of its own. */
  export function useLocaleContext(): { direction: 'ltr' | 'rtl' };
}
