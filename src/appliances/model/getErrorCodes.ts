import { logger } from '@/app/core/logger';

export interface ErrorCode {
  /** The place of its bit, from 1. */
  errorCodes: number;
  /** The value of its bit, as catalogues name it. */
  errorCodesHex: string;
}

/** The faults in a hexadecimal mask such as "1A": one for each bit that is set, the lowest first. */
export function getErrorCodes(errors?: string | null): ErrorCode[] {
  try {
    const [digits = ''] = (errors ?? '').match(/^[\da-f]*/i) ?? [];
    const bits = BigInt(`0x0${digits}`).toString(2).split('').toReversed();
    return bits.flatMap((bit, place) =>
      bit === '1' ? [{ errorCodes: place + 1, errorCodesHex: (2 ** place).toString(16).padStart(2, '0') }] : [],
    );
  } catch (error) {
    logger.log('getErrorCodes function error: ', error);
    return [];
  }
}

/** The masks of these single faults: "1A" stands for "02", "08" and "10". */
export const masksOf = (errors?: string | null) => getErrorCodes(errors).map(({ errorCodesHex }) => errorCodesHex);
