import {View, type ViewStyle} from 'react-native';
import {getAuthStore} from '../../accounts/AuthStore';
import {Icon} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {vt7Images} from '../../ui/pictures/vt7Images';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getCardButtonText, getCardIcon, getCardText} from './feedCards';
import {type FeedCard, getHomePageStore} from './HomePageStore';

const CustomCardIcon = withLiteObserverAndTheme<{cardKey: string}>(function CustomCardIcon({theme, cardKey}) {
  const size = 20 * theme.unitX;
  const drawing = getCardIcon(cardKey);
  if (!drawing) return null;
  if ('picture' in drawing) return <Vt7Image source={vt7Images[drawing.picture]} style={{width: size, height: size}} />;
  return <Icon name={drawing.icon} size={size} color={theme.newHvColors[drawing.color ?? 'GREEN']} reversed={false} />;
});

type MessageProps = {cardKey: string /** In `unitY`. */; height: number; numberOfLines: number};

const CardMessage = withLiteObserverAndTheme<MessageProps>(function CardMessage({theme, cardKey, height, numberOfLines}) {
  const {unitX, unitY, newHvColors} = theme;
  return (
    <FlexBox fDirection="row" fAlign="center" style={{width: 90.2 * unitX, height: height * unitY, justifyContent: 'space-between'}}>
      <FlexBox fDirection="column" fAlign="flex-end" style={{width: 67.5 * unitX, justifyContent: 'center'}}>
        <ThemedText fontSize={4} fontFamily="MEDIUM" color={newHvColors.NAVY} textAlign="right" numberOfLines={numberOfLines}>
          {getCardText(cardKey)}
        </ThemedText>
      </FlexBox>
      <View style={{width: 20 * unitX, height: 20 * unitY, alignItems: 'center', justifyContent: 'center'}}>
        <CustomCardIcon cardKey={cardKey} />
      </View>
    </FlexBox>
  );
});

type CardProps = {card: FeedCard};

const frame: ViewStyle = {alignItems: 'center', justifyContent: 'center'};

const CallToActionCard = withLiteObserverAndTheme<CardProps>(function CallToActionCard({theme, card}) {
  const {unitX, unitY, newHvColors} = theme;
  const {cardKey = 'CC_TIP1', actionLink} = card;
  const isDone = actionLink === 'verification' && getAuthStore().isUserVerified;
  return (
    <View
      style={{...frame, width: 99.1 * unitX, height: 43.6 * unitY, borderRadius: 6.65 * unitX, backgroundColor: newHvColors.LIGHT_GRAY}}
    >
      <CardMessage cardKey={cardKey} height={19.9} numberOfLines={3} />
      <Spacer top={2.2 * unitY} />
      <TouchableBox
        disabled={isDone}
        onPress={() => getHomePageStore().onCTAPress(actionLink)}
        style={{
          ...frame,
          width: 90.2 * unitX,
          height: 11.3 * unitY,
          borderRadius: 11.38 * unitX,
          backgroundColor: isDone ? newHvColors.GRAY_STROKE : newHvColors.GREEN,
        }}
      >
        <ThemedText fontSize={5} fontFamily="MEDIUM" color={newHvColors.WHITE} textAlign="center" numberOfLines={1}>
          {getCardButtonText(cardKey)}
        </ThemedText>
      </TouchableBox>
    </View>
  );
});

const InfoCard = withLiteObserverAndTheme<CardProps>(function InfoCard({theme, card}) {
  const {unitX, unitY, newHvColors} = theme;
  return (
    <View
      style={{...frame, width: 99.1 * unitX, height: 28.8 * unitY, borderRadius: 6.65 * unitX, backgroundColor: newHvColors.LIGHT_GRAY}}
    >
      <CardMessage cardKey={card.cardKey ?? 'CC_TIP1'} height={25} numberOfLines={4} />
    </View>
  );
});

/** A tip, or something to do with a button. */
export const CustomCard = ({card}: CardProps) => (card.type === 'CTA' ? <CallToActionCard card={card} /> : <InfoCard card={card} />);
