import type { SendCommandRequest } from '@/appliances/model/CommandPayload';

/** Merges values into the command. Blenders and kettles expect some of them as numbers instead of strings. */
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
