import type { SendCommandRequest } from '@/appliances/model/CommandPayload';

/** Blenders and kettles read some values as numbers, where all others are texts. */
export function withValues(
  request: SendCommandRequest,
  values: Readonly<Record<string, number | string>> = {},
): SendCommandRequest {
  const payload = request.sendCommandPayload;
  return {
    ...request,
    sendCommandPayload: { ...payload, parameters: Object.assign({ ...payload.parameters }, values) },
  };
}
