/** What may follow the label of a button. */
export const emojis = {
  applause: '👏',
  heart: '❤️',
  leaf: '🌱',
  party: '🎉',
  sparkles: '✨',
  star: '⭐',
  thumbsUp: '👍',
  wave: '👋',
} as const;
