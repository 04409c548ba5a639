/*
 * Checks the attributes that fitHtmlElement gives an image at a maximum width of 360; undefined
 * means that the element can stay as it is. In the first row 800 by 400 shrinks to a width of 360
 * and a height of 400 * 360 / 800 = 180.
 */
import type { HtmlNode } from '~/platform/kit';
import { fitHtmlElement } from './fitHtmlElement';

const getFitted = (attribs: HtmlNode['attribs']) => {
  const element: HtmlNode = { name: 'img', attribs, children: [], parent: null };
  return fitHtmlElement(element, 360)?.attribs;
};

// A width of 100% gives no ratio, so the height is dropped. The semicolon inside url() must not
// end a declaration.
test.each([
  ['too wide', { width: '800', height: '400' }, { style: '', width: '360', height: '180' }],
  ['narrow', { width: '200', height: '100' }, { style: '', width: '200', height: '100' }],
  ['of no plain width', { width: '100%', height: '9' }, { style: '', width: '100%' }],
  [
    'with a gap in its style',
    { style: 'color: red; margin: ; background: url(data:a;b)' },
    { style: 'color: red; background: url(data:a;b)' },
  ],
  ['without width and gaps', { style: 'color: red' }, undefined],
])('fits an element %s', (_, attributes, expected) => {
  expect(getFitted(attributes)).toEqual(expected);
});
