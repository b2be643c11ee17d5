/*
 * Builds the refrigerator icon table, in which layered rows depend on their drawing order. A
 * cabinet gets its body and handle first, then the highlighted zone twice: as a faint area at 0.3
 * opacity and as a full outline. UprightAllCabinet highlights the same box as the body, so the
 * whole cabinet lights up. ShoppingListItemIcon holds two drawings at once and switches between
 * them: three dots normally, two lines when editMode is set.
 */
import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { area, body, iconFamily, lines } from '../iconRows.ts';
import { box, ring } from '../shapes.ts';

const { mineShaft, veniceBlu, malibu, pampas } = colors;
/**
 * The family's default, and also the upper layer in edged. There it covers the inner part of the
 * wide dark stroke beneath, so that a thin rim remains visible.
 */
const filled = { from: 'fill', or: mineShaft } as const;
/**
 * For the quick cooling and shock freezing icons: like the default it follows the caller's fill,
 * but falls back to pure black.
 */
const black = { from: 'fill', or: '#000' } as const;

/** A cabinet in which the zone of a mode is highlighted. */
const cabinet = (...highlight: string[]) => ({
  size: [22, 21] as const,
  layers: [
    body(mineShaft, mineShaft, box(4, 1, 14, 19, 1.5)),
    lines(pampas, 'M7 5v3'),
    { ...area(malibu, ...highlight), opacity: 0.3 },
    lines(malibu, ...highlight),
  ],
});

/** A shape in the caller's colour, with a thin dark outline. */
const edged = (motif: string) => [
  { motif, paint: mineShaft, lineWidth: 86 },
  { motif, paint: filled },
];

/** Refrigerators and freezers: their zones and modes, and what lies in them. */
export const refrigerator = iconFamily(
  { size: 40, paint: filled },
  {
    CabinetFreezer: { motif: 'hexagon', paint: { from: 'fill', or: veniceBlu } },
    CabinetFridge: 'humidity_low',
    InventoryFreezerFridgeUprightFre: 'refrigerator',
    UprightAllCabinet: cabinet(box(4, 1, 14, 19, 1.5)),
    UprightFresherZone: cabinet(box(4, 11, 14, 4, 0.5)),
    FreezerNew: { size: 32, layers: edged('hexagon') },
    SuperFreezeNew: { size: 32, layers: edged('superFreeze') },
    QuickCoolV2: { motif: 'quickCool', size: 30, paint: black },
    QuickCoolV2Medium: { motif: 'quickCool', paint: black },
    ShockFreezeMedium: { motif: 'shockFreeze', paint: black },

    ModeNone: 'block',
    ModeEco: 'eco',
    ModeHoliday: 'beach_access',
    ModeSoftFreeze: 'icecream',
    ModeDrink: 'local_drink',
    ModeTea: 'emoji_food_beverage',
    ModeFish: 'tabler:fish',
    ModeFruit: 'tabler:apple',
    FoodMeat: 'tabler:meat',
    FoodChicken: 'tabler:feather',
    FoodPasta: 'ramen_dining',
    FoodColdCuts: 'tabler:sausage',
    Cheese: 'tabler:cheese',
    MilkAndEggs: 'tabler:milk',
    Vegetables: 'tabler:carrot',

    FridgeInventory: 'fridge',
    FreezerInventory: 'freezer',
    PantryInventory: 'cupboard',
    TarNixInventory: 'iceBox',
    UprightInventory: 'refrigerator',
    GenericInventory: 'grocery',
    CustomPosition: 'edit_location_alt',
    alertFilledIcon: 'error-fill',
    deleteListIcon: 'delete',

    ShoppingListItemIcon: [
      area({ when: { editMode: 'none' }, or: veniceBlu }, ring(12, 20, 2), ring(20, 20, 2), ring(28, 20, 2)),
      { ...lines({ when: { editMode: mineShaft }, or: 'none' }, 'M11 16.5h18M11 23.5h18'), lineWidth: 2.5 },
    ],
    BarCodeCheckIn: { motif: 'barcodeIn', paint: { from: 'color', or: mineShaft } },
    BarCodeCheckOut: { motif: 'barcodeOut', paint: mineShaft },
  },
);
