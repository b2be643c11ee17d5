/*
 * Turns a stain, a fabric and a colour into washing advice by looking each up in its own table and
 * combining the three rows. The tables also supply the values offered for choice, so a new row
 * becomes selectable without another change. A value that its table doesn't know falls back to a
 * cautious row of 30 degrees, so advice comes out for unknown values too.
 */
import type { StainAdvice, StainChoices, StainQuery } from '../model/records/stains';

interface Stain {
  /** The highest temperature that doesn't fix the stain in the fabric. */
  warmest: number;
  preTreatment: string;
  /** Bleach for dyes, enzymes for protein and fat. */
  additive?: 'OXYGEN_BLEACH' | 'ENZYME_BOOSTER';
}

const stains: Record<string, Stain | undefined> = {
  COFFEE: { warmest: 40, preTreatment: 'RINSE_COLD', additive: 'OXYGEN_BLEACH' },
  WINE: { warmest: 40, preTreatment: 'BLOT', additive: 'OXYGEN_BLEACH' },
  FRUIT: { warmest: 40, preTreatment: 'RINSE_COLD', additive: 'OXYGEN_BLEACH' },
  SAUCE: { warmest: 40, preTreatment: 'DISH_SOAP', additive: 'OXYGEN_BLEACH' },
  CHOCOLATE: { warmest: 40, preTreatment: 'DISH_SOAP', additive: 'ENZYME_BOOSTER' },
  OIL: { warmest: 60, preTreatment: 'DISH_SOAP' },
  GRASS: { warmest: 40, preTreatment: 'RUB_DETERGENT', additive: 'ENZYME_BOOSTER' },
  MUD: { warmest: 40, preTreatment: 'BRUSH_OFF' },
  BLOOD: { warmest: 30, preTreatment: 'SOAK_COLD', additive: 'ENZYME_BOOSTER' },
  SWEAT: { warmest: 40, preTreatment: 'RUB_DETERGENT', additive: 'ENZYME_BOOSTER' },
  MAKE_UP: { warmest: 40, preTreatment: 'DISH_SOAP' },
  INK: { warmest: 30, preTreatment: 'ALCOHOL' },
};

interface Care {
  warmest: number;
  program?: string;
  detergent?: string;
  /** True if bleach, enzymes and rubbing would damage it. */
  isFragile?: boolean;
}

const fabrics: Record<string, Care | undefined> = {
  COTTON: { warmest: 60 },
  SYNTHETIC: { warmest: 40, program: 'SYNTHETICS' },
  MIXED: { warmest: 40, program: 'MIXED' },
  WOOL: { warmest: 30, program: 'WOOL_HAND_WASH', detergent: 'WOOL', isFragile: true },
  SILK: { warmest: 30, program: 'DELICATES', detergent: 'WOOL', isFragile: true },
};

/**
 * The colour's program and detergent count only where the fabric names none: white cotton gets
 * IOT_WASH_PERFECT_WHITE, while white synthetic keeps SYNTHETICS but takes POWDER.
 */
const colours: Record<string, Care | undefined> = {
  WHITE: { warmest: 60, program: 'IOT_WASH_PERFECT_WHITE', detergent: 'POWDER' },
  LIGHT: { warmest: 40 },
  COLOURED: { warmest: 40 },
  DARK: { warmest: 30, program: 'DARK_COLOURS', detergent: 'DARK' },
};

/**
 * Object.keys keeps the order of the rows, so moving a row also moves the choice.
 */
export const stainChoices: StainChoices = {
  stainTypology: Object.keys(stains),
  fabricTypology: Object.keys(fabrics),
  garmentColour: Object.keys(colours),
  preTreatment: ['NONE', 'WATER', 'STAIN_REMOVER'],
};

const careful: Care = { warmest: 30 };

/** Of the values for stain, fabric and colour the gentlest is used. */
export function stainAdvice(query: StainQuery): StainAdvice {
  const stain: Stain = stains[query.stain] ?? { ...careful, preTreatment: 'RINSE_COLD' };
  const fabric = fabrics[query.fabric] ?? careful;
  const colour = colours[query.colour] ?? careful;
  const isTreated = query.preTreatment === 'STAIN_REMOVER';
  // Bleach is dropped for DARK only. Enzymes stay, so blood on dark cotton still gets
  // ENZYME_BOOSTER.
  const wouldFade = stain.additive === 'OXYGEN_BLEACH' && query.colour === 'DARK';
  const preTreatment = fabric.isFragile ? 'DAB' : stain.preTreatment;
  // Wine on dark silk: min(40, 30, 30) gives 30, with DELICATES, WOOL, DAB and no additive. After
  // a stain remover the step is RINSE_OUT, even for a fragile fabric, and the additive is left
  // out.
  return {
    temperature: Math.min(stain.warmest, fabric.warmest, colour.warmest),
    program: `PROGRAMS.WM_WD.${fabric.program ?? colour.program ?? 'ACTIVE_WASH'}`,
    detergent: fabric.detergent ?? colour.detergent ?? 'COLOUR',
    preTreatment: isTreated ? 'RINSE_OUT' : preTreatment,
    additive: fabric.isFragile || wouldFade || isTreated ? '' : (stain.additive ?? ''),
  };
}
