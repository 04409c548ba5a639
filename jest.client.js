// The code is tested with one app id and one language, whatever config/client.js says.
jest.mock('~/config/client', () => {
  const { client } = jest.requireActual('~/config/client');
  return { client: { ...client, appId: 101, languages: ['de'] } };
});
