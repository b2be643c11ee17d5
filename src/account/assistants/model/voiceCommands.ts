import type { GlyphName } from '@/media/icons/model/glyphs';

interface VoiceCommands {
  /** Names its texts. texts: ASSISTANTS.COMMANDS.* */
  id: string;
  titleKey: string;
  icon: GlyphName;
  commands: readonly string[];
}

/** What can be said to an assistant, by kind of appliance. */
export const voiceCommands: readonly VoiceCommands[] = [
  { id: 'WASH', titleKey: 'WM.name', icon: 'appliances-washing-machine', commands: ['START', 'LEFT', 'STOP'] },
  { id: 'DISHES', titleKey: 'DW.name', icon: 'appliances-dishwasher', commands: ['START', 'LEFT'] },
  { id: 'OVEN', titleKey: 'OV.name', icon: 'appliances-oven', commands: ['HEAT', 'LEFT', 'STOP'] },
  { id: 'CLIMATE', titleKey: 'AC.name', icon: 'appliances-air-conditionair', commands: ['ON', 'COOLER', 'OFF'] },
  { id: 'ROBOT', titleKey: 'RVC.name', icon: 'appliances-vacuum-robot', commands: ['START', 'HOME'] },
];
