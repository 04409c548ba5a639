/*
 * Checks setUpTracing through the global functions it defines, first with an empty registry, then
 * with a fake extension. Each setup replaces the globals, so the second test does not work with
 * those of the first.
 */
import type { Registry } from '~/platform/app-builder';
import { setUpTracing } from './tracing';

test('without a tracing extension the global functions do nothing', () => {
  setUpTracing({});
  expect(createStartupSpan('menu')).toBeUndefined();
  expect(finishStartupSpan('menu')).toBeUndefined();
  expect(finishStartupTransaction()).toBeUndefined();
});

test('with one, spans are measured under the transaction of the start', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  const transaction = { finish: jest.fn() };
  const span = { finish: jest.fn() };
  const tracing = {
    createTransaction: jest.fn(() => transaction),
    createSpan: jest.fn(() => span),
  };
  setUpTracing({ 'marivo.sentry': tracing } as unknown as Registry);
  expect(createStartupSpan('menu')).toBe(span);
  expect(tracing.createSpan).toHaveBeenCalledWith(transaction, '', '', 'menu');
  // From here on finishing throws, so the next call passes only if the error is caught and turned
  // into a warning.
  span.finish.mockImplementation(() => {
    throw new Error('closed');
  });
  finishStartupSpan('menu');
  // No span was created under this name, so the lookup finds nothing to finish.
  finishStartupSpan('unknown');
  expect(warn).toHaveBeenCalledWith('could not finish span menu', expect.any(Error));
  finishStartupTransaction();
  expect(transaction.finish).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});
