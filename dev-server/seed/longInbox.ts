import type {State} from '../state';
import {seedMember} from './members';
import {people} from './people';

const FIRST_NEW = 1000;
const HOUR = 60 * 60 * 1000;

/** As after a year of use: the member has a chat with so many new members, the last written an hour after the one before. */
export const seedLongInbox = (state: State, userID: number, size: number) => {
  const others = people.filter(({gender, status}) => gender !== state.member(userID).profile.gender && !status);
  const now = state.now();
  for (let index = 0; index < size; index++) {
    const person = others[index % others.length];
    if (!person) return;
    const peer = seedMember({...person, username: `${person.username} ${index + 1}`, pictures: 0}, FIRST_NEW + index, now);
    const conversation_id = state.nextID();
    state.members.push(peer);
    state.conversations.push({id: conversation_id, members: [userID, peer.userID], hiddenUpTo: {}});
    const sent = {
      conversation_id,
      message: `Message ${index + 1}`,
      type: 'text',
      is_seen: 1,
      created_on: now - (size - index) * HOUR,
    } as const;
    state.messages.push(
      {...sent, message_id: state.nextID(), sender_id: userID, recipient_id: peer.userID},
      {...sent, message_id: state.nextID(), sender_id: peer.userID, recipient_id: userID},
    );
  }
};
