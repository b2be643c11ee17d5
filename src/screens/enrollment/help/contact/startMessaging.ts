/*
 * Collects what the enrollment knows into a diagnostic and opens the chat with it. The setting
 * from the configuration decides which way the diagnostic takes: inside the message, or into the
 * storage for a page of the app. All facts come from the one state that is passed in, so the
 * message and the stored copy agree.
 */
import { authSlice } from '@/account/state/authSlice';
import type { AppState } from '@/app/core/AppState';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { NavigationService } from '@/app/core/NavigationService';
import { openAddress } from '@/app/core/openAddress';
import { mixpanelEnrollmentCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { storage } from '@/platform/storage/storage';
import { currentLanguage } from '@/session/configuration/currentLanguage';
import { configSlice } from '@/services/configuration/state/configSlice';
import { enrollmentSelectors as selectors } from '../../state/enrollmentSlice';
import { createDiagnosticData, createWhatsAppDeepLink, Entry, type DiagnosticFacts } from './diagnostic';

/**
 * Written as `LOG` if the error has this code or if there is no error at all.
 */
const UNKNOWN_SERIAL_NUMBER = '1005';

/**
 * Missing values get defaults here. Without coordinates both become 0, which
 * `createDiagnosticData` writes as "0.00;0.00". Account ids that are null become undefined, so
 * they disappear from the stored JSON.
 */
function factsOf(state: AppState, ENTRY: string, hasSecondConsent: boolean): DiagnosticFacts {
  const { applianceTypeName, brand } = selectors.getApplianceData(state);
  const { latitude = 0, longitude = 0 } = selectors.applianceCoords(state) ?? {};
  const person = authSlice.selectors.userInfoData(state);
  const { errorCode = 'UNKNOWN_SERIAL_NUMBER' } = selectors.error(state) ?? {};
  return {
    ENTRY,
    C2: hasSecondConsent ? 'S' : 'N',
    IDSF: person?.sfPersonAccountId ?? undefined,
    CONTACTID: person?.sfPersonContactId ?? undefined,
    LANG: currentLanguage(),
    position: { lat: latitude, lang: longitude },
    SN: selectors.getSerialNumber(state),
    SSID: selectors.getWifiCredentials(state)?.wifiName,
    LOG: errorCode === 'UNKNOWN_SERIAL_NUMBER' ? UNKNOWN_SERIAL_NUMBER : errorCode,
    APP: applianceTypeName,
    brand,
  };
}

/** Opens the chat after consent. A diagnostic that isn't in the message is stored for the page `ProblemAnalysis`. */
export async function startMessaging(state: AppState, entry: string, hasSecondConsent: boolean) {
  mixpanelEnrollmentCtaInteraction({ ctaType: MixpanelCtaTypes.CHATBOT_ENROLLMENT_DONE });
  const facts = factsOf(state, entry, hasSecondConsent);
  const setting = configSlice.selectors.getDiagnosticFromWhatsappConfig(state);
  void openAddress(createWhatsAppDeepLink(facts, setting));
  // Only the number 0 leads on to storing. A setting that isn't loaded or is the text '0' counts
  // as "in the message", just as in `createWhatsAppDeepLink`.
  if (setting !== 0) return;
  const stored = {
    createdAt: String(Date.now()),
    diagnostic: createDiagnosticData(facts),
    completed: entry === Entry.SERIAL_NUMBER ? false : undefined,
  };
  // The page opens only after the data is written, since it is there to read it. If writing fails,
  // the person simply stays where they are. `completed` is false for a serial number entry and
  // otherwise left out, because JSON drops undefined.
  await storage.setItem(AsyncStorageKeys.DIAGNOSTIC_DATA, JSON.stringify(stored)).then(
    () => NavigationService.navigate('ProblemAnalysis'),
    () => undefined,
  );
}
