/** Vaccines by text key, with the number of years that each lasts. */
export const petVaccineFrequency = [
  { vaccine: 'PET.DOG_VACCINES.BORDETELLA', frequency: 1 },
  { vaccine: 'PET.DOG_VACCINES.BORRELIA', frequency: 1 },
  { vaccine: 'PET.DOG_VACCINES.CANINE_INFLUENCE', frequency: 1 },
  { vaccine: 'PET.DOG_VACCINES.DISTEMPER', frequency: 3 },
  { vaccine: 'PET.DOG_VACCINES.EPATITE', frequency: 3 },
  { vaccine: 'PET.DOG_VACCINES.LEPTOSPIRA', frequency: 1 },
  { vaccine: 'PET.DOG_VACCINES.LEISHMANIA', frequency: 1 },
  { vaccine: 'PET.DOG_VACCINES.OTHER_VACCINE', frequency: 1 },
  { vaccine: 'PET.DOG_VACCINES.PARAINFLUENZA', frequency: 1 },
  { vaccine: 'PET.DOG_VACCINES.PARVOVIRUS', frequency: 3 },
  { vaccine: 'PET.DOG_VACCINES.RABIES', frequency: 3 },
  { vaccine: 'PET.CAT_VACCINES.BORDETELLA', frequency: 1 },
  { vaccine: 'PET.CAT_VACCINES.CALCIVIRUS', frequency: 3 },
  { vaccine: 'PET.CAT_VACCINES.CHLAMYDIA', frequency: 1 },
  { vaccine: 'PET.CAT_VACCINES.FELV', frequency: 1 },
  { vaccine: 'PET.CAT_VACCINES.HERPESVIRUS', frequency: 1 },
  { vaccine: 'PET.CAT_VACCINES.PARVOVIRUS', frequency: 3 },
  { vaccine: 'PET.CAT_VACCINES.OTHER_VACCINE', frequency: 1 },
  { vaccine: 'PET.CAT_VACCINES.RABIES', frequency: 3 },
] as const;

/** The vaccines for dogs or for cats. */
export const vaccinesOf = (type: string | undefined) =>
  petVaccineFrequency.filter(({ vaccine }) => vaccine.startsWith(`PET.${type?.toUpperCase()}_VACCINES.`));
