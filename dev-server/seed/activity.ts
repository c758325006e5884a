import {notify} from '../events';
import type {State} from '../state';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const YUSUF = 1001;
const MARYAM = 1002;

type Line = [sender: number, message: string, type?: string];
/** Ends so many minutes ago; the last lines may still be unseen. */
type Talk = {between: [number, number]; ago: number; unseen?: number; lines: Line[]};

const greeting = (text: string) => JSON.stringify({subType: 'LIKE_PROFILE_MESSAGE', text});

const talks: Talk[] = [
  {
    between: [YUSUF, 1004],
    ago: 6,
    unseen: 2,
    lines: [
      [YUSUF, 'Salam Aisha, your profile made me smile. Who taught you to sew?'],
      [1004, 'Wa alaykum salam! My aunt in Kano. She let me ruin a lot of fabric first.'],
      [YUSUF, 'That is how I learned to cook. Except it was rice.'],
      [1004, 'Ruined rice is a crime in my family, just so you know.'],
      [YUSUF, 'I served my time. My mother is a strict judge.'],
      [1004, 'Then we may get along. What do you teach?'],
      [YUSUF, 'Physics, to teenagers. We dropped eggs off the roof today, for science.'],
      [1004, 'How many survived?'],
      [YUSUF, 'Two. One of them was boiled. There is an inquiry.'],
      [1004, 'dviplm', 'sticker'],
      [1004, 'Night shift tonight, so I will be awake with eleven tiny people and a lot of tea.'],
      [YUSUF, 'May Allah make it an easy one. Do you get a break?'],
      [1004, 'In theory. In practice somebody always loses a dummy.'],
      [YUSUF, 'A great tragedy.'],
      [1004, 'The greatest. How was Jumu’ah?'],
      [YUSUF, 'Good. The imam talked about patience and then the car park tested it.'],
      [1004, 'Every week, everywhere in the world.'],
      [YUSUF, 'My sister asks whether you really run along the canal at six.'],
      [1004, 'Slowly. The ducks overtake me.'],
      [YUSUF, 'I would like to see those ducks.'],
      [1004, 'Perhaps my brother could join us for a coffee near the lock some Saturday?'],
      [YUSUF, 'I would be glad to meet him. I will bring the biryani.'],
      [1004, 'He is convinced already.'],
      [1004, 'So, Saturday?'],
    ],
  },
  {
    between: [YUSUF, 1012],
    ago: 95,
    lines: [
      [1012, 'Assalamu alaykum. A physics teacher! What happens to a river when it freezes from below?'],
      [YUSUF, 'Wa alaykum salam. I have a feeling you know the answer and I am being examined.'],
      [1012, 'Correct. That was the whole exam.'],
      [YUSUF, 'Then I will celebrate with a coffee. Bosnian, if possible.'],
    ],
  },
  {
    between: [YUSUF, 1010],
    ago: 5 * 60,
    lines: [
      [YUSUF, 'Salam Noura, is that your own calligraphy in the background?'],
      [1010, 'Wa alaykum salam, yes! It says "with hardship comes ease".'],
      [YUSUF, 'It is beautiful.'],
    ],
  },
  {
    between: [YUSUF, 1022],
    ago: 20,
    unseen: 1,
    lines: [[1022, 'Salam! My father wants to know whether people in Manchester drink tea without milk.']],
  },
  {between: [YUSUF, 1024], ago: 180, unseen: 1, lines: [[1024, greeting('Fatou sent you a salam'), 'halvobe_message']]},
  {between: [YUSUF, 1006], ago: 26 * 60, lines: [[YUSUF, 'Salam Zeynep, what do twenty-four small philosophers discuss on a Monday?']]},
  {
    between: [YUSUF, 1014],
    ago: 2 * 24 * 60,
    lines: [
      [1014, 'Bonjour Yusuf, do you speak any French?'],
      [YUSUF, 'Enough to order bread and apologise.'],
      [1014, 'C’est déjà beaucoup.'],
    ],
  },
  {
    between: [YUSUF, 1016],
    ago: 41 * 24 * 60,
    lines: [
      [YUSUF, 'Salam Lina, which language do you dream in?'],
      [1016, 'Depends on who is in the dream.'],
    ],
  },
  {
    between: [YUSUF, 1030],
    ago: 9 * 24 * 60,
    lines: [
      [YUSUF, 'Salam Layla, what should I read next?'],
      [1030, 'Something about taking no for an answer.'],
    ],
  },
  {
    between: [YUSUF, 1018],
    ago: 12 * 24 * 60,
    lines: [
      [1018, 'Merhaba Yusuf'],
      [YUSUF, 'Merhaba Elif, how are the exams?'],
    ],
  },
  {
    between: [YUSUF, 1020],
    ago: 15 * 24 * 60,
    lines: [
      [1020, 'Salam, do you like horses?'],
      [YUSUF, 'From a distance. I think it is mutual.'],
    ],
  },
  {
    between: [YUSUF, 1026],
    ago: 18 * 24 * 60,
    lines: [
      [YUSUF, 'Salam Dalia, which poet would you start with?'],
      [1026, 'Al-Mutanabbi, always.'],
    ],
  },
  {
    between: [YUSUF, 1008],
    ago: 20 * 24 * 60,
    lines: [
      [1008, 'Bonjour\u00a0! Mon fils demande si vous connaissez le diplodocus.'],
      [YUSUF, 'Personally? No. But we have mutual friends.'],
    ],
  },
  {
    between: [YUSUF, MARYAM],
    ago: 50,
    unseen: 1,
    lines: [
      [YUSUF, 'Salam Maryam! I walked past an old mill today and thought of your balconies.'],
      [MARYAM, 'وعليكم السلام يوسف، أرسل لي صورة! المباني القديمة تحكي أكثر منا.'],
      [YUSUF, 'I will go back with a camera, in sha Allah.'],
      [MARYAM, 'بانتظارها'],
    ],
  },
  {
    between: [MARYAM, 1003],
    ago: 12,
    unseen: 2,
    lines: [
      [1003, 'السلام عليكم مريم، هل صحيح أنك ترممين الشرفات القديمة؟'],
      [MARYAM, 'وعليكم السلام، أحاول! الشرفة الأخيرة كان فيها عش حمام فانتظرنا الفراخ.'],
      [1003, 'هذا أجمل سبب لتأخير مشروع.'],
      [MARYAM, 'والقارب الأزرق في صورتك، هل هو لك؟'],
      [1003, 'كان لجدي. ما زال يبحر أفضل مني.'],
      [MARYAM, 'wqrgxh', 'sticker'],
      [1003, 'إذا زرت الإسكندرية مع عائلتك فالسمك علي.'],
      [1003, 'والدي يسلم على والدك من الآن.'],
    ],
  },
  {
    between: [MARYAM, 1009],
    ago: 130,
    lines: [
      [1009, 'السلام عليكم، أعجبني كلامك عن العائلة.'],
      [MARYAM, 'وعليكم السلام، شكرا لك. كم عمر ابنتيك؟'],
      [1009, 'سبع سنوات وتسع، والكلمة الأخيرة لهما دائما.'],
    ],
  },
  {between: [MARYAM, 1007], ago: 45, unseen: 1, lines: [[1007, 'Salam Maryam, est-ce que le pain de semoule existe au Caire\u00a0?']]},
  {between: [MARYAM, 1013], ago: 300, unseen: 1, lines: [[1013, greeting('أرسل لك إدريس سلاما'), 'halvobe_message']]},
  {
    between: [MARYAM, 1029],
    ago: 8 * 24 * 60,
    lines: [
      [MARYAM, 'السلام عليكم سليم'],
      [1029, 've aleyküm selam'],
    ],
  },
  {
    between: [MARYAM, 1017],
    ago: 11 * 24 * 60,
    lines: [
      [1017, 'Merhaba Maryam'],
      [MARYAM, 'مرحبا'],
    ],
  },
  {
    between: [MARYAM, 1015],
    ago: 42 * 24 * 60,
    lines: [
      [1015, 'السلام عليكم'],
      [MARYAM, 'وعليكم السلام'],
    ],
  },
];

export const seedActivity = (state: State) => {
  const now = state.now();
  for (const [index, {between, ago, unseen = 0, lines}] of talks.entries()) {
    const id = 501 + index;
    state.conversations.push({id, members: between, hiddenUpTo: {}});
    for (const [place, [sender_id, message, type = 'text']] of lines.entries()) {
      const left = lines.length - 1 - place;
      state.messages.push({
        message_id: 0,
        conversation_id: id,
        sender_id,
        recipient_id: between[0] === sender_id ? between[1] : between[0],
        message,
        type,
        is_seen: left < unseen ? 0 : 1,
        created_on: now - ago * MINUTE - left * 7 * MINUTE - (left > 9 ? DAY : 0),
      });
    }
  }
  // The application tells by its number which message is newer.
  state.messages.sort((a, b) => a.created_on - b.created_on);
  for (const [index, message] of state.messages.entries()) message.message_id = 101 + index;

  state.blocks.push(
    {blocker: YUSUF, blocked: 1018},
    {blocker: 1030, blocked: YUSUF},
    {blocker: MARYAM, blocked: 1017},
    {blocker: 1029, blocked: MARYAM},
  );
  state.likes.push({from: 1024, to: YUSUF}, {from: 1013, to: MARYAM});

  for (const {userID, profile} of state.members.filter(each => each.userID === YUSUF || each.userID === MARYAM)) {
    const others = state.members.filter(each => each.profile.gender !== profile.gender && each.userID !== YUSUF && each.userID !== MARYAM);
    const [first, second, third, fourth, fifth, sixth] = others.map(other => other.userID) as [
      number,
      number,
      number,
      number,
      number,
      number,
    ];
    state.visits.push(
      ...others.slice(0, 13).map((other, index) => ({
        visitor: other.userID,
        visited: userID,
        lastViewedOn: now - (index * 9 + 1) * HOUR,
        count: 1 + (index % 4),
      })),
    );
    state.relations.push(
      {from: first, to: userID, status: 'ac', requestedOn: now - 4 * DAY},
      {from: second, to: userID, status: 'pe', requestedOn: now - 3 * HOUR},
      {from: userID, to: third, status: 'pe', requestedOn: now - DAY},
      {from: userID, to: fifth, status: 'de', requestedOn: now - 6 * DAY},
      {from: sixth, to: userID, status: 'pe', requestedOn: now - 8 * HOUR},
    );
    state.favorites.push(
      {owner: userID, favorite: first, date: now - 2 * DAY},
      {owner: userID, favorite: fourth, date: now - 5 * DAY},
      {owner: first, favorite: userID, date: now - DAY},
    );
    const notices = [
      ['APPROVE_DESCRIPTION', userID, 9 * DAY],
      ['APPROVE_PICTURE', userID, 7 * DAY],
      ['FAVORITE', first, DAY],
      ['FAVORITE', fourth, 2 * HOUR],
    ] as const;
    for (const [event, about, ago] of notices) notify(state, state.member(userID), event, state.member(about), {createdOn: now - ago});
    state.member(userID).unseen = ['profile_visit', 'relation_request', 'user_favorite'];
  }
};
