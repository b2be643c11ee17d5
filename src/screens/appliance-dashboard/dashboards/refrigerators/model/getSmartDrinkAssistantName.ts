import { Brand } from '@/appliances/model/Brand';

const names: { readonly [Name in Brand]?: string } = {
  [Brand.tresk]: 'REF.GENERAL.ADVANCE_DRINK_ASSISTANT',
  [Brand.telvoza]: 'REF.GENERAL.ADVANCE_DRINK_ASSISTANT',
  [Brand.mordan]: 'REF.GENERAL.CHILL_DRINK_ASSISTANT',
  [Brand.quantelo]: 'REF.GENERAL.CHILL_DRINK_ASSISTANT',
};

/** The text key of the drink assistant's name for this brand; without a brand that of the widget. */
export const getSmartDrinkAssistantName = (brand?: Brand) =>
  brand ? (names[brand] ?? 'REF.GENERAL.SMART_DRINK_ASSISTANT') : 'HUBS.WIDGET.SMART_DRINK';
