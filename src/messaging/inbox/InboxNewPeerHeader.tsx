import type {ReactNode} from 'react';
import {View} from 'react-native';
import {getOneCountry} from '../../core/location/countries';
import {AppTranslations} from '../../i18n/AppTranslations';
import {UserPicture} from '../../profiles/album/UserPicture';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getProfileStore} from '../../profiles/peers/ProfileStore';
import type {AttributeType} from '../../profiles/quiz/attributes';
import {QuizAnswerChip} from '../../profiles/quiz/QuizAnswerChip';
import {Icon, type IconName} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getUserInboxNewStore} from './InboxNewStore';

type Props = {userID: number};

const CardPosition = withLiteObserverAndTheme(function CardPosition({theme}) {
  const {childX, newHvColors} = theme;
  const {entriesCount, currentEntryIndex} = getUserInboxNewStore();
  const text = {fontSize: 3.3, fontFamily: 'MEDIUM', numberOfLines: 1} as const;
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      style={{paddingHorizontal: 2.2 * childX, borderRadius: 3 * childX, backgroundColor: newHvColors.BACKGROUND}}
    >
      <ThemedText {...text} color={newHvColors.NAVY}>
        {entriesCount}
      </ThemedText>
      <ThemedText {...text} color={newHvColors.NAVY}>
        {' / '}
      </ThemedText>
      <ThemedText {...text} color={newHvColors.PINK}>
        {currentEntryIndex + 1}
      </ThemedText>
    </FlexBox>
  );
});

const NameAndAge = withLiteObserverAndTheme<Props>(function NameAndAge({theme, userID}) {
  const {childX, newHvColors} = theme;
  const {peerProfile, peerUsername} = getPeerStore(userID);
  const text = {fontSize: 4.5, fontFamily: 'SEMI-BOLD', numberOfLines: 1, color: newHvColors.NAVY} as const;
  return (
    <FlexBox fDirection="row" fAlign="center" style={{width: 50 * childX, justifyContent: 'flex-end'}}>
      <ThemedText {...text} style={{marginHorizontal: childX}}>
        {peerProfile.basic_info.age || 0}
      </ThemedText>
      <ThemedText {...text}>{AppTranslations.get('COMMA')}</ThemedText>
      <ThemedText {...text} style={{maxWidth: 42 * childX}}>
        {peerUsername}
      </ThemedText>
    </FlexBox>
  );
});

const Place = withLiteObserverAndTheme<{icon: IconName; text: string}>(function Place({theme, icon, text}) {
  const {unitX, childX, childY, newHvColors} = theme;
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      style={{width: 70.1 * unitX, height: 5.4 * childY, justifyContent: 'flex-end', gap: 1.1 * childX}}
    >
      <ThemedText
        fontSize={3.3}
        fontFamily="REGULAR"
        color={newHvColors.GRAY_TEXT}
        textAlign="right"
        numberOfLines={1}
        style={{width: 65.7 * unitX}}
      >
        {text}
      </ThemedText>
      <Icon name={icon} size={3.3 * childX} color={newHvColors.GRAY_TEXT} reversed={false} />
    </FlexBox>
  );
});

const country = (code: string) => getOneCountry({by: 'CODE', code}) ?? '';

const Places = withLiteObserverAndTheme<Props>(function Places({userID}) {
  const {residence_country, residence_city_name, residence_city_name_back_up, origin_country} =
    getPeerStore(userID).peerProfile.nationality;
  const residence = [country(residence_country), residence_city_name || residence_city_name_back_up].filter(Boolean).join(' - ');
  return (
    <>
      <Place icon="LOCATION" text={residence} />
      <Place icon="FLAG" text={country(origin_country)} />
    </>
  );
});

const chips: AttributeType[][] = [
  ['MARITAL_STATUS', 'EDUCATION'],
  ['RELIGION', 'WEIGHT', 'HEIGHT'],
];

const ProfileAnswersText = withLiteObserverAndTheme<Props>(function ProfileAnswersText({theme, userID}) {
  const {gender} = getPeerStore(userID).peerProfile.basic_info;
  return (
    <FlexBox fDirection="column" fAlign="flex-end" style={{width: 95 * theme.unitX}}>
      {chips.map(types => (
        <Wrapped key={types[0]}>
          {types.map(type => (
            <QuizAnswerChip key={type} type={type} userID={userID} gender={gender ?? ''} isInboxNew />
          ))}
        </Wrapped>
      ))}
    </FlexBox>
  );
});

const Wrapped = withLiteObserverAndTheme<{children: ReactNode}>(function Wrapped({theme, children}) {
  return (
    <FlexBox fDirection="row" fAlign="center" style={{width: 95 * theme.unitX, flexWrap: 'wrap', justifyContent: 'flex-end'}}>
      {children}
    </FlexBox>
  );
});

/** Who wrote. A tap opens the profile. */
export const InboxNewPeerHeader = withLiteObserverAndTheme<Props>(function InboxNewPeerHeader({theme, userID}) {
  const {unitX, unitY, childY, newHvColors} = theme;
  const {uuid} = getPeerStore(userID).peerProfile.basic_info;
  return (
    <TouchableBox
      accessibilityLabel={AppTranslations.get('PROFILE')}
      onPress={() => getProfileStore().handleVisitProfile(userID, uuid)}
      style={{alignItems: 'center', paddingTop: 3 * unitY, gap: 2 * unitY}}
    >
      <FlexBox
        fDirection="row"
        fAlign="center"
        style={{
          width: 90 * unitX,
          minHeight: 19 * unitY,
          paddingBottom: unitY,
          justifyContent: 'flex-end',
          gap: 3.3 * unitX,
          borderBottomWidth: 0.3 * unitX,
          borderColor: newHvColors.LIGHT_GRAY,
        }}
      >
        <View style={{width: 70.1 * unitX, gap: unitY}}>
          <FlexBox fDirection="row" fAlign="center" style={{width: 70.1 * unitX, height: 6 * childY, justifyContent: 'space-between'}}>
            <CardPosition />
            <NameAndAge userID={userID} />
          </FlexBox>
          <View>
            <Places userID={userID} />
          </View>
        </View>
        <View style={{width: 16.6 * unitX, height: 16.6 * unitX, justifyContent: 'center'}}>
          <UserPicture userID={userID} userUUID={uuid} type="USER_INBOX_NEW" />
        </View>
      </FlexBox>
      <ProfileAnswersText userID={userID} />
    </TouchableBox>
  );
});
