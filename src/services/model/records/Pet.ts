/** A dog or cat of the account, as the pet service keeps it. */
export interface Pet {
  id: string;
  PK?: string;
  SK?: string;
  name: string;
  /** The address of its photo. */
  image?: string;
  type?: 'dog' | 'cat';
  gender?: string;
  /** ISO 8601. */
  dob?: string;
  /** Grams; 0 isn't set. */
  weight?: number;
  isHalfBreed?: boolean;
  breed?: string;
  particularSigns?: string;
  microchipCode?: string;
  medicalInfo?: Record<string, unknown>;
  professionals?: readonly { name: string; profession: string; phoneNumber: string }[];
  /** Seconds. */
  createdAtUnix?: number;
}
