import { logger } from '@/app/core/logger';
import { rootConfig } from '@/app/core/rootConfig';
import { translate } from '@/app/core/translate';
import { DeviceInfoService } from '@/app/frame/utils/DeviceInfoService';
import { Brand } from '@/appliances/model/Brand';

/** The screen that the diagnostic was created on. */
export const Entry = { SERIAL_NUMBER: '0001', CONNECTION: '0002' } as const;

/** The names are those that the chat assistant expects. It must never contain the network's password. */
export interface DiagnosticFacts {
  ENTRY: string;
  /** "S" with the second consent, else "N". */
  C2: string;
  IDSF?: string;
  CONTACTID?: string;
  LANG: string;
  /** `lang` is the longitude. */
  position: { lat: number; lang: number };
  SN?: string;
  SSID?: string;
  LOG: string | number;
  APP?: string;
  brand?: string;
}

const brandCodes: Partial<Record<string, string>> = { [Brand.pelva]: 'QV', [Brand.mordan]: 'QZ', [Brand.tresk]: 'QX' };

/** The chat assistant expects exactly this sentence at the end of a message. */
const CLOSING =
  '%20Al%20fine%20di%20abilitare%20il%20servizio%20correttamente%20inviare%20il%20messaggio%20SENZA%20modificarlo';

export const roundTwoDecimals = (value?: string | number) => Number.parseFloat(String(value)).toFixed(2);

/** The order of the fields is part of the format. */
export function createDiagnosticData(facts: DiagnosticFacts) {
  const { ENTRY, C2, IDSF, CONTACTID, LANG, position, SN, SSID, LOG, APP, brand = '' } = facts;
  logger.log(brand, 'BRAND');
  const GEO = [position.lat, position.lang].map(roundTwoDecimals).join(';');
  const MOD = DeviceInfoService.getInstance().getModel();
  const common = { ENTRY, IDSF, CONTACTID, LANG, GEO, SO: 'android', MOD, C1: 'S', C2, SN };
  if (ENTRY === Entry.SERIAL_NUMBER) return { ...common, LOG };
  return { ...common, SSID: SSID?.replaceAll(' ', ''), APP, BR: brandCodes[brand] ?? '' };
}

function messageOf(facts: DiagnosticFacts) {
  const { CONTACTID: _, ...fields } = createDiagnosticData(facts);
  const written = Object.entries(fields).map(
    ([name, value]) => `${name}=${name === 'GEO' ? value : encodeURIComponent(value ?? '')}`,
  );
  return [...written, CLOSING].join(',');
}

/** With the setting 0 the diagnostic stays out of the message. */
export function createWhatsAppDeepLink(facts: DiagnosticFacts, diagnosticFromWhatsapp: unknown) {
  const text =
    diagnosticFromWhatsapp === 0
      ? encodeURIComponent(translate('ENROLLMENT_COMMON.DIAGNOSTIC.WHATSAPP_MESSAGE_TEXT'))
      : messageOf(facts);
  return `${rootConfig.CLICK_TO_CHAT_URL}/${rootConfig.ENROLLMENT_WA_PHONE_NUMBER}?text=${text}`;
}
