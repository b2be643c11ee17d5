/** Whether a program was made with a detergent maker, whose survey follows it. Takes plain values, not definitions. */
export const isProgramPG = (ancillaryParameters: Readonly<Record<string, unknown>> | undefined) =>
  ancillaryParameters?.partnerProgram === '1';
