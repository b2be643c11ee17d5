/*
 * Joins a button with a menu whose code sits behind a dynamic import. A press measures the button
 * in the window, and the resulting rectangle both opens the menu and tells it where to appear.
 * Closing clears the rectangle, so each opening measures afresh, for instance after the page has
 * scrolled.
 */
import { useRef, useState, type ComponentRef } from 'react';
import type { View } from 'react-native';
import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';
import type { ButtonVariant } from '../../model/buttonVariants';
import type { MenuAnchor, MenuItem } from '../../model/MenuProps';
import { IconButton } from '../button/IconButton';
import { lazyOverlay } from '../overlay/lazyOverlay';
import type { MenuOverlayProps } from './MenuOverlay';

const MenuOverlay = lazyOverlay<MenuOverlayProps>(
  'MenuOverlay',
  async () => (await import('./MenuOverlay')).MenuOverlay,
);

interface DropdownMenuProps {
  items: readonly MenuItem[];
  /** What the button opens, such as "More". */
  accessibilityLabel: string;
  iconMonochromeName?: IconMonochromeName;
  variant?: ButtonVariant;
}

/** A button that opens a menu beside itself. */
export function DropdownMenu({
  items,
  accessibilityLabel,
  iconMonochromeName = 'icon.cross.more',
  variant = 'secondary',
}: DropdownMenuProps) {
  const button = useRef<ComponentRef<typeof View>>(null);
  // Undefined means closed, so no separate flag can disagree with the position.
  const [anchor, setAnchor] = useState<MenuAnchor>();

  // The measurement arrives in a callback, and the menu opens only then.
  const open = () => button.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));

  // While the menu is closed it gets an anchor of zeros, which has no effect because `isVisible`
  // is false.
  return (
    <>
      <IconButton
        ref={button}
        iconMonochromeName={iconMonochromeName}
        accessibilityLabel={accessibilityLabel}
        variant={variant}
        onPress={open}
      />
      <MenuOverlay
        isVisible={!!anchor}
        anchor={anchor ?? { x: 0, y: 0, width: 0, height: 0 }}
        items={items}
        accessibilityLabel={accessibilityLabel}
        onClose={() => setAnchor(undefined)}
      />
    </>
  );
}

DropdownMenu.displayName = 'Menu.Dropdown';
