export const PetType = { DOG: 'dog', CAT: 'cat' } as const;
export type PetType = (typeof PetType)[keyof typeof PetType];

export const Gender = { FEMALE: 'female', MALE: 'male' } as const;
export type Gender = (typeof Gender)[keyof typeof Gender];

/** Whom a pet's person may call. */
export const PetProfession = { VET: 'VET', GROOMER: 'GROOMER', PET_SITTER: 'PET_SITTER', OTHER: 'OTHER' } as const;
export type PetProfession = (typeof PetProfession)[keyof typeof PetProfession];

/** One for each profession at most. */
export interface PetContact {
  profession: PetProfession;
  name?: string;
  phoneNumber?: string;
  email?: string;
  address?: string;
}

export interface PetVaccination {
  /** The key of the vaccine's name. */
  name: string;
  /** "YYYY-MM-DD". */
  date: string;
}

export interface PetMedicalInfo {
  vaccines?: readonly PetVaccination[];
  /** What the pet is treated for, and with what. */
  therapy?: string;
  sterilization?: boolean;
  /** How the pet gets on with people. */
  people?: string;
}

/** A dog or cat of the account, as the pet service keeps it. */
export interface Pet {
  id: string;
  PK?: string;
  SK?: string;
  name: string;
  /** The address of its photo. */
  image?: string;
  type?: PetType;
  gender?: Gender;
  /** ISO 8601 with the offset of the phone that wrote it. Its day counts as it's written. */
  dob?: string;
  /** Grams; 0 isn't set. */
  weight?: number;
  isHalfBreed?: boolean;
  breed?: string;
  particularSigns?: string;
  microchipCode?: string;
  medicalInfo?: PetMedicalInfo;
  professionals?: readonly PetContact[];
  /** Seconds. */
  createdAtUnix?: number;
}
