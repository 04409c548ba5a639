/*
 * Checks that an acceptance of the terms is judged by the HTTP status alone, with a mocked fetch
 * behind the store. `Accepted` with 202 is no JSON, yet it has to count as success.
 */
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { fetchAcceptTos } from './loads';

test.each([
  ['"OK"', 200, true],
  ['true', 200, true],
  ['Accepted', 202, true],
  ['{"code":"REFUSED"}', 400, false],
  ['{}', 500, false],
])(
  'terms whose acceptance is answered with %s and %i count as accepted: %s',
  async (body, status, isAccepted) => {
    const { dispatch } = createAppStore({ token: 'a' });
    globalThis.fetch = jest.fn(async () => new Response(body, { status })) as never;
    const acceptance = dispatch(fetchAcceptTos() as never) as unknown as Promise<void>;
    await expect(
      acceptance.then(
        () => true,
        () => false,
      ),
    ).resolves.toBe(isAccepted);
  },
);
