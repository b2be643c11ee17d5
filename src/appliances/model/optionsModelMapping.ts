/** The slot in which a washing machine's model keeps each of its options. */
export const optionsModelMapping = {
  prewash: 'opt1',
  hygiene: 'opt2',
  anticrease: 'opt3',
  goodNight: 'opt4',
  extraRinse1: 'opt5',
  extraRinse2: 'opt6',
  extraRinse3: 'opt7',
  acquaplus: 'opt8',
} as const;
