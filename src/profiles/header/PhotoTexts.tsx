import type {ReactNode} from 'react';
import {AppTranslations} from '../../i18n/AppTranslations';
import {Icon} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {CountryFlag} from '../../ui/pictures/CountryFlag';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getPeerStore} from '../peers/PeerStore';
import {getResidence, profileOf} from './profileOf';

type Props = {userID: number; myProfile: boolean};

/** When a peer was last here, while that is recent; else an empty place of the same height. */
const LastLoginBadge = withLiteObserverAndTheme<Props>(function LastLoginBadge({theme, userID, myProfile}) {
  const {unitY, newHvColors} = theme;
  const {isPeerActive, getIsChannelBlocked, getPeerLastLoginString} = getPeerStore(userID);
  const label = myProfile || !isPeerActive || getIsChannelBlocked ? undefined : getPeerLastLoginString();
  if (!label || label === 'NOT_ACTIVE_SINCE_FOURTEEN_DAYS') return <Spacer top={5 * unitY} />;
  const pill = {
    height: 5 * unitY,
    borderRadius: 6.6 * unitY,
    paddingHorizontal: 2.2 * unitY,
    justifyContent: 'center',
    backgroundColor: newHvColors.GREEN,
  } as const;
  return (
    <FlexBox fDirection="row" fAlign="center" style={pill}>
      <ThemedText fontSize={3.3} fontFamily="REGULAR" color={newHvColors.WHITE} numberOfLines={1}>
        {label}
      </ThemedText>
    </FlexBox>
  );
});

const OnPhoto = withLiteObserverAndTheme<{isLarge?: boolean; children: ReactNode; canShrink?: boolean}>(function OnPhoto({
  theme,
  isLarge = false,
  canShrink = false,
  children,
}) {
  return (
    <ThemedText
      fontSize={isLarge ? 5 : 3.3}
      fontFamily={isLarge ? 'BOLD' : 'REGULAR'}
      color={theme.newHvColors.CONSTANT_WHITE}
      numberOfLines={1}
      style={canShrink && {flexShrink: 1, minWidth: 0}}
    >
      {children}
    </ThemedText>
  );
});

/** What stands over the lower part of a profile's picture: last visit, age and name, and the place. */
export const PhotoTexts = withLiteObserverAndTheme<Props & {canRefreshPlace?: boolean}>(function PhotoTexts({
  theme,
  userID,
  myProfile,
  canRefreshPlace = false,
}) {
  const {unitX, unitY, childY, newHvColors} = theme;
  const profile = profileOf(userID, myProfile);
  const {country, city} = getResidence(profile);
  const comma = AppTranslations.get('COMMA');
  const refresh = {
    width: 4.4 * unitY,
    height: 4.4 * unitY,
    borderRadius: 2.2 * unitY,
    justifyContent: 'center',
    backgroundColor: newHvColors.GREEN,
  } as const;
  return (
    <>
      <LastLoginBadge userID={userID} myProfile={myProfile} />
      <Spacer top={unitY} />
      <FlexBox fDirection="row" fAlign="center" style={{height: 8.1 * unitY, maxWidth: '100%'}}>
        <OnPhoto isLarge>{profile.basic_info?.age ?? 0}</OnPhoto>
        <Spacer left={unitX} />
        <OnPhoto isLarge>{comma}</OnPhoto>
        <OnPhoto isLarge canShrink>
          {profile.basic_info?.username}
        </OnPhoto>
        <Spacer left={unitX} />
        <CountryFlag countryCode={profile.nationality?.origin_country ?? ''} width={4.5 * childY} isRound />
      </FlexBox>
      <Spacer top={unitY} />
      <FlexBox fDirection="row" fAlign="center" style={{height: 5.4 * unitY, maxWidth: '100%', justifyContent: 'flex-end'}}>
        {canRefreshPlace && (
          <>
            <FlexBox fDirection="column" fAlign="center" style={refresh}>
              <Icon name="REFRESH" size={3.3 * unitY} color={newHvColors.WHITE} reversed={false} />
            </FlexBox>
            <Spacer left={unitX} />
          </>
        )}
        <OnPhoto canShrink>{country}</OnPhoto>
        <Spacer left={unitX} />
        <OnPhoto>{comma}</OnPhoto>
        <OnPhoto canShrink>{city}</OnPhoto>
        <Spacer left={unitX} />
        <Icon name="LOCATION" size={4.4 * unitY} color={newHvColors.GREEN} reversed={false} />
      </FlexBox>
    </>
  );
});
