import {test as base, expect, type Server} from '../application';
import {Member} from './Member';
import {Phone, type Platform} from './Phone';

/** Each journey has a phone and a server of its own. It fails with whatever would be a red screen or the application's end. */
export const test = base.extend<{platform: Platform; phone: Phone; member: Member}>({
  platform: ['android', {option: true}],
  phone: async ({platform, server}, use) => {
    const phone = new Phone(platform, server);
    await use(phone);
    phone.throwAway();
    expect(phone.errors).toEqual([]);
  },
  member: ({phone}, use) => use(new Member(phone)),
});

export {expect, type Member, type Phone, type Server};
