import { format } from 'date-fns/format';

/** The day as it's written, which is the same one in every time zone. */
export const dayOfBirth = (dob: string | undefined) => dob?.slice(0, 10) ?? '';

/** A day "YYYY-MM-DD" as the service keeps it: its beginning here, with the offset of this phone. */
export const birthDateOf = (day: string) => format(new Date(`${day}T00:00`), "yyyy-MM-dd'T'HH:mm:ss.SSSxxx");
