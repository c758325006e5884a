import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getSpecialEventStore} from './SpecialEventStore';

/** Covers the rest of the splash. An address without a picture draws nothing, and the splash shows through. */
export const SpecialEventSplashImage = withLiteObserverAndTheme<{isSpecialEvent: boolean}>(function SpecialEventSplashImage({
  theme,
  isSpecialEvent,
}) {
  if (!isSpecialEvent) return null;
  return (
    <Vt7Image
      source={{uri: getSpecialEventStore().getBase64ImageByType('SPLASH_FULL')}}
      style={{position: 'absolute', top: 0, left: 0, width: 108 * theme.unitX, height: 192 * theme.unitY}}
    />
  );
});
