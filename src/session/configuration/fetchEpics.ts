/*
 * Loads configuration entries from the cloud into the config state, one epic for each kind of
 * entry. A row of the table names the triggering action, the client method and a function that
 * turns the payload into a store action. Some rows pass the payload on unchanged; others first
 * reduce it to what the app needs, such as a flag, a text or a grouping. The rows share no data
 * with each other, so they can be triggered in any order. The assets list is set up apart from the
 * helper, because its request needs an argument.
 */
import type { Action } from '@reduxjs/toolkit';
import type { Observable } from 'rxjs';
import type { ActionCreator } from '@/app/core/defineSlice';
import { locale } from '@/platform/locale/locale';
import { httpClients } from '@/services/httpClients';
import type { Answer, Body } from '@/services/model/endpoint';
import { something } from '@/services/model/shape';
import { groupByWarrantyProvider, quickPairFlags, supportByEmailOf } from '@/services/configuration/model/readEntries';
import { configSlice } from '@/services/configuration/state/configSlice';
import { configEpic } from './configEpic';

const { actions } = configSlice;
/**
 * The rows below hand over this client's methods as plain function values, and fetchEpic calls
 * them without the object. A method used there therefore must not depend on "this", nor need an
 * argument.
 */
const { configMicroservice: client } = httpClients;

/** An epic that requests one item and stores the response. */
const fetchEpic = <Payload>(
  name: string,
  on: ActionCreator<void>,
  call: () => Observable<Answer<Body<Payload>>>,
  store: (payload: Payload) => Action | undefined,
) =>
  configEpic(name, {
    on,
    // Called without the action's payload, which the clients would take as arguments.
    call: () => call(),
    // Only the payload of the response's body reaches a row's function. Rows that destructure its
    // first entry need a list, though it may be empty: the missing gesture entry then becomes an
    // empty text and inventory scanning becomes false. Values arrive as text, so scanning is on
    // for exactly 'true'; 'TRUE' or '1' leaves it off. A row may also return undefined, as the
    // WhatsApp one does without a payload, and then has no action to store.
    store: ({ payload }) => store(payload),
  });

/** Items that are stored as the cloud returns them, or nearly so. */
export const fetchEpics = [
  fetchEpic('retrieveAppUrlsEpic', actions.retrieveAppUrls, client.getAppUrls, actions.storeAppUrls),
  fetchEpic(
    'retrieveDemoExclusionLanguageEpic',
    actions.retrieveDemoExclusionLanguage,
    client.getDemoExclusionLanguage,
    actions.storeDemoExclusionLanguage,
  ),
  fetchEpic(
    'retrieveMatrixUpdate',
    actions.retrieveMatrixUpdate,
    client.getMatrixUpdateConfiguration,
    actions.storeMatrixUpdate,
  ),
  fetchEpic(
    'retrieveSnapAndDryConfig',
    actions.retrieveSnapAndDryConfig,
    client.getSnapAndDryConfiguration,
    actions.storeSnapAndDryConfig,
  ),
  fetchEpic(
    'retrieveFeedbackSupportedLanguages',
    actions.retrieveFeedbackSupportedLanguages,
    client.retrieveFeedbackSupportedLanguages,
    actions.storeFeedbackSupportedLanguages,
  ),
  fetchEpic(
    'retrieveGetfeedbackCampaigns',
    actions.retrieveGetfeedbackCampaigns,
    client.retrieveGetfeedbackCampaigns,
    actions.storeGetfeedbackCampaigns,
  ),
  fetchEpic(
    'retrieveMultiaccountEnabledThisCountry',
    actions.retrieveMultiaccountEnabledThisCountry,
    client.retrieveMultiaccountEnabledThisCountry,
    // It's told by nothing that sharing isn't available.
    (sharing) => actions.storeMultiAccountEnabledThisAccount(something(sharing) ? sharing : null),
  ),
  fetchEpic(
    'retrieveWhatsAppConfigEpic',
    actions.retrieveWhatsAppConfig,
    client.getWhatsappConfiguration,
    (payload) => payload && actions.storeWhatsappConfig(payload),
  ),
  fetchEpic('retrieveQuickPairConfigEpic', actions.retrieveQuickPairConfig, client.getQuickPairFlag, (payload) =>
    actions.storeQuickPairConfig(quickPairFlags(payload)),
  ),
  fetchEpic('retrieveWarrantyConfig', actions.retrieveWarrantyConfig, client.getWarrantyConfiguration, (payload) =>
    actions.storeWarrantyConfig(groupByWarrantyProvider(payload)),
  ),
  fetchEpic(
    'retrieveSupportByEmailConfigEpic',
    actions.retrieveSupportByEmailConfig,
    client.getSupportByEmail,
    (payload) => actions.storeSupportByEmailConfig(supportByEmailOf(payload)),
  ),
  fetchEpic(
    'retrieveMissingGestureSupportConfigEpic',
    actions.retrieveMissingGestureSupportConfig,
    client.getMissingGestureSupport,
    ([first]) => actions.storeMissingGestureSupport(first?.value ?? ''),
  ),
  fetchEpic(
    'retrieveReportEnrollmentConfigEpic',
    actions.retrieveReportEnrollmentConfig,
    client.getReportEnrollmentConfiguration,
    (payload) => payload?.[0] && actions.storeReportEnrollmentConfig(JSON.parse(payload[0].value ?? '')),
  ),
  fetchEpic(
    'retrieveInventoryBarcodeScanningConfigEpic',
    actions.retrieveInventoryBarcodeScanningConfig,
    client.getInventoryBarcodeScanning,
    ([first]) => actions.storeInventoryBarcodeScanningConfig(first?.value === 'true'),
  ),
  /** The entry lists the languages of which the barcodes' products are known. */
  fetchEpic(
    'retrieveSmartInventoryBarcodeScanningConfigEpic',
    actions.retrieveSmartInventoryBarcodeScanningConfig,
    client.getSmartInventoryBarcodeScanning,
    ([first]) => actions.storeSmartInventoryBarcodeScanningConfig(first!.value!.includes(locale.language())),
  ),
  fetchEpic(
    'retrieveTimelapseRetentionDays',
    actions.retrieveTimelapseRetentionDays,
    client.getTimelapseVideo,
    (payload) =>
      actions.storeTimelapseRetentionDaysConfig(payload.find(({ id }) => id === 'retentionDays')?.value ?? ''),
  ),

  configEpic('retrieveAssetsListEpic', {
    on: actions.retrieveAssetsList,
    order: 'inTurn',
    // The action's payload says which assets are wanted and has to reach the client, which
    // fetchEpic would prevent.
    call: (wanted) => client.retrieveAssetsList(wanted),
    // Here the whole body is stored, as this answer isn't unwrapped from a payload field like
    // those above.
    store: (assets) => actions.storeAssetsList(assets),
    loader: actions.setRetrieveConfigLoading,
    failureText: 'Uncaught error in epic retrieve-assets-list:',
  }),
];
