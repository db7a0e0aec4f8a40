import { fail, ok, type ApiRequest, type Feature } from '../api';
import { HERE } from '../here';
import { financeOf } from '../state/finance';
import { APPROVAL_STEPS, taxServiceOf } from '../state/taxService';

const TAX_NUMBER = /^\d{12}$/;

const DECLINED = { title: 'Request declined', text: 'Create a new request and approve it this time.' };

export const taxService: Feature = (api) => {
  api.post('main', 'fns/checkFnsBindRequest/', ({ user }) => {
    const { request_status } = taxServiceOf(user.shopId);
    return ok({ request_status, ...(request_status === 'FAILED' ? DECLINED : { title: '', text: '' }) });
  });
  api.post('main', 'fns/checkFnsBind/', ({ user }) => {
    const { ban } = taxServiceOf(user.shopId);
    return ok({ success: !ban, error: ban || '', title: ban ? 'Receipts can’t be issued any more' : '' });
  });
  api.post('main', 'fns/approvePage/', () => ok(APPROVAL_STEPS));
  api.post('main', 'fns/sendFnsBindRequest/', ({ user, text }) => {
    if (!TAX_NUMBER.test(text('inn'))) {
      return fail('The tax service does not know this number', {
        hideError: true,
        fields: {
          title: 'The tax service does not know this number',
          msg: 'A self-employed person’s number has 12 digits. Check it and try again.',
          link_title: 'Where do I find it?',
          link: `${HERE}/pages/where-to-find-your-tax-number`,
        },
      });
    }
    Object.assign(taxServiceOf(user.shopId), {
      request_status: 'IN_PROGRESS',
      askedAt: Date.now(),
      isDoomed: text('inn').endsWith('00'),
      ban: 0,
    });
    financeOf(user.shopId).requisites.inn = text('inn');
    return ok();
  });

  const noticesOf = ({ user }: ApiRequest) => taxServiceOf(user.shopId).notices;
  const countUnread = (request: ApiRequest) =>
    noticesOf(request).filter(({ status }) => status === 'NEW').length;
  const isNamed = ({ list }: ApiRequest, id: number) => list('notificationIds').map(Number).includes(id);

  api.get('main', 'fnsNotification/', (request) =>
    ok({ items: noticesOf(request), count_of_unread: countUnread(request) }),
  );
  api.get('main', 'fnsNotification/haveUnread/', (request) => ok({ have_unread: countUnread(request) > 0 }));
  api.post('main', 'fnsNotification/ackNotifications/', (request) => {
    for (const notice of noticesOf(request)) {
      if (isNamed(request, notice.notification_id)) notice.status = 'OLD';
    }
    return ok();
  });
  api.post('main', 'fnsNotification/archNotifications/', (request) => {
    const service = taxServiceOf(request.user.shopId);
    service.notices = service.notices.filter((notice) => !isNamed(request, notice.notification_id));
    return ok();
  });
};
