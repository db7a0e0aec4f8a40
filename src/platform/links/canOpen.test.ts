import { canOpen } from './canOpen';

test.each([
  ['https://quenvar.example/offer', true],
  ['HTTP://quenvar.example', true],
  ['tel:+34600000003', true],
  ['mailto:shop@quenvar.example', true],
  ['sms:+34600000003', true],
  ['market://details?id=com.qvapp', true],
  ['geo:39.47,-0.37', true],
  ['tg://resolve?domain=shop', true],
  // Other apps have names of their own.
  ['quenvar://shop/1', true],
  ['vorly://sync?shop=1', true],
  ['javascript:alert(1)', false],
  ['JavaScript:alert(1)', false],
  [' javascript:alert(1)', false],
  ['java\nscript:alert(1)', false],
  ['VBScript:MsgBox(1)', false],
  ['data:text/html,<script>alert(1)</script>', false],
  ['file:///data/data/com.qvapp/databases', false],
  ['content://com.android.contacts', false],
  ['intent://scan/#Intent;scheme=https;end', false],
  ['android-app://com.qvapp/https/quenvar.example', false],
  ['blob:https://quenvar.example/1', false],
  ['quenvar.example', false],
  ['//quenvar.example', false],
  ['', false],
])('%j is opened: %s', (url, expected) => {
  expect(canOpen(url)).toBe(expected);
});
