import {useEffect, useState} from 'react';
import {View} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {type AlertType, getNotificationAlertStore} from './NotificationAlertStore';

const SHOWN_FOR = 6000;
/** Until a banner has been noticed, taps are meant for what it has just covered. */
const UNNOTICED_FOR = 600;

const colors = {success: 'PURPLE', info: 'GREEN'} as const;

const NotificationAlertAvatar = withLiteObserverAndTheme(function NotificationAlertAvatar({theme}) {
  const {childX, newHvColors} = theme;
  const edge = 12 * childX;
  return (
    <View
      style={{
        width: edge,
        height: edge,
        borderRadius: edge,
        overflow: 'hidden',
        alignSelf: 'center',
        backgroundColor: newHvColors.WHITE,
        [getAppLanguageStore().isAppRTL ? 'marginLeft' : 'marginRight']: 4.4 * childX,
      }}
    >
      <Vt7Image source={getNotificationAlertStore().getImageSource} style={{width: edge, height: edge}} />
    </View>
  );
});

type BannerProps = {alertType: AlertType; isReplacing: boolean; onClose: () => void};

const DroppedBanner = withLiteObserverAndTheme<BannerProps>(function DroppedBanner({theme, alertType, isReplacing, onClose}) {
  const {unitX, unitY, newHvColors} = theme;
  const {title, message, titleNumberOfLines, messageNumberOfLines, onTap} = getNotificationAlertStore();
  const [isNoticed, setIsNoticed] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsNoticed(true), UNNOTICED_FOR);
    return () => clearTimeout(timer);
  }, []);
  // Where it replaces another, they were meant for that one and not for the page.
  const pointerEvents = isNoticed || isReplacing ? 'auto' : 'none';
  const above = useSharedValue(-50 * unitY);
  useEffect(() => {
    above.value = withTiming(0, {duration: 250});
  }, [above]);
  const dropping = useAnimatedStyle(() => ({transform: [{translateY: above.value}]}));
  const room = title && message ? 0 : 3 * unitY;
  const text = {color: newHvColors.WHITE, textAlign: 'right', fontSize: 4} as const;
  return (
    <View role="alert" style={{position: 'absolute', top: 5 * unitY, left: 4 * unitX, width: 100 * unitX, pointerEvents}}>
      <Animated.View style={dropping}>
        <TouchableBox
          disabled={!isNoticed}
          onPress={() => {
            onClose();
            onTap();
          }}
          style={{
            flexDirection: 'row',
            paddingHorizontal: 4 * unitX,
            paddingVertical: 3 * unitY + room,
            borderRadius: 6 * unitX,
            backgroundColor: newHvColors[colors[alertType]],
          }}
        >
          <View style={{flex: 1, justifyContent: 'center'}}>
            {!!title && (
              <ThemedText {...text} fontFamily="BOLD" numberOfLines={titleNumberOfLines}>
                {title}
              </ThemedText>
            )}
            {!!message && (
              <ThemedText {...text} fontFamily="REGULAR" numberOfLines={messageNumberOfLines}>
                {message}
              </ThemedText>
            )}
          </View>
          <NotificationAlertAvatar />
        </TouchableBox>
      </Animated.View>
    </View>
  );
});

/** Above the pages and whatever covers them, below the popups. A newer alert takes the place of the one shown. */
export const NotificationAlertBanner = withLiteObserver(function NotificationAlertBanner() {
  const [shown, setShown] = useState<{alertType: AlertType; number: number}>();
  useEffect(() => {
    const {setDropdownAlertRef} = getNotificationAlertStore();
    setDropdownAlertRef(alertType => setShown(earlier => ({alertType, number: (earlier?.number ?? 0) + 1})));
    return () => setDropdownAlertRef(null);
  }, []);
  const close = () => setShown(undefined);
  const isNeedless = shown !== undefined && getNotificationAlertStore().isNeedless();
  useEffect(() => {
    if (isNeedless) close();
  }, [isNeedless]);
  useEffect(() => {
    if (!shown) return;
    const timer = setTimeout(close, SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [shown]);
  return shown ? <DroppedBanner key={shown.number} alertType={shown.alertType} isReplacing={shown.number > 1} onClose={close} /> : null;
});
