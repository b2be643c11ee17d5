import { isHealthData } from './healthData';

const SECRET_NAME =
  /token|passw|pwd|secret|otp$|^code$|verifier|challenge|authori[sz]ation|api-?key|signature|session_?id|credential|cookie|ssid|l(at|ong)itude|vicinity|place_id|personName/i;
const ADDRESS = /\b([a-z][a-z0-9+.-]*:\/\/[^\s?#"']+)[?#][^\s"']*/gi;
const MAX_DEPTH = 6;

/** An appliance's answer, for example, is JSON inside a text. */
function textWithoutSecrets(text: string, depth: number): string {
  if (/^[{[]/.test(text)) {
    try {
      return JSON.stringify(withoutSecrets(JSON.parse(text), depth + 1));
    } catch {
      // An ordinary text.
    }
  }
  return text.includes('://') ? text.replace(ADDRESS, '$1') : text;
}

interface FailedExchange {
  message?: unknown;
  response?: { status?: unknown; data?: unknown };
}

/**
 * A copy of a value that is safe to log, since the log can leave the phone: errors keep their message and the
 * response's status and data, URLs lose their query, and secrets and health data are masked.
 */
export function withoutSecrets(value: unknown, depth = 0): unknown {
  if (typeof value === 'string') return textWithoutSecrets(value, depth);
  if (typeof value !== 'object' || value === null) return typeof value === 'function' ? '[function]' : value;
  if (depth >= MAX_DEPTH) return '[…]';
  if (isHealthData('', value)) return '***';
  if (value instanceof Error) {
    const { message, response } = value as FailedExchange;
    const failure = { message, ...(response && { response: { status: response.status, data: response.data } }) };
    return withoutSecrets(failure, depth + 1);
  }
  if (Array.isArray(value)) return value.map((item) => withoutSecrets(item, depth + 1));
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [
      name,
      (SECRET_NAME.test(name) || isHealthData(name, member)) && member != null && typeof member !== 'boolean'
        ? '***'
        : withoutSecrets(member, depth + 1),
    ]),
  );
}
