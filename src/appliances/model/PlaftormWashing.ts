/** The platforms that laundry appliances are built on, as the model's attribute `platform` names them. */
export const PlaftormWashing = { VQP: 'VQP', JXB: 'JXB' } as const;
export type PlaftormWashing = keyof typeof PlaftormWashing;
