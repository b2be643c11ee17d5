/*
 * Ties the code in the store to local state about its last attempt, and turns both into props for
 * a field and a button. The typed code and its refusal live in the slice, `isLoading` and `failed`
 * in the hook.
 */
import { useState } from 'react';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useWhen } from '@/app/core/useWhen';
import { promoSlice } from '../state/promoSlice';
import { usePromo } from '../usePromo';

/** The field of a code and the button that sends it, which stand apart on the screen. */
export function useCodeEntry() {
  const { promoCode, invalidPromoCode } = useAppSelector(promoSlice.selectors.getPromoInfo);
  const { setPromoCode, validateCodePromo } = usePromo();
  const [isLoading, setIsLoading] = useState(false);
  // Holds the code that failed, not a flag, so an error shows only while the field has that very
  // text.
  const [failed, setFailed] = useState<string>();
  // A refusal ends with the first change of the code.
  useWhen(!invalidPromoCode, () => setFailed(undefined));

  async function send() {
    if (isLoading) return;
    // An empty field is stored as failed, too, which brings up the MISSING text. Before the first
    // press `failed` is undefined, so an untouched field shows no error.
    if (!promoCode.trim()) return setFailed(promoCode);
    setFailed(undefined);
    setIsLoading(true);
    const { meta } = await validateCodePromo();
    setIsLoading(false);
    if (meta.requestStatus === 'rejected') setFailed(promoCode);
  }

  function problem() {
    if (failed !== promoCode) return undefined;
    if (!promoCode.trim()) return translate('PROMO.CODE.MISSING');
    return translate(invalidPromoCode ? 'PROMO.CODE.REFUSED' : 'PROMO.CODE.UNCHECKED');
  }

  const onSubmit = () => void send();
  const button: ButtonRecord = { label: translate('PROMO.CODE.REDEEM'), isLoading, onPress: onSubmit };
  return { field: { value: promoCode, errorMessage: problem(), onChange: setPromoCode, onSubmit }, button };
}
