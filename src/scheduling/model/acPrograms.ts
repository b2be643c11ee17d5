export const IOT_UV_PROGRAM = 'IOT_UV';

export const isProgramNameUV = (programName: string | undefined) => !!programName?.includes(IOT_UV_PROGRAM);

/** The type of a UV program: its own name, if that includes the mode that it's combined with. */
export const uvTypeOf = (programName = '') => (programName.includes(`${IOT_UV_PROGRAM}_AND_`) ? programName : '');

export const isProgramName10HEATING = (programName: string | undefined) => !!programName?.includes('10_HEATING');
