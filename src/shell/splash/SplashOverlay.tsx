import {View} from 'react-native';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {SpecialEventSplashImage} from './SpecialEventSplashImage';
import {getSplachScreenStore} from './SplachScreenStore';
import {SplashExitContainer} from './SplashExitContainer';
import {SplashLoadingBar} from './SplashLoadingBar';
import {SplashLogoAnimation} from './SplashLogoAnimation';

const centred = {justifyContent: 'center', alignItems: 'center'} as const;

export const SplashOverlay = withLiteObserverAndTheme(function SplashOverlay({theme}) {
  if (!getSplachScreenStore().showSplachScreen) return null;
  return (
    <SplashExitContainer>
      <View style={[centred, {width: 108 * theme.unitX, height: 192 * theme.unitY}]}>
        <View style={{height: 13 * theme.unitY, justifyContent: 'flex-end', zIndex: 1}}>
          <SplashLoadingBar />
        </View>
        <SplashLogoAnimation />
      </View>
      <SpecialEventSplashImage isSpecialEvent={MMKVStorageAdapter.cacheCallGetIsSpecialEvent()} />
    </SplashExitContainer>
  );
});
