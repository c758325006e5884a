import type {ComponentType} from 'react';
import {FlatList, Image, type ListRenderItem, Text, View} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import {quizAnswers, quizQuestions} from '../dev-server/seed/questions';
import {getUserProfileData} from '../src/core/records/ProfileRecord';
import {getUserCustomizedQuiz, type QuizQuestionEntry} from '../src/core/records/quizMap';
import {session} from '../src/core/session';
import {MMKVStorageAdapter} from '../src/core/storage/MMKVStorageAdapter';
import {getPeerStore} from '../src/profiles/peers/PeerStore';
import {PeerProfile} from '../src/profiles/peers/Profile';
import {getQuestionText, getShownGender} from '../src/profiles/quiz/answerTexts';
import {iconPaths} from '../src/ui/icons/iconPaths';
import {vt7Images} from '../src/ui/pictures/vt7Images';
import {ThemeProvider} from '../src/ui/theme/observers';
import {getTheme} from '../src/ui/theme/Vt7Theme';

const ID = 1;
const UUID = 'bench';
const TEXT = 'I teach physics at a secondary school, and on weekends I walk along the canal. '.repeat(3);
const CHIPS = [
  'Muslim Sunni',
  '28 years old',
  'Single',
  'In 1 to 2 years',
  '165 Cm',
  '60 Kg',
  'Not a drinker',
  'Wheatish',
  'Non-smoker',
  'None',
];
const ACTIONS = ['FACE_ID', 'STAR', 'SALAM', 'CHAT_BUBBLE'] as const;

const row = {flexDirection: 'row', alignItems: 'center'} as const;
const chip = {...row, height: 26, margin: 4, paddingHorizontal: 8, borderWidth: 1, borderRadius: 13};
const card = {...row, height: 84, marginBottom: 18, padding: 12, borderRadius: 16, gap: 12};
const badge = {width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center'} as const;
const small = {width: 16, height: 16};

const bareCard: ListRenderItem<QuizQuestionEntry> = ({item}) => (
  <View style={card}>
    <View style={badge}>
      <Image source={vt7Images.QuizAnswerIconHouse} style={small} />
    </View>
    <View>
      <Text>{getQuestionText(item, getShownGender(false))}</Text>
      <Text>{item.availableAnswers[0]?.answer_male_arabic}</Text>
    </View>
  </View>
);
const bareTop = (
  <View>
    <Image source={vt7Images.NewAvatarFemale} style={{width: 390, height: 380}} />
    <Text>Maryam, 28</Text>
    <Text>Cairo, Egypt</Text>
    <View style={row}>
      {ACTIONS.map(name => (
        <View key={name}>
          <Svg width={38} height={38} viewBox="0 0 256 256">
            <Path d={iconPaths[name]} fill="#583ECC" />
          </Svg>
          <Text>{name}</Text>
        </View>
      ))}
    </View>
    <View style={{...row, flexWrap: 'wrap'}}>
      {CHIPS.map(text => (
        <View key={text} style={chip}>
          <Text>{text}</Text>
          <Image source={vt7Images.CardQuizAnswerIconWeight} style={small} />
        </View>
      ))}
    </View>
    <Text>{TEXT}</Text>
    <Text>{TEXT}</Text>
  </View>
);
const getKey = ({questionID}: QuizQuestionEntry) => String(questionID);

/** A profile that is known already, and the framework drawing the same boxes and texts. `last` stands on the last card. */
export const createProfiles = (): {ours: ComponentType; bare: ComponentType; last: string} => {
  const chosen = Object.fromEntries(quizQuestions.map(({question_id}) => [question_id, ['1']]));
  const profile = {user_id: ID, uuid: UUID, username: 'Maryam', gender: 'f', age: 28, app_language: session.language, description: TEXT};
  const quiz = getUserCustomizedQuiz({profile, quizQuestions, quizAnswers: quizAnswers(chosen)}) ?? {};
  const peer = getPeerStore(ID);
  peer.setPeerProfile(getUserProfileData({...profile, peerDescription: TEXT, match_status: 'none'}));
  peer.setPeerQuiz(quiz);
  peer.setAlreadyGotFromServer(true);
  MMKVStorageAdapter.cacheCallSetUserAlbum(ID, []);
  MMKVStorageAdapter.cacheCallSetTimedAlbumPictures(Number.MAX_SAFE_INTEGER, ID);
  const entries = Object.values(quiz);
  const last = entries.at(-1);
  return {
    ours: () => (
      <ThemeProvider themeValue={getTheme().getThemeData}>
        <PeerProfile userID={ID} userUUID={UUID} />
      </ThemeProvider>
    ),
    bare: () => (
      <FlatList data={entries} keyExtractor={getKey} renderItem={bareCard} initialNumToRender={15} ListHeaderComponent={bareTop} />
    ),
    last: last ? getQuestionText(last, getShownGender(false)) : '',
  };
};
