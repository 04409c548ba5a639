/*
 * Runs the tracing functions against an app whose extensions each test chooses itself, once with
 * none and once with a fake that notes what was finished.
 */
import { keepApp } from '~/extensions/trellik.state/app/getApp';
import { finishSpan, finishTransaction, getSpan, startSpan, startTransaction } from './tracing';

const install = (extensions: object) => keepApp({ getExtensions: () => extensions } as never);

// Has to come first: the module keeps its transactions between tests, and one left over would let
// startSpan go on to ask for the extension.
test('without the tracing extension nothing is measured and nothing fails', () => {
  install({});
  expect(startTransaction('start')).toBeNull();
  expect(startSpan('start', 'mount', {}, 'mounting')).toBeNull();
  expect(getSpan('start', 'mount')).toBeNull();
  finishSpan('start', 'mount');
  finishTransaction('start');
});

// The counter tells the two transactions apart. Finishing 'other', a span that never began, adds
// nothing to the list.
test('a span is made in the latest transaction of its name and both finish by name', () => {
  const finished: string[] = [];
  const create = (name: string) => ({ name, finish: () => finished.push(name) });
  const createSpan = jest.fn((_transaction, _data, name: string) => create(name));
  let count = 0;
  const createTransaction = (name: string) => create(`${name} ${++count}`);
  install({ 'marivo.sentry': { createTransaction, createSpan } });

  startTransaction('start');
  const second = startTransaction('start');
  const data = {};
  startSpan('start', 'mount', data, 'mounting');
  expect(createSpan).toHaveBeenCalledWith(second, data, 'mount', 'mounting');
  finishSpan('start', 'other');
  finishSpan('start', 'mount');
  finishTransaction('start');
  expect(finished).toEqual(['mount', 'start 2']);
});
