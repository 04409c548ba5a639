import type { Scenarios } from '../types';

export default {
  /** The one scenario that holds for any client's menu and languages. */
  async 'the app starts, by its own links, too'(phone) {
    const isOpen = () => phone.top().length > 0 && !phone.isLoading();
    await phone.start();
    await phone.until(isOpen, 'the first screen');
    await phone.restart({ link: `${phone.client.scheme}://` });
    await phone.until(isOpen, 'the first screen after a link');
  },
} satisfies Scenarios;
