/*
 * Holds what the enrollment requests share: the log entry for a failed poll, which passes through
 * `withoutSecrets` first, the transaction id and the GET request to the appliances service.
 */
import { withoutSecrets } from '@/app/core/withoutSecrets';
import { HttpService } from '@/services/HttpService';
import { addressOf } from '@/services/model/microServices';
import { mqttLogger } from '../radio/mqttLogger';

export const logPollFailure = (name: string, error: unknown) =>
  mqttLogger(`${name}() exiting with error=\n${JSON.stringify(withoutSecrets(error), null, 2)}`);

/**
 * The time makes a later submission of the same appliance distinguishable from an earlier one.
 */
export const transactionOf = (identity: string) => `${identity}_${new Date().toISOString()}`;

/** Bypasses the cache, as polling needs the current state. */
export const askAppliancesService = (path: string) =>
  HttpService.getInstance().request$(
    'GET',
    addressOf({ service: 'commands' }),
    path,
    { 'Content-Type': 'application/json;charset=utf-8' },
    {},
    null,
  );
