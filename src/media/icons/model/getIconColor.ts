import { theme } from '@/_shared/design-system/model/kitTheme';

const colors: Readonly<Record<string, string>> = theme.colors;

/** The paint for a colour name of the kit; disabled icons are grey whatever their name. */
export function getIconColor({ disabled, color }: { disabled?: boolean; color?: string | null }): string {
  const name = disabled ? 'grey-400' : color;
  return (name && Object.hasOwn(colors, name) && colors[name]) || theme.colors['black-100'];
}
