import { apiErrorMiddleware } from '@/core/request/apiErrorMiddleware';
import { sendHttp } from '@/platform/http';
import { FB_SERVICES } from '@/platform/services';

jest.mock('@/platform/http', () => ({ sendHttp: jest.fn(async () => ({})) }));

test('a refused address is told to the marketplace, and kept from the crash service', () => {
  const log = jest.spyOn(FB_SERVICES.crashlytics, 'log');
  const url = 'https://api.example/order/deliveryIntervals/?order_id=50386&address=Avinguda&token=SECRET';
  const payload = {
    config: { method: 'post', url },
    data: { status: 0, errors: [{ msg: 'No such place' }] },
  };
  const next = jest.fn();
  apiErrorMiddleware({} as never)(next)({ type: 'orders/INTERVALS_FULFILLED', payload });

  expect(next).toHaveBeenCalledWith({ type: 'orders/INTERVALS_REJECTED', payload });
  expect(log).toHaveBeenCalledWith(expect.stringContaining('order_id=50386&address=&token='));
  const reported = decodeURIComponent(String(jest.mocked(sendHttp).mock.calls[0][0].data));
  expect(reported).toContain('order_id=50386&address=Avinguda&token=');
  expect(reported).not.toContain('SECRET');
});
