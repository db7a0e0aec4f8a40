const STYLE =
  'body{font:18px/1.5 system-ui;max-width:34em;margin:3em auto;padding:0 1em;color:#2d2320}' +
  'h1{color:#2f5d50}img{width:100%;border-radius:12px}';

const toTitle = (name: string) => {
  const words = name.replace(/[^a-z0-9-]/gi, '').replaceAll('-', ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
};

/** The page behind any link of the demo: "/pages/seller-school" is titled "Seller school". */
export function drawPage(name: string): string {
  const title = toTitle(name);
  return (
    `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">` +
    `<title>${title}</title><style>${STYLE}</style><h1>${title}</h1>` +
    `<img alt="" src="/pictures/${encodeURIComponent(name)}.svg">` +
    `<p>The marketplace would show its page here. This one belongs to the demo shop.</p>`
  );
}
