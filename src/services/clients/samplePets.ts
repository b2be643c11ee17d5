import { packagedAddress } from '@/media/pictures/model/contentPicture';
import type { Pet } from '../model/records/Pet';

/** The profiles are complete to different degrees: Luna's nearly, Milo's half, Rocky's hardly. */
export const samplePets: Pet[] = [
  {
    id: 'demo-luna',
    name: 'Luna',
    image: packagedAddress('pet-luna'),
    type: 'dog',
    gender: 'female',
    dob: '2021-04-12T00:00:00.000+02:00',
    weight: 18_500,
    isHalfBreed: true,
    particularSigns: 'A white paw, and one ear that never stands up',
    microchipCode: '380 260 004 871 352',
    medicalInfo: {
      vaccines: [
        { name: 'PET.DOG_VACCINES.RABIES', date: '2025-05-06' },
        { name: 'PET.DOG_VACCINES.DISTEMPER', date: '2025-05-06' },
        { name: 'PET.DOG_VACCINES.LEPTOSPIRA', date: '2026-05-11' },
      ],
      therapy: 'Allergic to chicken',
      sterilization: true,
      people: 'Loves children, barks at bicycles',
    },
    professionals: [
      {
        profession: 'VET',
        name: 'Dr Marta Keller',
        phoneNumber: '+44 113 496 0114',
        address: '8 Linden Road, Leeds',
      },
      { profession: 'GROOMER', name: 'Wet Nose Salon', phoneNumber: '+44 113 496 0172' },
      { profession: 'PET_SITTER', name: 'Jonas next door', phoneNumber: '+44 7700 900129' },
    ],
    createdAtUnix: 1_735_689_600,
  },
  {
    id: 'demo-milo',
    name: 'Milo',
    image: packagedAddress('pet-milo'),
    type: 'cat',
    gender: 'male',
    dob: '2023-08-02T00:00:00.000+02:00',
    weight: 4300,
    breed: 'European Shorthair',
    medicalInfo: {
      vaccines: [
        { name: 'PET.CAT_VACCINES.HERPESVIRUS', date: '2026-09-18' },
        { name: 'PET.CAT_VACCINES.PARVOVIRUS', date: '2024-09-20' },
      ],
    },
    professionals: [{ profession: 'VET', name: 'Dr Marta Keller', phoneNumber: '+44 113 496 0114' }],
    createdAtUnix: 1_748_736_000,
  },
  {
    id: 'demo-rocky',
    name: 'Rocky',
    image: packagedAddress('pet-rocky'),
    type: 'dog',
    gender: 'male',
    createdAtUnix: 1_796_083_200,
  },
];
