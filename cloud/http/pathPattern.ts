const NAME = /:([A-Za-z]\w*)/g;
const escape = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/**
 * Matches a path with a pattern such as "appliance/:id/history", and returns the placeholders' values; undefined if it
 * doesn't match.
 */
export function pathPattern(pattern: string) {
  const parts = pattern.replace(/\/+$/, '').split(NAME);
  const source = parts.map((part, index) => (index % 2 ? `(?<${part}>[^/]+)` : escape(part))).join('');
  const expression = new RegExp(`^${source}$`);
  return {
    names: (parts.length - 1) / 2,
    read: (path: string): Record<string, string> | undefined => {
      const match = expression.exec(path);
      const values = Object.entries(match?.groups ?? {}).map(([name, value]) => [name, value.replaceAll('%2F', '/')]);
      return match ? (Object.fromEntries(values) as Record<string, string>) : undefined;
    },
  };
}
