/*
 * Picks the icon for a place from its type and name.
 */
import { colors } from '@/_shared/design-system/model/legacyColors';
import { CustomPosition, FreezerInventory, FridgeInventory, PantryInventory } from '@/generated/icons/refrigerator';

/**
 * Looked for in the text key that a built-in place has as its name.
 */
const builtIn = [
  ['.FRIDGE', FridgeInventory],
  ['.FREEZER', FreezerInventory],
] as const;

export function getPositionIcon(type: string, name: string, fill?: string) {
  if (type !== 'default') return <CustomPosition fill={fill} />;
  // Built-in places matching neither part get the pantry icon.
  const Icon = builtIn.find(([part]) => name.includes(part))?.[1] ?? PantryInventory;
  return <Icon fill={fill ?? colors.blackGrey} />;
}
