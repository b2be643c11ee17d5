import type { Receipt } from '../model/records/Receipt';

export interface ReceiptSample extends Receipt {
  purchaseDate: string;
  shop: string;
  /** The items on the receipt, with their prices in cents. */
  items: readonly (readonly [name: string, cents: number])[];
}

/** A date relative to the current month, so that there are always valid, expiring and expired warranties. */
const dayOf = (monthsAgo: number, day: number) => {
  const now = new Date();
  return new Date(Date.UTC(now.getFullYear(), now.getMonth() - monthsAgo, day)).toISOString().slice(0, 10);
};

const photo = (name: string) => [{ key: `${name}.jpg` }];

/** The sample receipts of the demo and the local cloud. */
export const receiptSamples = (): readonly ReceiptSample[] => [
  {
    uuid: 'washer-dryer',
    receiptName: 'Washer-dryer',
    category: 'Appliances',
    purchaseDate: dayOf(5, 14),
    imgs: photo('washer-dryer'),
    shop: 'Berger & Sohn',
    items: [
      ['Washer-dryer 9 kg', 84_900],
      ['Delivery, installation', 3990],
      ['Old appliance taken', 0],
    ],
  },
  {
    uuid: 'oven-and-hob',
    receiptName: 'Oven and hob',
    category: 'Appliances',
    purchaseDate: dayOf(23, 22),
    fileType: 'pdf',
    imgs: [{ key: 'oven-and-hob.pdf' }, { key: 'oven-and-hob.jpg' }],
    shop: 'Kitchen Studio Lindner',
    items: [
      ['Built-in oven', 74_900],
      ['Induction hob 60 cm', 52_900],
      ['Connection by electrician', 8900],
    ],
  },
  {
    uuid: 'coffee-grinder',
    receiptName: 'Coffee grinder',
    category: 'Kitchen',
    purchaseDate: dayOf(1, 6),
    imgs: photo('coffee-grinder'),
    shop: 'Coffee Corner',
    items: [
      ['Coffee grinder', 12_900],
      ['Espresso beans 1 kg', 2490],
    ],
  },
  {
    uuid: 'headphones',
    receiptName: 'Headphones',
    category: 'Electronics',
    purchaseDate: dayOf(30, 18),
    imgs: photo('headphones'),
    shop: 'Sound & Vision',
    items: [
      ['Headphones, wireless', 17_900],
      ['Case', 1990],
    ],
  },
];
