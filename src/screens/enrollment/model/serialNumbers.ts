export const serialNumberRegex = /^[A-Za-z0-9]{16,20}$/;
export const nineteenDigitCode = /^\d{19}$/;

/** The serial number in a scanned code. Labels print the long numeric one in groups. */
export function readSerialNumber(text: string): string | undefined {
  const digits = text.replace(/[\s-]/g, '');
  if (nineteenDigitCode.test(digits)) return digits;
  return serialNumberRegex.test(text.trim()) ? text.trim().toUpperCase() : undefined;
}
