interface BoletoEntry {
  id: number;
  name: string;
  sum: number;
  date: string;
}

/** The marketplace has no boletos to send yet. Until it has, this is what a shop in Brazil would read. */
export const sampleBoleto = {
  title: 'Boleto de 9 a 15 de junho',
  payout: 'Pagamento pelos pedidos',
  total: 212.4,
  currency: 'BRL',
  entries: [{ id: 1, name: 'Pedido 51840', sum: 212.4, date: '12.06.2025, 14:30' }] as BoletoEntry[],
  noMore: 'Não há mais pedidos neste período',
};

export const sampleDetails = {
  title: 'Pedido 51840',
  products: {
    name: 'Pago pelo cliente pelos produtos',
    sum: 187.4,
    parts: [
      { name: 'Buquê de rosas', sum: 162.4 },
      { name: 'Cartão', sum: 25 },
    ],
  },
  delivery: { name: 'Pago pelo cliente pela entrega', sum: 25 },
  total: { name: 'Total', sum: 212.4 },
};

export const samplePaymentDay = {
  title: 'Pagamento à loja de 9 a 15 de junho',
  instruction: 'Crie um boleto com este valor e envie-o para o chat do suporte.',
  payout: 'Pagamento à loja',
  sum: 212.4,
  back: 'Voltar aos pagamentos',
};
