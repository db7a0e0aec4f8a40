/** The ways in which a product reaches its customer. */
export interface DeliveryMethods {
  post: boolean;
  courier: boolean;
}

/** Switches one way on or off: where both would be off, the other one comes on. */
export function pressDelivery(
  methods: DeliveryMethods,
  pressed: keyof DeliveryMethods,
  isOn: boolean,
): DeliveryMethods {
  const other = pressed === 'post' ? 'courier' : 'post';
  return { ...methods, [pressed]: isOn, [other]: methods[other] || !isOn };
}
