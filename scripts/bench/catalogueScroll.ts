import { control } from '../../marketplace/control';
import { productsOf } from '../../marketplace/state/products';
import { DEMO_SHOP } from '../../marketplace/state/shops';
import { compareLengths } from './lib/compareLengths';

/** The demo shop's own items, over and over. */
function catalogue(count: number) {
  const own = productsOf(DEMO_SHOP);
  const items = Array.from({ length: count }, (_, index) => ({
    ...own[index % own.length],
    id: count - index,
    name: `${count - index}. ${own[index % own.length].name}`,
  }));
  return { items, pages: 1 };
}

void compareLengths({
  name: 'catalogue',
  parts: 'items',
  long: 500,
  short: 20,
  list: 'products_list',
  async open(page, count) {
    // The start asks for the list, and the list once more.
    control({ next: { endpoint: 'product/products/', times: 2, result: catalogue(count) } });
    await page.getByTestId('tab_ProductsCommon').click();
    await page.getByText(`${count}. `).first().waitFor();
  },
});
