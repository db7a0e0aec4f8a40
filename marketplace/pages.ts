const STYLE =
  'body{font:18px/1.5 system-ui;max-width:34em;margin:3em auto;padding:0 1em;color:#2d2320}' +
  'h1{color:#2f5d50}img{width:100%;border-radius:12px}' +
  'button{font:inherit;padding:.6em 2em;border:0;border-radius:8px;color:#fff;background:#2f5d50}';

const toTitle = (name: string) => {
  const words = name.replace(/[^a-z0-9-]/gi, '').replaceAll('-', ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
};

const draw = (title: string, content: string) =>
  `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">` +
  `<title>${title}</title><style>${STYLE}</style><h1>${title}</h1>${content}`;

/** Where the shop pays for what it ordered. One press is enough. */
export const drawPayment = ({ isPaid, title, total }: { isPaid: boolean; title: string; total: string }) =>
  draw(
    title,
    isPaid
      ? '<p>Paid. Thank you! You can go back to the app.</p>'
      : `<form method="post"><p>To pay: ${total}</p><button>Pay</button></form>`,
  );

/** The page behind any link of the demo: "/pages/seller-school" is titled "Seller school". */
export function drawPage(name: string): string {
  const title = toTitle(name);
  return draw(
    title,
    `<img alt="" src="/pictures/${encodeURIComponent(name)}.svg">` +
      `<p>The marketplace would show its page here. This one belongs to the demo shop.</p>`,
  );
}
