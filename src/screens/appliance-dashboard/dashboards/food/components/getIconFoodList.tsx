/*
 * Chooses the picture of a food list by the list's type. `iconsOf` turns a table of zones into a
 * lookup function, and it's called once for each kind of appliance when the module loads.
 */
import type { ReactElement } from 'react';
import { IconChar } from '@/_shared/kuv-ui/components/visuals/IconChar';
import {
  FreezerInventory,
  FridgeInventory,
  GenericInventory,
  PantryInventory,
  TarNixInventory,
  UprightInventory,
} from '@/generated/icons/refrigerator';
import { Bottles } from '@/generated/icons/wine';

type Draw = (fill?: string) => ReactElement;

const filled = (Icon: typeof GenericInventory): Draw => {
  return (fill) => <Icon fill={fill} />;
};

/**
 * These are spread after the zones, so they would win over a zone with the same name.
 */
const ofAnyAppliance: Record<string, Draw> = {
  wines: (fill) => <Bottles color={fill} fill={fill} size={40} />,
  custom: (fill) => <IconChar iconName="pencil" style={{ fontSize: 40, color: fill }} />,
};

/**
 * An unknown or missing type gets the generic picture.
 */
function iconsOf(zones: Record<string, Draw>) {
  const icons = new Map<string | undefined, Draw>(Object.entries({ ...zones, ...ofAnyAppliance }));
  return (type: string | undefined, fill?: string) => (icons.get(type) ?? filled(GenericInventory))(fill);
}

/** The picture of a food list, by its type. */
export const getIconFoodList = iconsOf({
  fridge: filled(FridgeInventory),
  freezer: filled(FreezerInventory),
  pantry: filled(PantryInventory),
  tar_nix: filled(TarNixInventory),
});

/**
 * Fridge and freezer share one picture here. `pantry` and `tar_nix` aren't listed, so they get the
 * generic one.
 */
export const getIconFoodListForUpright = iconsOf({
  fridge: filled(UprightInventory),
  freezer: filled(UprightInventory),
});
