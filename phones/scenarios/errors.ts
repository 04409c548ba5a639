/*
 * Throws an error outside any awaited call and checks that it is reported while the member can
 * still open the profile.
 */
import { openMenu, startAsMember } from '../member';
import type { Scenarios } from '../types';

export default {
  async 'an error that nobody has caught takes no screen away'(phone) {
    await startAsMember(phone);
    setTimeout(() => {
      throw new Error('A broken timer');
    }, 0);
    await phone.until(() => phone.problems.length > 0, 'the report of the error');
    const isReport = (problem: string) => /^(log|error): .*A broken timer/.test(problem);
    // Takes only the expected report out, so other problems stay on the list.
    phone.problems = phone.problems.filter((problem) => !isReport(problem));
    await openMenu(phone, 'Profil');
    await phone.see('Berger');
  },
} satisfies Scenarios;
