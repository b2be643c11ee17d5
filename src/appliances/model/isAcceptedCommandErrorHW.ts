interface Failure {
  response?: { data: unknown };
}

interface OwnAnswer {
  message?: { resultCode?: unknown; commandName?: unknown } | null;
}

/** A heat-pump water heater responds to a start with this error code although it has accepted it. */
export function isAcceptedCommandErrorHW({ response }: Failure, type: string | undefined) {
  const { resultCode, commandName } = (response?.data as OwnAnswer | null | undefined)?.message ?? {};
  return type === 'HW' && commandName === 'startProgram' && resultCode === 1;
}
