export const IOT_UV_PROGRAM = 'IOT_UV';

export const isProgramNameUV = (programName: string | undefined) => !!programName?.includes(IOT_UV_PROGRAM);

/** A UV program that names the mode it runs with is its own type. */
export const uvTypeOf = (programName = '') => (programName.includes(`${IOT_UV_PROGRAM}_AND_`) ? programName : '');

export const isProgramName10HEATING = (programName: string | undefined) => !!programName?.includes('10_HEATING');
