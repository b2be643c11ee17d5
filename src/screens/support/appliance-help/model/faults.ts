import { isError } from '@/appliances/model/applianceErrors';
import { isAP, isAW, isDW, isLC, isREF, isWashing, isWD, isWM } from '@/appliances/model/ApplianceType';
import { masksOf } from '@/appliances/model/getErrorCodes';
import type { FaultCatalogue } from '@/services/model/records/FaultCatalogue';
import type { Remedy, Troubleshooting } from '@/services/model/records/supportRecords';
import { fits, text } from '@/services/model/shape';
import { allEntries } from '../../maintenance/check-up/model/checkUpResults';
import type { ApplianceHelpParams } from '../../model/routes';

/** "E07", "07" and "7" are one code. A link may give a number. */
const plain = (code: unknown) =>
  String(code)
    .toUpperCase()
    .replace(/^E(?=0)/, '')
    .replace(/^0+/, '');

/** These types report several faults as one number, with a bit for each. */
const reportsMask = (type: string | undefined) => [isWashing, isREF, isAP, isAW].some((is) => is(type));

/** Water in the base: the tap has to be turned off before anything else is tried. Dryers mean their compressor. */
const isLeak = (code: string, type: string | undefined) =>
  plain(code) === '8' && [isWM, isWD, isDW, isLC].some((is) => is(type));

/** The single faults, the most urgent one first. "E07" names one, whoever reports it. */
export function faultCodesOf({ errorCode, errorCodesHex }: ApplianceHelpParams, applianceType?: string): string[] {
  const codes = [errorCodesHex ?? errorCode ?? []].flat().map(String).filter(isError);
  const single = (code: string) => (reportsMask(applianceType) && !/^E0/i.test(code) ? masksOf(code) : code);
  const urgency = (code: string) => Number(isLeak(code, applianceType));
  return codes.flatMap(single).sort((a, b) => urgency(b) - urgency(a));
}

const isTroubleshooting = (value: unknown): value is Troubleshooting =>
  fits(value, { remedies: [{ errorCode: text, title: text, steps: [{ title: text }] }] });

/**
 * The remedies for these faults in the cloud's response, if it's for this type of appliance. What has none gets the
 * advice of the fault check.
 */
export function remediesFor(
  answer: unknown,
  applianceType: string,
  codes: readonly string[],
  catalogue: FaultCatalogue = {},
): Remedy[] {
  const remedies = isTroubleshooting(answer) && answer.applianceType === applianceType ? answer.remedies : [];
  const advice = allEntries(catalogue).map((fault) => ({ ...fault, steps: [fault] }));
  return codes.flatMap(
    (code) => [...remedies, ...advice].find(({ errorCode }) => plain(errorCode) === plain(code)) ?? [],
  );
}
