/** Whether a program was made with a detergent maker, who asks afterwards how it went. Takes plain values. */
export const isProgramPG = (ancillaryParameters: Readonly<Record<string, unknown>> | undefined) =>
  ancillaryParameters?.partnerProgram === '1';
