/** Makes every text nearly half as long again, as German ones are, and leaves {{variables}} alone. */
export const longTexts = (texts: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(texts).map(([key, text]) => [
      key,
      text.replace(/\{\{.*?\}\}|\p{L}{4,}/gu, (word) =>
        word.startsWith('{') ? word : word + word.slice(-Math.ceil(word.length * 0.4)),
      ),
    ]),
  );
