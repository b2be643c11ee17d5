import { format } from 'date-fns/format';

/** The date as stored, without converting the time zone. */
export const dayOfBirth = (dob: string | undefined) => dob?.slice(0, 10) ?? '';

/** Converts "YYYY-MM-DD" to the service's format: midnight in the phone's time zone. */
export const birthDateOf = (day: string) => format(new Date(`${day}T00:00`), "yyyy-MM-dd'T'HH:mm:ss.SSSxxx");
