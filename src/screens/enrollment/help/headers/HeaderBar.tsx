/*
 * Lays out the bar shared by the enrollment headers and builds its standard buttons. The headers
 * pass an ordered list of buttons, and HeaderBar spreads its last two entries over the slots of
 * PageBar.
 */
import { PageBar } from '@/_shared/design-system/components/page/PageBar';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { translate } from '@/app/core/translate';

export interface BarButton {
  iconMonochromeName: AnyIcon;
  accessibilityLabel: string;
  onPress: () => void;
}

/**
 * Takes a text key and translates it here, so callers must not pass a text that is already
 * translated.
 */
export const barButton = (iconMonochromeName: AnyIcon, label: string, onPress: () => void): BarButton => ({
  iconMonochromeName,
  accessibilityLabel: translate(label),
  onPress,
});
export const helpButton = (onPress: () => void) => barButton('icon.cross.help', 'GLOBALS.GENERAL.HELP', onPress);
export const closeButton = (onPress: () => void) => barButton('icon.common.close', 'DS.ACCESSIBILITY.CLOSE', onPress);
/**
 * The icon shows the present state, while the label names what a press will do: a filled icon goes
 * with the label for removing.
 */
export const favouriteButton = (isFavorite: boolean | undefined, onPress: () => void) =>
  isFavorite
    ? barButton('icon.common.favorite-fill', 'ENROLLMENT_HELP.FAVOURITE.REMOVE', onPress)
    : barButton('icon.common.favorite-outline', 'ENROLLMENT_HELP.FAVOURITE.ADD', onPress);

interface HeaderBarProps {
  title?: string;
  onLeft?: () => void;
  /** Two at most, from left to right. */
  buttons: readonly BarButton[];
}

export function HeaderBar({ title, onLeft, buttons }: HeaderBarProps) {
  // Counted from the end, so a single button takes the outer right slot. For [help, close], close
  // is outermost and help goes beside it; an empty list leaves both slots undefined.
  const last = buttons.at(-1);
  return (
    <PageBar
      title={title && translate(title)}
      leftAction={onLeft}
      furtherAction={buttons.at(-2)}
      rightAction={last?.onPress}
      rightIconName={last?.iconMonochromeName}
      rightAccessibilityLabel={last?.accessibilityLabel}
    />
  );
}
