import { expect, test } from 'vitest';
import { battle } from '../state.ts';
import { toSafeMarkup } from './safe_markup.ts';

const shown = (markup: string, make_link?: Parameters<typeof toSafeMarkup>[1]) => {
  const place = document.createElement('div');
  place.append(toSafeMarkup(markup, make_link));
  return place.innerHTML;
};

test.each([
  ['<b>Ann</b> hits <font color="#FF0000">Orcs</font>.<br>', undefined],
  ['<p align="center"><u>1</u> &amp; <span style="color: red;">2</span></p>', undefined],
  ['<center><img src="i/combat/star.png?v=4" width="20"></center>', undefined],
  ['<img src="https://content.test/i/a.png">', undefined],
  ['<img src="https://evil.test/i/a.png">', ''],
  ['<img src="i/../battle.php?move=1">', ''],
  ['<img src="i/%2e%2e/battle.php?move=1">', ''],
  ['<b onclick="steal()" class="over_all" id="pole">x</b>', '<b>x</b>'],
  ['<script>steal()</script><svg onload="steal()"></svg><iframe src="x"></iframe>', ''],
  ['<a href="https://evil.test">Ann</a><input value="x">', 'Ann'],
  ['<div style="position: fixed; inset: 0; background: url(//evil.test)">x</div>', '<div>x</div>'],
  ['5 < 6 <b>open', '5 &lt; 6 <b>open</b>'],
])('%s', (markup, expected = markup) => {
  battle.dcdn_path = 'https://content.test/';
  expect(shown(markup)).toBe(expected);
});

test('the caller makes the links, and is only given web addresses', () => {
  const link = (address: string) => Object.assign(document.createElement('a'), { title: address });
  expect(shown('<a href="https://a.test/">x</a><a href="javascript:steal()">y</a>', link)).toBe(
    '<a title="https://a.test/">x</a>y',
  );
});
