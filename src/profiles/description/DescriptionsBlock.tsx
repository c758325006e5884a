import {View} from 'react-native';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {Icon} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {SectionTitle} from '../header/SectionTitle';
import {getPersonalStore} from '../own/PersonalStore';
import {DescriptionText} from './DescriptionText';

type CardProps = {userID: number; myProfile: boolean; descriptionType: 'PERSONAL' | 'PEER'};

const titles = {
  PERSONAL: {own: 'DESCRIPTION_MAIN_ABOUTME_TITLE', peer: 'DESCRIPTION_MAIN_ABOUTME_TITLE', icon: 'PROFILE'},
  PEER: {own: 'DESCRIPTION_MAIN_ABOUT_PEER_TITLE', peer: 'DESCRIPTION_PEER_ABOUT_PEER_TITLE', icon: 'PARTNER'},
} as const;

/** One of a member's two texts. While the own profile is edited, a press opens the editor. */
export const DescriptionCard = withLiteObserverAndTheme<CardProps>(function DescriptionCard({theme, userID, myProfile, descriptionType}) {
  const {unitX, unitY, newHvColors} = theme;
  const {own, peer, icon} = titles[descriptionType];
  const card = {
    width: 99.1 * unitX,
    minHeight: 26 * unitY,
    paddingVertical: 2.2 * unitY,
    alignItems: 'center',
    borderRadius: 4.4 * unitX,
    backgroundColor: newHvColors.WHITE,
  } as const;
  const content = (
    <>
      <FlexBox fDirection="row" fAlign="center" style={{width: 90 * unitX, justifyContent: 'flex-end', gap: 2.7 * unitX}}>
        <ThemedText fontSize={4.4} fontFamily="REGULAR" color={newHvColors.PURPLE} numberOfLines={1}>
          {AppTranslations.get(myProfile ? own : peer)}
        </ThemedText>
        <Icon name={icon} size={6.6 * unitY} color={newHvColors.PURPLE} reversed={false} />
      </FlexBox>
      <Spacer top={2.2 * unitY} />
      <DescriptionText userID={userID} myProfile={myProfile} descriptionType={descriptionType} />
    </>
  );
  if (!myProfile || !getPersonalStore().isEditing) return <View style={card}>{content}</View>;
  return (
    <TouchableBox onPress={() => getNavigationStore().toPage('description', {}, false)} style={card}>
      {content}
    </TouchableBox>
  );
});

export const DescriptionsBlock = withLiteObserverAndTheme<Omit<CardProps, 'descriptionType'>>(function DescriptionsBlock({
  theme,
  ...member
}) {
  const {unitX, unitY} = theme;
  return (
    <FlexBox fDirection="column" fAlign="center" style={{width: 99.1 * unitX, minHeight: 29 * unitY}}>
      <SectionTitle>{AppTranslations.get('DESCRIPTIONS_TITLE')}</SectionTitle>
      <DescriptionCard {...member} descriptionType="PERSONAL" />
      <Spacer top={4.4 * unitY} />
      <DescriptionCard {...member} descriptionType="PEER" />
    </FlexBox>
  );
});
