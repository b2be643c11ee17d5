const CODE = /^[\w-]{3,64}$/;

/** The code that a QR code holds, alone or as the `promoCode` of a link. */
export function readPromoCode(text: string) {
  const code = /[?&]promoCode=([^&#]*)/.exec(text)?.[1] ?? text.trim();
  return CODE.test(code) ? code : undefined;
}
