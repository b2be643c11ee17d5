/*
 * Builds the client for the enrollment service from its endpoint table.
 */
import { defineMicroservice } from '../defineMicroservice';
import { enrollmentEndpoints } from '../model/enrollmentEndpoints';

export const EnrollmentMicroservice = defineMicroservice({ service: 'enrollment', endpoints: enrollmentEndpoints });
