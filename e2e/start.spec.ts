/*
 * Runs npm start as a real child process, takes the address from its output and opens the parts of
 * the app that are loaded late, in two browser pages. Page errors from both are gathered in one
 * list, and the process has to be running still at the end. The output is kept for the whole run,
 * to be printed when the test doesn't pass, and the process is stopped after the test either way.
 */
import { expect, test, type Page } from '@playwright/test';
import { spawn, type ChildProcess } from 'node:child_process';
import { dirname } from 'node:path';

import { keepPermissions } from './device';
import { login, openLoggedOut, PHONES, startAgain } from './journey';
import { choosePhoto, openOrder } from './orderScreen';

const WITH_VIDEO = 'Roses "Red Naomi", 25 pieces';
const WITH_MARKING_CODES = 50409;

let program: ChildProcess;
let terminal = '';

/** Runs the README's first command as somebody at a terminal does, and gives the address that it prints. */
function start() {
  // Node leaves out variables that are undefined, so the child sees no CI at all.
  const env = { ...process.env, CI: undefined };
  // Detached, the child leads a process group of its own, which lets the cleanup stop npm together
  // with what it has started.
  program = spawn('npm', ['start'], { cwd: dirname(__dirname), env, detached: true });
  return new Promise<string>((resolve, reject) => {
    const read = (text: Buffer) => {
      // Output comes in pieces that can split the line, so the search runs over everything read so
      // far.
      terminal += text;
      const address = /The app is ready: (\S+)/.exec(terminal)?.[1];
      if (address) resolve(address);
    };
    program.stdout!.on('data', read);
    program.stderr!.on('data', read);
    // An exit before the address appears fails the start with the output as its message. After
    // that the promise is settled and this has no effect.
    program.on('exit', () => reject(new Error(terminal)));
  });
}

// eslint-disable-next-line no-empty-pattern
test.afterEach(({}, { status }) => {
  if (status !== 'passed') console.log(terminal);
  // The minus sign addresses the whole group. A program that has ended by itself has an exit code
  // and is left alone.
  if (program.exitCode === null) process.kill(-program.pid!);
});

/** This machine has no camera: a drawn picture stands for what it sees. */
const lendCamera = (page: Page) =>
  page.addInitScript(() => {
    navigator.mediaDevices.getUserMedia = async () => {
      const canvas = document.createElement('canvas');
      // A canvas stream gives a new frame only when the canvas is drawn on, so it is painted again
      // every 100 ms.
      setInterval(() => canvas.getContext('2d')!.fillRect(0, 0, 9, 9), 100);
      return canvas.captureStream();
    };
  });

test(
  'npm start holds while each part that is loaded late is opened',
  { tag: '@start' },
  async ({ browser }) => {
    // Each part is bundled when it is first asked for.
    test.setTimeout(600_000);
    const baseURL = await start();
    const errors: Error[] = [];
    const open = async (locale: string) => {
      const page = await browser.newPage({ baseURL, locale });
      // A press may have to wait until its part has been bundled.
      page.setDefaultTimeout(120_000);
      return page.on('pageerror', (error) => errors.push(error));
    };

    const page = await open('en-US');
    await lendCamera(page);
    await keepPermissions(page);
    await openLoggedOut(page);
    await page.getByTestId('btn_start_login').click();
    await page.getByTestId('input_login').fill(PHONES.director);
    await page.getByText('Get code via SMS').click();
    await page.getByTestId('input_smscode').fill('1234');
    await page.getByTestId('order_row_0').waitFor();

    await page.getByTestId('tab_ProductsCommon').click();
    await page.getByTestId('btn_products_create').click();
    await page.getByTestId('product_group_0').click();
    await page.getByTestId('btn_photo_upload').click();
    await choosePhoto(page, page.getByTestId('btn_photo_gallery'));
    await page.getByTestId('btn_photo_crop').waitFor();

    await startAgain(page);
    await page.getByTestId('tab_ProductsCommon').click();
    await page.getByTestId('btn_products_search').click();
    await page.getByTestId('input_products_search').fill(WITH_VIDEO);
    await page
      .getByTestId(/^product_row_/)
      .getByText(WITH_VIDEO)
      .click();
    await page.getByTestId('video_thumb').click();
    await page.getByTestId('product_video').waitFor();

    await openOrder(page, WITH_MARKING_CODES);
    // The wait begins before the press, or a quick answer could be missed.
    const reader = page.waitForResponse(/\.wasm/);
    await page.getByTestId('btn_codes_missing').first().click();
    expect((await reader).ok()).toBe(true);

    // A page from browser.newPage has its own context, so the director's session isn't shared and
    // the language can differ.
    const german = await open('de-DE');
    await login(german, 'newDirector');
    await german.getByText('Bestellungen').first().waitFor();
    await german.getByTestId('btn_reg_step_mainData').click();
    await german.getByTestId('btn_address').click();
    await german.getByTestId('btn_open_map').click();
    await german.getByTestId('btn_map_save').waitFor();

    // The exit code is null while the program runs. Compared together, a failure shows both the
    // code and the errors.
    expect([program.exitCode, errors]).toEqual([null, []]);
  },
);
