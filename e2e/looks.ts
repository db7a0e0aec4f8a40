import type { Page } from '@playwright/test';

/** What on the page is too pale to be read: its text and its contrast. */
export const findPaleTexts = (page: Page) =>
  page.evaluate(() => {
    type Color = [red: number, green: number, blue: number, opacity: number];
    const LEAST = 4.5;
    const LEAST_DISABLED = 3;
    /** Agreed accents: the courier's tab, and figures that the marketplace colours itself. */
    const ACCENTS = ['rgb(255, 102, 0)', 'rgb(255, 126, 21)', 'rgb(36, 183, 168)'];

    const WHITE = 'rgb(255, 255, 255)';
    /** Of what explains a choice. */
    const GRAY = 'rgb(153, 153, 153)';

    const read = (text: string): Color => {
      const [red, green, blue, opacity = 1] = (text.match(/[\d.]+/g) ?? []).map(Number);
      return [red, green, blue, opacity];
    };
    const mix = ([r, g, b, opacity]: Color, ground: Color): Color => {
      const over = (part: number, at: number) => part * opacity + ground[at] * (1 - opacity);
      return [over(r, 0), over(g, 1), over(b, 2), 1];
    };
    const lightOf = (color: Color) => {
      const [red, green, blue] = color.map((part) => {
        const share = part / 255;
        return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
      });
      return 0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05;
    };
    const contrastOf = (one: Color, other: Color) => {
      const lights = [lightOf(one), lightOf(other)];
      return Math.max(...lights) / Math.min(...lights);
    };
    const isColourful = ([red, green, blue]: Color) =>
      Math.max(red, green, blue) - Math.min(red, green, blue) > 60;

    const found = new Set<string>();
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const text = texts.currentNode.textContent ?? '';
      const owner = texts.currentNode.parentElement;
      // Icons are letters of a font of their own, which are no letters otherwise.
      if (!owner || !/[\p{L}\p{N}]/u.test(text) || !owner.checkVisibility()) continue;

      let ground: Color = [255, 255, 255, 1];
      let opacity = 1;
      let isOnPicture = false;
      const around: Element[] = [];
      for (let one: Element | null = owner; one; one = one.parentElement) around.unshift(one);
      for (const one of around) {
        const style = getComputedStyle(one);
        const own = read(style.backgroundColor);
        isOnPicture = style.backgroundImage !== 'none' || (isOnPicture && own[3] < 1);
        ground = mix(own, ground);
        opacity *= Number(style.opacity);
      }
      const { color } = getComputedStyle(owner);
      const isAgreed =
        ACCENTS.includes(color) ||
        (color === WHITE && isColourful(ground)) ||
        (color === GRAY && owner.closest('[role=radio]'));
      if (isOnPicture || isAgreed || opacity === 0) continue;

      const [red, green, blue, own] = read(color);
      const contrast = contrastOf(mix([red, green, blue, own * opacity], ground), ground);
      const least = owner.closest('[aria-disabled=true], [disabled]') ? LEAST_DISABLED : LEAST;
      if (contrast < least) found.add(`${text.trim().slice(0, 40)} (${contrast.toFixed(2)})`);
    }
    return [...found];
  });

/** What can be pressed but is easily missed: its name, and how far around its middle it answers. */
export const findSmallTargets = (page: Page) =>
  page.evaluate(() => {
    const HEIGHT = 44;
    const WIDTH = 24;
    const ROLES = ['button', 'link', 'radio', 'checkbox', 'tab', 'switch', 'combobox'];

    /** The name of an item, whose whole row opens the same. */
    const OF_ROW = '[data-testid^=product_row] [role=button]:not([data-testid])';
    // A hint lies over the page until it has been read.
    document.querySelector('[data-testid=hint]')?.parentElement?.style.setProperty('display', 'none');

    const found = new Set<string>();
    for (const one of Array.from(document.querySelectorAll(ROLES.map((role) => `[role=${role}]`).join()))) {
      // A link within a sentence is as high as its line.
      if (getComputedStyle(one).display === 'inline') continue;
      if (one.matches(`[aria-disabled=true], [disabled], ${OF_ROW}`)) continue;
      one.scrollIntoView({ block: 'center', inline: 'center' });
      // That also moves what no finger can scroll.
      for (let frame = one.parentElement; frame; frame = frame.parentElement) {
        if (getComputedStyle(frame).overflowY === 'hidden') frame.scrollTop = 0;
      }
      const { left, top, width, height } = one.getBoundingClientRect();
      const middle = { x: left + width / 2, y: top + height / 2 };
      const answersAt = (x: number, y: number) => one.contains(document.elementFromPoint(x, y));
      // Covered by a screen or a bar.
      if (!answersAt(middle.x, middle.y)) continue;

      const reach = (stepX: number, stepY: number) => {
        let steps = 0;
        while (steps < HEIGHT && answersAt(middle.x + stepX * (steps + 1), middle.y + stepY * (steps + 1))) {
          steps += 1;
        }
        return steps;
      };
      const across = reach(-1, 0) + 1 + reach(1, 0);
      const down = reach(0, -1) + 1 + reach(0, 1);
      // Half a point is lost at either edge.
      if (down < HEIGHT - 1 || across < WIDTH - 1) {
        const name = one.getAttribute('aria-label') ?? one.textContent ?? '';
        found.add(`${one.getAttribute('data-testid') ?? ''} ${name.slice(0, 40)} (${across} x ${down})`);
      }
    }
    return [...found];
  });

/** What is pressed low on the page and then lies below a button that floats there. */
export const findCovered = (page: Page) =>
  page.evaluate(async () => {
    const found: string[] = [];
    const sheet = Array.from(document.querySelectorAll('[aria-modal=true]')).at(-1);
    const controls = 'input, textarea, [role=radio], [role=checkbox]';
    for (const one of Array.from(document.querySelectorAll<HTMLElement>(controls))) {
      if (one.closest('[inert], [aria-hidden=true]') || (sheet && !sheet.contains(one))) continue;
      one.scrollIntoView({ block: 'end' });
      const isCovered = () => {
        const { left, width, top, bottom } = one.getBoundingClientRect();
        return [0.1, 0.5, 0.9].some((share) =>
          [top + 1, bottom - 1].some((y) => {
            const button = document.elementFromPoint(left + width * share, y)?.closest('[role=button]');
            return !!button && !button.contains(one) && !one.parentElement?.parentElement?.contains(button);
          }),
        );
      };
      one.focus({ preventScroll: true });
      one.dispatchEvent(new MouseEvent('click', { bubbles: true }));
      for (let wait = 0; wait < 10 && isCovered(); wait += 1) {
        await new Promise((resolve) => setTimeout(resolve, 100));
      }
      if (isCovered()) found.push(one.getAttribute('data-testid') ?? one.getAttribute('aria-label') ?? '');
    }
    return found;
  });
