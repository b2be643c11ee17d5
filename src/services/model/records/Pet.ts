export const PetType = { DOG: 'dog', CAT: 'cat' } as const;
export type PetType = (typeof PetType)[keyof typeof PetType];

export const Gender = { FEMALE: 'female', MALE: 'male' } as const;
export type Gender = (typeof Gender)[keyof typeof Gender];

/** The professions of a pet's contacts. */
export const PetProfession = { VET: 'VET', GROOMER: 'GROOMER', PET_SITTER: 'PET_SITTER', OTHER: 'OTHER' } as const;
export type PetProfession = (typeof PetProfession)[keyof typeof PetProfession];

/** A contact; each profession has at most one. */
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
  /** The illness and its treatment. */
  therapy?: string;
  sterilization?: boolean;
  /** How the pet gets on with people. */
  people?: string;
}

/** A dog or cat, in the format of the pet service. */
export interface Pet {
  id: string;
  PK?: string;
  SK?: string;
  name: string;
  /** The address of its photo. */
  image?: string;
  type?: PetType;
  gender?: Gender;
  /**
   * ISO 8601 with the offset of the phone that saved it. Use the day as written, without converting it to another time
   * zone.
   */
  dob?: string;
  /** In grams. 0 means that it isn't set. */
  weight?: number;
  isHalfBreed?: boolean;
  breed?: string;
  particularSigns?: string;
  microchipCode?: string;
  medicalInfo?: PetMedicalInfo;
  professionals?: readonly PetContact[];
  /** A Unix time in seconds. */
  createdAtUnix?: number;
}

/** A pet in which also what isn't filled in has a value. */
export type WholePet = { [Name in keyof Pet]: Pet[Name] | null };
