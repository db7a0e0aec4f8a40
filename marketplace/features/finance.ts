import { fail, ok, type Feature } from '../api';
import { country, price, sum } from '../countries';
import { earnedThisMonth, type Finance, financeOf, frozenOf, type Method, payOut } from '../state/finance';
import { completeStep } from '../state/registration';
import { shops } from '../state/shops';
import { COURIER, DIRECTOR } from '../state/staff';
import { taxServiceOf } from '../state/taxService';
import type { User } from '../state/users';

const RUSSIA = 1;
const CARD_LIMIT_REACHED = 1001;

const largestPayout = () => price(1000);
const largestSumToCard = () => price(500);

const EU_COUNTRIES = {
  65: 'Germany',
  73: 'Greece',
  85: 'Ireland',
  87: 'Spain',
  88: 'Italy',
  160: 'Poland',
  161: 'Portugal',
  185: 'France',
};

const describeMethods = (finance: Finance) => ({
  types: {
    card: finance.card,
    paypal: finance.paypal,
    chosenType: finance.chosen,
    totalLimitReached: finance.paidToCard >= largestSumToCard(),
  },
});

/** Only there these names stand for the tax number and the number of the bank. */
const isRussian = () => country().id === RUSSIA;

function describeFigures(finance: Finance) {
  return {
    balance: finance.balance.toFixed(2),
    frozenBalance: frozenOf(finance).toFixed(2),
    earnedPerMonth: earnedThisMonth(finance).toFixed(2),
    withdrawLimit: largestPayout(),
    for_withdraw: finance.balance.toFixed(2),
    deposit: '0.00',
    is_marketplace: false,
    weekly_payment: sum(412.3).toFixed(2),
    weekly_additional_payment: sum(96.5).toFixed(2),
    monthly_payment: sum(1630).toFixed(2),
    promocode_balance: sum(24).toFixed(2),
  };
}

function describeRequisites({ shopId }: User) {
  const { requisites } = financeOf(shopId);
  return isRussian() ? { ...requisites, fns_status: taxServiceOf(shopId).request_status } : requisites;
}

/** What the bank would send back. */
const CHECKS: Record<string, { isRight: (value: string) => boolean; msg: string }> = {
  email: { isRight: (value) => /^\S+@\S+\.\S+$/.test(value), msg: 'This is no email address' },
  iban: {
    isRight: (value) => /^[A-Z]{2}\d{2}[A-Z0-9]{11,30}$/.test(value.replace(/\s/g, '')),
    msg: 'An IBAN begins with the country and has 15 to 34 characters',
  },
  inn: {
    isRight: (value) => !isRussian() || /^(\d{10}|\d{12})$/.test(value),
    msg: 'An INN has 10 or 12 digits',
  },
  bik: { isRight: (value) => !isRussian() || /^\d{9}$/.test(value), msg: 'A BIK has 9 digits' },
};

const BANKS = [
  { value: 'Garden Bank', bic: '044525000' },
  { value: 'Bank of the Rivers', bic: '044525111' },
  { value: 'Northern Savings Bank', bic: '044030222' },
];

const COMPANIES = [
  {
    value: 'Peony and Fern LLC',
    inn: '7701234567',
    kpp: '770101001',
    ogrn: '1187746000001',
    legal_address: 'Moscow, Tsvetochnaya Street, 12',
    type: 'LEGAL',
  },
  {
    value: 'Marsh Olivia',
    inn: '770123456789',
    kpp: '',
    ogrn: '318774600000012',
    legal_address: 'Moscow, Sadovaya Street, 3',
    type: 'INDIVIDUAL',
  },
];

const BRAZILIAN_BANKS = [
  { COMPE: '001', ShortName: 'Banco do Jardim' },
  { COMPE: '077', ShortName: 'Banco das Flores' },
  { COMPE: '260', ShortName: 'Caixa Primavera' },
  { COMPE: '341', ShortName: 'Banco Atlântico' },
];

const holds = (value: string, term: string) => value.toLowerCase().includes(term.trim().toLowerCase());

export const finance: Feature = (api) => {
  const listFinance = ({ user, number }: { user: User; number: (name: string) => number }) => {
    if (user.role === COURIER) return fail('Couriers have no access to the finances', { hideError: true });
    const found = financeOf(user.shopId);
    const from = number('offset');
    return ok({
      ...describeMethods(found),
      ...describeFigures(found),
      requisites: describeRequisites(user),
      history: found.history.slice(from, from + (number('limit') || 1)),
      restriction: country().hasPaymentDays
        ? { isActive: true, descText: 'Paid on Tuesdays, and on the first day of the month' }
        : { isActive: false, descText: '' },
      paymentScreens: country().paymentScreens,
      eu_partnership_countries: EU_COUNTRIES,
    });
  };
  api.get('main', 'finance/', listFinance);
  api.post('main', 'finance/', listFinance);

  api.post('main', 'finance/withdraw/', ({ user, number }) => {
    const found = financeOf(user.shopId);
    const amount = number('sum');
    if (user.role !== DIRECTOR) return fail('Only the director can withdraw money');
    if (amount <= 0) return fail('Enter an amount above zero');
    if (country().hasPaymentDays) return fail('You are paid by itself on the payment days');
    if (amount > largestPayout()) return fail(`One payout is ${largestPayout()} at most`);
    if (amount > found.balance) return fail('There is not so much on the balance');
    if (!found.chosen) return fail('Choose first how you want to be paid');
    if (found.chosen === 'card' && found.paidToCard + amount > largestSumToCard()) {
      return fail('No more can be paid to a card', { code: CARD_LIMIT_REACHED, hideError: true });
    }
    payOut(found, amount);
    return ok({ ...describeFigures(found), history: found.history.slice(0, 14) });
  });

  api.post('main', 'finance/addCard/', ({ user, text }) => {
    const found = financeOf(user.shopId);
    if (!text('number')) return fail('Enter the number of the card', { hideError: true });
    Object.assign(found, {
      card: text('number').slice(-4),
      cardHolder: text('card_holder'),
      chosen: 'card',
    });
    completeStep(shops[user.shopId], 'finance');
    return ok({ card_number: found.card, card_holder: found.cardHolder, ...describeMethods(found) });
  });
  api.post('main', 'finance/addPaypal/', ({ user, text }) => {
    const found = Object.assign(financeOf(user.shopId), { paypal: text('paypal'), chosen: 'paypal' });
    completeStep(shops[user.shopId], 'finance');
    return ok(describeMethods(found));
  });
  api.post('main', 'finance/changeWithdrawalMethod/', ({ user, text }) => {
    const found = financeOf(user.shopId);
    found.chosen = text('method') as Method;
    return ok(describeMethods(found));
  });

  api.post('main', 'finance/addLegalInfo/', ({ user, body }) => {
    const wrong = Object.entries(CHECKS).filter(
      ([name, { isRight }]) => body[name] && !isRight(String(body[name])),
    );
    if (wrong.length > 0) {
      const fields = Object.fromEntries(wrong.map(([name, { msg }]) => [name, msg]));
      return fail('Check the details', { fields, hideError: true });
    }
    const found = financeOf(user.shopId);
    found.requisites = body;
    found.chosen ||= 'rs';
    completeStep(shops[user.shopId], 'finance');
    return ok({ requisites: describeRequisites(user), ...describeMethods(found) });
  });
  api.get('main', 'finance/getShopLegalInfo/', ({ user }) => ok(financeOf(user.shopId).legalInfo));
  api.post('main', 'finance/addShopLegalInfo/', ({ user, body }) =>
    ok(Object.assign(financeOf(user.shopId).legalInfo, body)),
  );

  api.post('main', 'dictionary/autocompleteBankSuggestions/', ({ text }) =>
    ok(BANKS.filter(({ value }) => holds(value, text('term')))),
  );
  api.post('main', 'dictionary/autocompleteOrganizationSuggestions/', ({ text }) =>
    ok(COMPANIES.filter(({ value }) => holds(value, text('term')))),
  );
  api.post('main', 'dictionary/autocompleteOrganization/', ({ text }) =>
    ok(COMPANIES.find(({ inn }) => inn.startsWith(text('inn'))) ?? null),
  );

  api.get('second', 'finance/brasilBankList/', () => ok(BRAZILIAN_BANKS));
  api.get('second', 'finance/getAddressByZipCode/', ({ text }) =>
    ok(
      ['Rua das Acácias', 'Rua das Camélias'].map((street, id) => ({
        id,
        zipCode: text('zip'),
        street,
        city: 'São Paulo',
        state: 'SP',
        neighborhood: 'Jardim Paulista',
      })),
    ),
  );
};
