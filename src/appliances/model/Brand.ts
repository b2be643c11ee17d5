/** The maker's brands. Contents of the brand `all` apply to every one. */
export const Brand = {
  mordan: 'mordan',
  pelva: 'pelva',
  telvoza: 'telvoza',
  quantelo: 'quantelo',
  tresk: 'tresk',
  kUv: 'kUv',
  soltra: 'soltra',
  feldarin: 'feldarin',
  all: 'all',
  pimbrook: 'pimbrook',
  widget: 'Widget',
  drusev: 'drusev',
  korbe: 'korbe',
  vux: 'vux',
} as const;
export type Brand = (typeof Brand)[keyof typeof Brand];
