import type {MatchmakerConversation, MatchmakerMessage, State} from '../state';
import {uuidOf} from './members';

export type Matchmaker = {
  halviraUUID: string;
  arabic: string;
  english: string;
  picture: string;
  category: string;
  country: string;
  age: number;
  /** Arabic, English, French, Turkish. */
  description: [string, string, string, string];
};

const matchmakerUUID = (number: number) => `4a1a11ca-0000-4000-8000-${String(number).padStart(12, '0')}`;

export const matchmakers: Matchmaker[] = [
  {
    halviraUUID: matchmakerUUID(1),
    arabic: 'أم خالد',
    english: 'Um Khaled',
    picture: 'um-khaled.webp',
    category: 'HALVIRAS_KSA_SPECIALITY',
    country: 'SA',
    age: 52,
    description: [
      'أوفق بين العائلات منذ عشرين عاما',
      'I have been bringing families together for twenty years',
      'Je rapproche des familles depuis vingt ans',
      'Yirmi yıldır aileleri bir araya getiriyorum',
    ],
  },
  {
    halviraUUID: matchmakerUUID(2),
    arabic: 'هدى',
    english: 'Huda',
    picture: 'huda.webp',
    category: 'HALVIRAS_DIVORCED_SPECIALITY',
    country: 'JO',
    age: 44,
    description: [
      'أساعد من يبدأ من جديد',
      'I help people who are starting again',
      'J’aide celles et ceux qui recommencent',
      'Yeniden başlayanlara yardım ediyorum',
    ],
  },
  {
    halviraUUID: matchmakerUUID(3),
    arabic: 'سعاد',
    english: 'Suad',
    picture: 'suad.webp',
    category: 'HALVIRAS_MISYAR_SPECIALITY',
    country: 'KW',
    age: 48,
    description: [
      'أستمع أولا ثم أقترح',
      'I listen first and suggest later',
      'J’écoute d’abord, je propose ensuite',
      'Önce dinler, sonra öneririm',
    ],
  },
];

const DAY = 24 * 60 * 60 * 1000;

export const newMatchmakerMessage = (
  state: State,
  senderUUID: string,
  message: string,
  changes: Partial<MatchmakerMessage> = {},
): MatchmakerMessage => ({
  messageID: state.nextID(),
  senderUUID,
  message,
  messageType: 'text',
  subType: '',
  response: -1,
  link: '',
  createdOn: state.now(),
  isSeen: false,
  ...changes,
});

export const seedMatchmaking = (state: State) => {
  const halviraUUID = matchmakerUUID(1);
  const now = state.now();
  const start = (kind: MatchmakerConversation['kind'], members: number[], messages: MatchmakerMessage[]) =>
    state.matchmaking.push({
      kind,
      conversationID: state.nextID(),
      members,
      halviraUUID,
      createdOn: now - 4 * DAY,
      messages,
      isBlocked: false,
      deletedBy: [],
      exitedBy: [],
    });
  const write = (sender: string, message: string, daysAgo: number, changes?: Partial<MatchmakerMessage>) =>
    newMatchmakerMessage(state, sender, message, {createdOn: now - daysAgo * DAY, isSeen: true, ...changes});

  start(
    '101M',
    [1001],
    [
      write(halviraUUID, 'Salam Yusuf, I may have found somebody for you. She is a nurse, she laughs easily and she runs.', 3),
      write(halviraUUID, 'Aisha, 30, lives in London and would like to get to know you.', 1, {messageType: 'automated', isSeen: false}),
    ],
  );
  start(
    '101M',
    [1002],
    [
      write(halviraUUID, 'السلام عليك يا مريم، عندي لك اقتراح طيب.', 3),
      write(halviraUUID, 'عمر، 35 سنة، يعيش في الإسكندرية ويود التعرف عليك.', 1, {messageType: 'automated', isSeen: false}),
    ],
  );
  start(
    '102',
    [1001, 1012],
    [
      write(halviraUUID, 'Welcome, both of you. Yusuf teaches physics, Hana studies rivers. I will be quiet now.', 2),
      write(uuidOf(1012), 'Salam Yusuf! I hear we both like water that does what it is told.', 1.9, {isSeen: false}),
    ],
  );
  start(
    '102',
    [1002, 1009],
    [
      write(halviraUUID, 'أهلاً بكما، مريم مهندسة معمارية وعبد الله طبيب أسنان.', 2),
      write(uuidOf(1009), 'السلام عليكم مريم، تشرفت بك.', 1.9, {isSeen: false}),
    ],
  );
};
