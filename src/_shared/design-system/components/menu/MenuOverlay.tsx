import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import type { MenuAnchor, MenuItem } from '../../model/MenuProps';
import { OverlayWindow } from '../overlay/OverlayWindow';
import { Cover } from '../taps/Cover';
import { DropdownMenuExposed } from './DropdownMenuExposed';

export interface MenuOverlayProps {
  isVisible: boolean;
  items: readonly MenuItem[];
  /** The position of the menu's button in the window. */
  anchor: MenuAnchor;
  onClose: () => void;
  accessibilityLabel: string;
}

const MARGIN = 8;

/** An open menu: below its button if there is space, otherwise above, and always inside the window. */
export function MenuOverlay({ isVisible, items, anchor, onClose, accessibilityLabel }: MenuOverlayProps) {
  const window = useWindowDimensions();
  const [size, setSize] = useState({ width: 0, height: 0 });
  if (!isVisible) return null;

  const below = anchor.y + anchor.height + MARGIN;
  const fitsBelow = below + size.height + MARGIN <= window.height;
  const top = fitsBelow ? below : Math.max(MARGIN, anchor.y - size.height - MARGIN);
  const right = Math.max(MARGIN, Math.min(window.width - anchor.x - anchor.width, window.width - size.width - MARGIN));

  return (
    <OverlayWindow onClose={onClose} accessibilityLabel={accessibilityLabel}>
      <Cover onPress={onClose} />
      <View
        onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
        // Invisible until its size has been measured.
        style={{ position: 'absolute', top, right, maxWidth: window.width - 2 * MARGIN, opacity: size.height ? 1 : 0 }}
      >
        <DropdownMenuExposed items={items} onItemPressed={onClose} accessibilityLabel={accessibilityLabel} />
      </View>
    </OverlayWindow>
  );
}
